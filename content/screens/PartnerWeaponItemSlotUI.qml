import QtQuick
import Larkspire

Item {
    width: 180
    height: 180

    KitVisibleOnly {
        KitSlot {
            objectName: "Button_Select"
            width: 180
            groundName: "Set_Item_Background"
            ground: "Slot/Grade_4"
            iconName: "Set_Item_Icon"
            icon: "Items/Item_Partner_Weapon_027"
            starsName: "Set_Star_Grade"
            levelName: "Set_Level"
            levelSample: "Lv.0"
            chosenName: "Get_Select_Layer"

            // Portrait of the partner who carries this weapon.
            Picture { visible: carrier.visible; x: 112; y: -8; width: 78; height: 78; picture: "Slot/Grade_1" }
            Picture { id: carrier; objectName: "Set_Equip_Partner_Profile"; visible: false; x: 117; y: -3; width: 68; height: 68 }
        }
    }
}
