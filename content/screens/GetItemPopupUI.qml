import QtQuick
import Larkspire

Item {
    width: 1080
    height: parent ? parent.height : 1920

    KitBlackWall { objectName: "BlackWall" }
    KitPopup {
        width: 900
        height: 700
        titleName: "Set_Explain_Description"
        titleSample: "Look what you got!"
        closeName: "Button_Close"

        KitWell {
            anchors.fill: parent

            KitScroll {
                objectName: "Get_Scroll"
                anchors.fill: parent
                anchors.margins: 18

                SlotParent {
                    objectName: "Slot_Content_Item_list"
                    width: parent ? parent.width : 792
                    height: implicitHeight
                    columns: 5
                    spacing: 10
                }
            }
        }
    }
}
