import QtQuick
import Larkspire

Item {
    width: 180
    height: 180

    KitVisibleOnly {
        KitSlot {
            objectName: "Button_Select"
            width: 180
            groundName: "Set_Background"
            ground: "Slot/Grade_3"
            iconName: "Set_Pet_Icon"
            icon: "Pet/Item_Pet_01/Class_1/Icon"
            starsName: "Set_Star_Grade"
            levelName: "Set_Level"
            levelSample: "Lv.24"
            lockName: "Get_Not_Have"
            wornName: "Get_Equip"
            chosenName: "Get_Selected"
        }
    }
}
