import QtQuick
import Larkspire

Item {
    width: 190
    height: 190

    KitSlot {
        objectName: "Button_Info"
        width: 190
        groundName: "Set_Item_Background"
        iconName: "Set_Item_Icon"
        icon: "Items/Item_Skill_Stone"
        frameName: "Set_Item_Frame"
        amountName: "Set_Item_Count"
        amountSample: "1.2K/340"
    }
}
