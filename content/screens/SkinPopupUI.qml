import QtQuick
import Larkspire

Item {
    id: screen

    width: 1080
    height: parent ? parent.height : 1920

    component Arrow: ButtonArea {
        property alias picture: face.picture

        y: 240
        width: 100
        height: 140
        scale: pressed ? .9 : 1

        Picture { anchors.fill: parent; picture: "Kit/Glass" }
        Picture { id: face; anchors.centerIn: parent; width: 60; height: 60 }
    }

    KitBlackWall { objectName: "BlackWall" }
    KitPanel {
        id: card

        objectName: "Window_Main"
        x: 30
        y: screen.height - 1240  // fixed, so that the arrows stay under the finger when the height changes
        width: 1020
        height: stat.visible ? 1180 : 1040

        ButtonArea { anchors.fill: parent }  // taps on the panel don't close the screen, unlike taps beside the panel

        KitAvatar {
            x: 30
            y: 30
            groundName: "Set_Grade_Ground"
            avatarName: "Get_Avatar"
            nameName: "Set_Skin_Name"
            nameSample: "Night Blade"

            KitPlaque { objectName: "Set_Grade_Plaque"; x: 26; y: 26; labelName: "Set_Skin_Grade"; sample: "Legend" }
            Picture { objectName: "Get_Worn"; visible: false; x: parent.width - 122; y: 18; width: 96; height: 86; picture: "Kit/Worn" }
            Picture { objectName: "Get_Not_Owned"; visible: false; x: parent.width - 118; y: 18; width: 92; height: 92; picture: "Kit/Padlock" }
            Arrow { objectName: "Button_Left"; x: 18; picture: "Menu/Back" }
            Arrow { objectName: "Button_Right"; x: parent.width - 118; picture: "Menu/Next" }
        }
        KitText {
            objectName: "Set_Skin_Effect"
            sample: "Sleeps by day. Snores by night."
            x: 50
            y: 682
            width: 920
            height: 110
            align: Qt.AlignCenter
            wrap: true
            shrink: true
            size: 38
        }
        KitCard {
            id: stat

            objectName: "Get_Stat_Panel"
            x: 30
            y: 800
            width: 960
            height: 130

            KitText { objectName: "Set_Lang_Equip_Enchant_UI_Endowment_Effect"; x: 28; y: 8; width: 904; height: 42; align: Qt.AlignLeft | Qt.AlignVCenter; size: 29; color: "#756280"; sample: "When owned" }
            Picture { x: 28; y: 52; width: 64; height: 64; picture: "Ability/Ability_Gold_AttackStat" }
            KitText { objectName: "Set_Stat_Name"; x: 106; y: 46; width: 400; height: 76; align: Qt.AlignLeft | Qt.AlignVCenter; shrink: true; size: 38; sample: "Attack" }
            KitText { objectName: "Set_Stat_Value"; x: 520; y: 46; width: 412; height: 76; align: Qt.AlignRight | Qt.AlignVCenter; size: 50; color: "#227a27"; sample: "+2%" }
        }

        KitButton {
            objectName: "Button_Equip"
            x: 30
            y: card.height - 224
            width: maker.visible ? 380 : 960
            height: 180
            colour: "Yellow"
            size: 58
            labelName: "Set_Button_Equip"
            sample: "Wear"
        }
        KitButton {
            objectName: "Button_Un_Equip"
            visible: false
            x: 30
            y: card.height - 224
            width: 960
            height: 180
            colour: "Blue"
            size: 58
            labelName: "Set_Button_Un_Equip"
            sample: "Take off"
        }
        KitButton {
            objectName: "Button_Purchase"
            visible: false
            x: 30
            y: card.height - 224
            width: maker.visible ? 380 : 960
            height: 180
            size: 58
            labelName: "Set_Button_Purchase"
            sample: "$9.99"
        }
        KitButton {
            objectName: "Button_Exchange"
            visible: false
            x: 30
            y: card.height - 224
            width: 960
            height: 180
            size: 58
            labelName: "Set_Exchange_Item_Amount"
            sample: "500"
            icon: "Items/Item_Diamond"
        }
        KitButton {
            id: maker

            objectName: "Button_Skin_Maker"
            visible: false
            x: 426
            y: card.height - 224
            width: 564
            height: 180
            colour: "Yellow"
            size: 58
            labelName: "Set_Lang_Skin_Popup_UI_Button_Skin_Maker"
            sample: "Tailor"
        }
    }
    KitCloseButton { objectName: "Close_Button"; x: card.x + card.width - 78; y: card.y - 34 }
}
