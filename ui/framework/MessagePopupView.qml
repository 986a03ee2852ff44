import Quindrel

PopupView {
    id: view

    required property MessagePopup notice

    popup: notice
    title: notice.title
    message: notice.message
    rejectText: ""
    acceptText: Texts.Get("close")
    onAccepted: notice.Hide()
}
