import QtQuick
import Larkspire

Item {
    width: 112
    height: 112

    KitSlot {
        objectName: "Button_Item_Info"
        width: 112
        groundName: "Set_Item_Background"
        ground: "Slot/Grade_2"
        iconName: "Set_Item_Icon"
        icon: "Items/Item_Summon_Decomposition1"
        amountName: "Set_Need_Amount"
        amountSample: "48"
    }
}
