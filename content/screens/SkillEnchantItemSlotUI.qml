import QtQuick
import Larkspire

Item {
    width: 190
    height: 190

    KitSlot {
        objectName: "Button_Info"
        x: 22
        width: 146
        groundName: "Set_Item_Background"
        iconName: "Set_Item_Icon"
        icon: "Items/Item_Skill_Stone"
        frameName: "Set_Item_Frame"
    }
    Picture { y: 138; width: 190; height: 52; picture: "Kit/Pill" }
    Label { objectName: "Set_Item_Count"; sample: "1.2K/340"; x: 10; y: 138; width: 170; height: 50; align: Qt.AlignCenter; shrink: true; size: 32 }
}
