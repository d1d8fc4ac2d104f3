import QtQuick
import Larkspire

Item {
    width: 1080
    height: parent ? parent.height : 1920

    KitBlackWall { objectName: "BlackWall" }
    KitPopup {
        width: 960
        height: 1540
        titleName: "Set_Lang_Player_Info_UI_Title"
        titleSample: "Your hero"
        closeName: "Close_Button"

        KitShowcase {
            width: parent.width
            height: 500
            ground: "Kit/Stage_5"
            figureSize: 330
            floor: 400
            floating: false

            Figures { objectName: "Get_Avatar"; x: parent.width / 2 - width / 2; width: 500; height: 404; zoom: 1.08 }

            Gear { x: 26; y: 30; groundName: "Set_Weapon_Frame"; iconName: "Set_Equip_Icon_Weapon" }
            Gear { x: 26; y: 226; groundName: "Set_Glove_Frame"; iconName: "Set_Equip_Icon_Glove" }
            Gear { x: parent.width - 202; y: 30; groundName: "Set_Helmet_Frame"; iconName: "Set_Equip_Icon_Helmet" }
            Gear { x: parent.width - 202; y: 226; groundName: "Set_Armor_Frame"; iconName: "Set_Equip_Icon_Armor" }

            Picture { objectName: "Set_Equip_Icon_Class"; x: 214; y: 18; width: 84; height: 84; picture: "Menu/Class" }
            Label {
                objectName: "Set_Nickname"
                sample: "Dawn Squire"
                plain: true
                x: 24
                y: 416
                width: parent.width - 48
                height: 70
                align: Qt.AlignCenter
                shrink: true
                size: 54
            }
        }
        Label {
            objectName: "Set_Battle_Power"
            sample: "Power 12.48M"
            x: 10
            y: 516
            width: parent.width - 390
            height: 100
            align: Qt.AlignLeft | Qt.AlignVCenter
            shrink: true
            size: 54
            color: "#fff6b0"
            lowerColor: "#ffb01f"
        }
        KitButton {
            objectName: "Button_Nickname_Change"
            x: parent.width - width
            y: 516
            width: 360
            height: 104
            colour: "Blue"
            labelName: "Set_Lang_Player_Info_UI_Nick_Change"
            sample: "Change name"
            size: 36
        }
        KitCard {
            y: 636
            width: parent.width
            height: parent.height - y

            KitScroll {
                x: 14
                y: 14
                width: parent.width - 20
                height: parent.height - 28

                SlotParent { objectName: "Slot_Content_Stat_List"; width: 850; height: implicitHeight; columns: 1; spacing: 2 }
            }
        }
    }

    component Gear: KitSlot { width: 176; hasGauge: false }
}
