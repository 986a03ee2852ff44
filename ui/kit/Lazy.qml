import QtQuick

// Holds an item that is made only while it is needed.
// (A Loader would do, but for components of templates with bound ids.)
Item {
    id: lazy

    property Component content
    property bool active: true
    property Item item

    function update() {
        if (item)
            item.destroy();
        item = active && content ? content.createObject(lazy) as Item : null;
    }

    implicitWidth: item?.implicitWidth ?? 0
    implicitHeight: item?.implicitHeight ?? 0
    onActiveChanged: update()
    onContentChanged: update()

    Binding {
        target: lazy.item
        property: "width"
        value: lazy.width
        when: lazy.item !== null
    }

    Binding {
        target: lazy.item
        property: "height"
        value: lazy.height
        when: lazy.item !== null
    }
}
