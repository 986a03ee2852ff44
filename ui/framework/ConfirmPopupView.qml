import Quindrel

// In red, unless what it costs is only spent, not lost.
PopupView {
    required property ConfirmPopup confirm

    popup: confirm
    title: confirm.title
    message: confirm.message
    acceptText: confirm.confirmText
    danger: true
    onAccepted: confirm.OnConfirmClick()
}
