import QtQuick
import Larkspire

Item {
    anchors.fill: parent

    KitScroll {
        width: 996
        height: parent.height

        SlotParent { objectName: "Slot_Content_Inventory"; width: 984; height: implicitHeight; columns: 3; spacing: 16; padding: 6 }
    }
    KitEmpty {
        objectName: "Get_Empty"
        visible: false
        anchors.fill: parent
        picture: "Speaker/Bardo"
        labelName: "Set_Lang_Equipment_Inventory_UI_Notice_Empty_Bag"
        sample: "Empty. Weighs no cats at all.\nStones, tickets and boxes gather here."
    }
}
