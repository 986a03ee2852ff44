import kit
import Quindrel

// A bottom sheet that opens and closes with its popup.
BottomSheet {
    required property GamePopup popup

    shown: popup.isShown
    z: popup.layer
    onDismissed: popup.Hide()
}
