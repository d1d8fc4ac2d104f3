import QtQuick
import Larkspire

Item {
    width: 1080
    height: parent ? parent.height : 1920

    Item {
        objectName: "Window_Show"
        x: 136  // between the buttons at both edges
        y: 322  // just below the count of defeated monsters
        width: 808
        height: 76

        Picture { anchors.fill: parent; picture: "Kit/Glass" }
        KitScroll {
            id: scroll
            objectName: "Get_Scroll_View"
            anchors.fill: parent
            anchors.leftMargin: 20
            anchors.rightMargin: 20
            isSideways: true
            interactive: false

            // The text runs in from the right and out to the left.
            Item {
                width: notices.width + 2 * scroll.width
                height: 76

                SlotParent {
                    id: notices
                    objectName: "Slot_Content_Notice"
                    x: scroll.width
                    width: implicitWidth
                    height: 76
                    columns: 100
                    spacing: 120
                }
            }
        }
    }
}
