import QtQuick
import Larkspire

Item {
    width: 1080
    height: parent ? parent.height : 1920

    Item {
        objectName: "Window_Show"
        y: 344  // below the sign with the fight's count and clock
        width: 1080
        height: 76

        Picture { anchors.fill: parent; picture: "Kit/Toast" }
        KitScroll {
            objectName: "Get_Scroll_View"
            anchors.fill: parent
            isSideways: true
            interactive: false

            // Runs in from the right and out to the left.
            Item {
                width: notices.width + 2160
                height: 76

                SlotParent {
                    id: notices
                    objectName: "Slot_Content_Notice"
                    x: 1080
                    width: implicitWidth
                    height: 76
                    columns: 100
                    spacing: 120
                }
            }
        }
    }
}
