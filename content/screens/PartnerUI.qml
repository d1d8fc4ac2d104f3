import QtQuick
import Larkspire

Item {
    id: page

    anchors.fill: parent

    KitAvatar {
        width: 988
        height: 400
        centre: 256
        floor: 338
        figureSize: 250
        zoom: .84
        groundName: "Set_Grade_Ground"
        avatarName: "Get_Avatar"

        KitSparks { objectName: "Get_Grown"; x: 256; y: 210; reach: 220; atOnce: 12 }
        KitSlot { x: 20; y: 20; width: 104; groundName: "Set_Equip_Weapon_Background"; iconName: "Set_Equip_Weapon_Icon"; icon: "Items/Item_Partner_Weapon_027" }
        KitSlot { x: 20; y: 132; width: 80; interactable: false; ground: "Slot/Grade_1"; iconName: "Set_Equip_Skill_Icon"; icon: "Items/Item_Skill_Active_01" }
        KitButton { objectName: "Button_Guide"; x: 24; y: 292; width: 84; height: 88; colour: "Blue"; text: "?" }

        KitGlass {
            x: 446
            y: 14
            width: 528
            height: 372

            Picture { objectName: "Set_Partner_Profile"; x: 14; y: 6; width: 76; height: 76; picture: "Items/Item_Partner_015" }
            Label {
                objectName: "Set_Partner_Name"
                sample: "Rubina"
                x: 98
                y: 8
                width: 280
                height: 72
                align: Qt.AlignLeft | Qt.AlignVCenter
                shrink: true
                size: 56
                color: "#fffbe0"
                lowerColor: "#ffc23a"
            }
            Label {
                objectName: "Set_Partner_Level"
                sample: "Lv.4"
                x: 380
                y: 8
                width: 130
                height: 72
                align: Qt.AlignRight | Qt.AlignVCenter
                shrink: true
                size: 44
            }
            SlotParent { objectName: "Slot_Content_Stat"; x: 16; y: 84; width: 496; height: implicitHeight; columns: 1 }
            KitGauge {
                x: 16
                y: 314
                width: 496
                height: 42
                size: 30
                goldWhenFull: true
                fillName: "Set_Level_Gauge"
                value: .5
                labelName: "Set_Have_Amount"
                sample: "3/5"
            }
        }
    }
    Item {
        y: 412
        width: 988
        height: 112

        KitButton { objectName: "Button_Equip"; width: 318; colour: "Yellow"; size: 40; labelName: "Set_Lang_Partner_UI_Button_Equip"; sample: "Come along" }
        KitButton { objectName: "Button_Un_Equip"; visible: false; width: 318; colour: "Blue"; size: 40; labelName: "Set_Lang_Partner_UI_Button_Un_Equip"; sample: "Take a rest" }
        KitButton { objectName: "Button_Enchant"; x: 328; width: 250; size: 40; labelName: "Set_Lang_Partner_UI_Button_Enchant"; sample: "Level up" }
        KitButton { objectName: "Button_All_Enchant"; x: 588; width: 160; size: 36; labelName: "Set_Lang_Partner_UI_Button_All_Enchant"; sample: "All" }
        KitButton { objectName: "Button_Summon"; x: 758; width: 230; colour: "Purple"; size: 40; labelName: "Set_Lang_Partner_UI_Button_Summon"; sample: "Summon" }
    }
    KitScroll {
        objectName: "Get_Partner_Scroll"
        y: 534
        width: 1000
        height: page.height - y

        SlotParent { objectName: "Slot_Content_Partner"; width: 988; height: implicitHeight; columns: 6; spacing: 9; padding: 4 }
    }
}
