import QtQuick
import Larkspire

Item {
    width: 156
    height: 192

    KitVisibleOnly {
        KitSlot {
            objectName: "Button_Select"
            width: 156
            groundName: "Set_Background"
            ground: "Slot/Grade_3"
            iconName: "Set_Icon"
            icon: "Items/Item_Partner_015"
            starsName: "Set_Start_Grade"
            levelName: "Set_Level"
            levelSample: "Lv.4"
            gaugeName: "Set_Amount_Gauge"
            countName: "Set_Amount"
            countSample: "7/10"
            lockName: "Get_Not_Have"
            wornName: "Get_Equip"
            chosenName: "Get_Selected"

            Label { objectName: "Get_Item_Max_Layer"; visible: false; x: 12; y: 38; text: "Max"; size: 26; color: "#fff8d0"; lowerColor: "#ffb01f" }
        }
    }
}
