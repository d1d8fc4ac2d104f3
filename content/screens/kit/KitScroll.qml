// Scrolls a list or a text vertically, with a scroll bar if necessary, or horizontally if `isSideways`. The scrolled
// area is as large as the first child.
import QtQuick
import Larkspire

ScrollArea {
    id: scroll

    property bool isSideways: false
    property Item page: contentItem.children[0] ?? null

    clip: true
    boundsBehavior: Flickable.DragOverBounds
    flickableDirection: isSideways ? Flickable.HorizontalFlick : Flickable.VerticalFlick
    contentWidth: isSideways && page ? page.width : width
    contentHeight: !isSideways && page ? page.height : height

    Picture {
        parent: scroll
        visible: !scroll.isSideways && scroll.contentHeight > scroll.height + 1
        x: scroll.width - width
        y: scroll.visibleArea.yPosition * scroll.height
        width: 10
        height: Math.max(40, scroll.visibleArea.heightRatio * scroll.height)
        picture: "Kit/Scroll_Thumb"
    }
}
