import QtQuick
import Larkspire

Item {
    width: 1080
    height: parent ? parent.height : 1920

    KitBlackWall { objectName: "BlackWall" }
    KitPopup {
        isLow: true
        width: 990
        height: 960
        titleName: "Set_Lang_Buff_Inventory_UI_Title"
        titleSample: "Blessings"
        closeName: "Close_Button"

        SlotParent {
            objectName: "Slot_Content_Inventory"
            width: parent.width
            height: 710
            columns: 3
            spacing: 9
        }
        KitText {
            objectName: "Set_Lang_Buff_Inventory_UI_Notice"
            sample: "Watch an ad to switch a blessing on. Your uses come back every day."
            y: 724
            width: parent.width
            height: 96
            align: Qt.AlignCenter
            wrap: true
            shrink: true
            size: 32
        }
    }
}
