import QtQuick
import Larkspire

Item {
    id: screen

    width: 1080
    height: parent ? parent.height : 1920

    component Arrow: ButtonArea {
        id: arrow

        property alias picture: face.picture

        y: 200
        width: 110
        height: 150
        scale: pressed ? .9 : 1

        Picture { anchors.fill: parent; picture: "Kit/Glass" }
        Picture { id: face; anchors.centerIn: parent; width: 64; height: 64 }
    }
    component Effect: KitCard {
        property alias titleName: title.objectName
        property alias titleSample: title.sample
        property alias effectName: effect.objectName
        property alias effectSample: effect.sample
        property alias effectColour: effect.color

        x: 30
        width: 960
        height: 176

        KitText { id: title; x: 28; y: 10; width: 904; height: 42; align: Qt.AlignLeft | Qt.AlignVCenter; size: 29; color: "#8a7396" }
        KitText { id: effect; x: 28; y: 50; width: 904; height: 112; align: Qt.AlignLeft | Qt.AlignVCenter; shrink: true; size: 38; color: "#2a173d" }
    }

    KitBlackWall { objectName: "BlackWall" }
    KitPanel {
        id: card

        x: 30
        y: screen.height - height - 60
        width: 1020
        height: 1370

        ButtonArea { anchors.fill: parent }  // taps on the paper don't fall through

        KitShowcase {
            x: 30
            y: 30
            width: 960
            height: 560
            groundName: "Set_Ground"
            figureName: "Set_Item_Icon"
            figure: "Items/Item_Skill_Active_02"
            figureSize: 330
            floor: 440

            Label {
                objectName: "Set_Skill_Name"
                sample: "Thunder Ring"
                x: 30
                y: 468
                width: parent.width - 60
                height: 80
                align: Qt.AlignCenter
                shrink: true
                size: 58
                color: "#fffbe0"
                lowerColor: "#ffc23a"
            }
            Arrow { objectName: "Left_Tab_Enchant_Button"; x: 18; picture: "Menu/Back" }
            Arrow { objectName: "Right_Tab_Enchant_Button"; x: parent.width - 128; picture: "Menu/Next" }
            KitSparks { objectName: "Get_Upgrade_Particle"; x: parent.width / 2; y: 270; reach: 260; atOnce: 9; onVisibleChanged: if (visible) bounce.restart() }
        }
        Label {
            id: level

            objectName: "Set_Skill_Level"
            sample: "Lv.12"
            x: 40
            y: 602
            width: 420
            height: 76
            align: Qt.AlignLeft | Qt.AlignVCenter
            size: 60
            color: "#fff8d0"
            lowerColor: "#ffb01f"

            NumberAnimation { id: bounce; target: level; property: "scale"; from: 1.2; to: 1; duration: 220; easing.type: Easing.OutBack }
        }
        KitText {
            objectName: "Set_Max_Level"
            sample: "Max Lv.120"
            x: 560
            y: 602
            width: 420
            height: 76
            align: Qt.AlignRight | Qt.AlignVCenter
            size: 34
            color: "#8a7396"
        }
        Effect {
            id: now

            objectName: "Get_Now"
            y: 688
            titleName: "Set_Lang_Skill_Enchant_UI_Now_Step"
            titleSample: "Now"
            effectName: "Set_Now_Effect"
            effectSample: "3 hits, 480% damage in all\nReady every 8 s"
        }
        Effect {
            visible: !full.visible
            y: now.visible ? 876 : 782
            titleName: "Set_Lang_Skill_Enchant_UI_Next_Step"
            titleSample: "Next level"
            effectName: "Set_Next_Effect"
            effectSample: "3 hits, 490% damage in all\nReady every 8 s"
            effectColour: "#2f9a34"
        }
        Item {
            visible: !full.visible
            y: 1066

            KitText {
                objectName: "Set_Lang_Skill_Enchant_UI_Notice"
                sample: "Hold the button to keep going."
                x: 40
                width: 940
                height: 46
                align: Qt.AlignCenter
                shrink: true
                size: 28
                color: "#8a7396"
            }
            SlotParent { objectName: "Slot_Content_Need_Item"; x: 34; y: 58; width: 400; height: 190; columns: 2; spacing: 10 }
        }
        KitButton {
            objectName: "Upgrade_Button"
            x: 440
            y: 1124
            width: 550
            height: 190
            size: 62
            labelName: "Set_Lang_Skill_Enchant_UI_Upgrade_Button"
            sample: "Level up"
        }
        Picture {
            id: full

            objectName: "Get_Max_Lock"
            visible: false
            x: 30
            y: 900
            width: 960
            height: 380
            picture: "Kit/Well"

            Picture { anchors.horizontalCenter: parent.horizontalCenter; y: 50; width: 150; height: 150; picture: "Menu/Ranking" }
            Label {
                objectName: "Set_Max_Lock_Notice"
                sample: "Highest level reached!"
                x: 30
                y: 220
                width: parent.width - 60
                height: 100
                align: Qt.AlignCenter
                shrink: true
                size: 54
                color: "#fff8d0"
                lowerColor: "#ffb01f"
            }
        }
    }
    KitCloseButton { objectName: "Close_Button"; x: card.x + card.width - 78; y: card.y - 34 }
}
