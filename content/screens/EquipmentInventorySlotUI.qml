import QtQuick
import Larkspire

Item {
    width: 180
    height: 216

    KitSlot {
        objectName: "Set_Item_Info_Button"
        width: 180
        groundName: "Set_Class_Grade"
        iconName: "Set_Item_Icon"
        icon: "Items/Item_Weapon_20"
        starsName: "Set_Star_Grade"
        levelName: "Set_Lang_Item_Level"
        levelSample: "Lv.34"
        gaugeName: "Set_Item_Count_Gauge"
        countName: "Set_Lang_Item_Count"
        countSample: "3/5"
        lockName: "Set_Lock"
        wornName: "Get_Equip_Panel"
        newName: "Get_New_Icon"

        Picture { objectName: "Get_Slot_Lock"; visible: false; x: 6; y: 92; width: 46; height: 46; picture: "Kit/Padlock" }
    }
}
