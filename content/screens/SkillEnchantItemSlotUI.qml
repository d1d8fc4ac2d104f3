import QtQuick
import Larkspire

Item {
    width: 396
    height: 95

    Picture { x: 48; y: 18; width: 348; height: 60; picture: "Kit/Pill" }
    Label { objectName: "Set_Item_Count"; sample: "24,762/13,285"; x: 102; y: 18; width: 278; height: 58; align: Qt.AlignCenter; shrink: true; size: 36 }
    KitSlot {
        objectName: "Button_Info"
        width: 95
        groundName: "Set_Item_Background"
        iconName: "Set_Item_Icon"
        icon: "Items/Item_Skill_Stone"
        frameName: "Set_Item_Frame"
    }
}
