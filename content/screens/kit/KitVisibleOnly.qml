// The contents of an entry in a long list. They are hidden while the entry is scrolled out of view, so that long lists
// open quickly.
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
