import QtQuick
import Larkspire

Item {
    width: 313
    height: 290

    KitTile {
        objectName: "Button_Item_Info"
        width: parent.width
        groundName: "Set_Class_Background"
        iconName: "Set_Item_Icon"
        icon: "Items/Item_Skin_Player_Class_03"
        nameName: "Set_Item_Name"
        nameSample: "Night Blade"
        wornName: "Get_Equip_Panel"
        lockName: "Get_Lock_Panel"
    }
}
