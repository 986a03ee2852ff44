import kit

AppPage {
    title: "Transfers"

    Card { EmptyState { anchors.fill: parent; iconName: "swap_horiz"; title: "No offers"; message: "They come when the market opens." } }

    AppDialog {
        shown: true
        danger: true
        title: "Sell Pirelai for €2.4m?"
        message: "He leaves today. You have one other left winger."
        rejectText: "Keep him"
        acceptText: "Sell"
    }
}
