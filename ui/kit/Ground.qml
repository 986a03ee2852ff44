import QtQuick

// What is played on, as a page shows it.
Rectangle {
    property bool raised: false // it overlaps the coloured head of its page
}
