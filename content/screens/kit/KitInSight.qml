// What an entry of a long list shows: drawn only while it is in sight, so that the list opens at once however long it
// is. Fills the entry.
import QtQuick

Item {
    readonly property Item list: parent ? parent.parent : null
    readonly property Flickable scroll: {
        let item = list;
        while (item && !(item instanceof Flickable))
            item = item.parent;
        return item;
    }
    readonly property real place: list ? list.y + parent.y : 0

    anchors.fill: parent
    visible: !scroll || (place + height > scroll.contentY - 60 && place < scroll.contentY + scroll.height + 60)
}
