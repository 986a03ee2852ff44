import kit
import Quindrel

// The page of a screen: its back arrow closes it.
AppPage {
    required property AbstractScreen screen

    onBackClicked: screen.Finish()
}
