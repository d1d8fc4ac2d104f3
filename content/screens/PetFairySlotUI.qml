import QtQuick
import Larkspire

Item {
    width: 178
    height: 178

    KitVisibleOnly {
        KitSlot {
            objectName: "Button_Select"
            width: 178
            groundName: "Set_Pet_Background"
            ground: "Slot/Grade_4"
            iconName: "Set_Pet_Icon"
            icon: "Fairy/Item_Pet_Fairy_021/Icon"
            levelName: "Set_Pet_Level"
            levelSample: "Lv.24"
            amountName: "Set_Pet_Tier"
            amountSample: "SR"
            wornName: "Get_Equip"
            chosenName: "Get_Selected"

            Item {
                objectName: "Get_Encahnt_Layer"
                visible: false
                x: 8
                y: 134

                Picture { width: 36; height: 36; picture: "Effect/Spark/Violet" }
                Label { objectName: "Set_Enchant_Level"; sample: "Lv.3"; x: 34; y: 3; size: 25; color: "#f0c8ff" }
            }
            Picture { objectName: "Get_Lock"; visible: false; x: 6; y: 44; width: 46; height: 46; picture: "Kit/Padlock" }
        }
    }
}
