import kit
import Quindrel

// A dialog that opens and closes with its popup.
AppDialog {
    required property GamePopup popup

    shown: popup.isShown
    z: popup.layer
    onRejected: popup.Hide()
}
