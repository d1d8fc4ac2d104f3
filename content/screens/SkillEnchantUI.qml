import QtQuick
import Larkspire

Item {
    id: screen

    width: 1080
    height: parent ? parent.height : 1920

    component Arrow: ButtonArea {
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
        property alias textName: words.objectName
        property alias sample: words.sample
        property alias color: words.color

        y: 684
        width: 474
        height: 236

        KitText { id: title; x: 20; y: 8; width: parent.width - 40; height: 44; align: Qt.AlignCenter; shrink: true; size: 30; color: "#756280" }
        KitText { id: words; x: 20; y: 52; width: parent.width - 40; height: 172; align: Qt.AlignCenter; wrap: true; shrink: true; size: 38; color: "#2a173d" }
    }

    KitBlackWall { objectName: "BlackWall" }
    KitPanel {
        id: card

        x: 30
        y: screen.height - height - 60
        width: 1020
        height: 1216

        ButtonArea { anchors.fill: parent }  // taps on the panel don't close the screen, unlike taps beside the panel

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
            color: "#756280"
        }
        Effect {
            x: 30
            titleName: "Set_Lang_Skill_Enchant_UI_Now_Step"
            titleSample: "This level"
            textName: "Set_Now_Effect"
            sample: "3 hits, 480% damage in all\nReady every 8 s"
        }
        Effect {
            x: 516
            titleName: "Set_Lang_Skill_Enchant_UI_Next_Step"
            titleSample: "Next level"
            textName: "Set_Next_Effect"
            sample: "3 hits, 490% damage in all\nReady every 8 s"
            color: "#2f7d34"
        }
        Item {
            visible: !full.visible
            y: 928

            KitText {
                objectName: "Set_Lang_Skill_Enchant_UI_Notice"
                sample: "Hold the button to keep going."
                x: 440
                width: 550
                height: 44
                align: Qt.AlignCenter
                shrink: true
                size: 28
                color: "#756280"
            }
            // Loads the picture for the highest level in advance.
            Picture { x: 600; y: 140; width: 1; height: 1; picture: "Menu/Ranking" }
            SlotParent { objectName: "Slot_Content_Need_Item"; x: 30; y: 134 - height / 2; width: 396; height: implicitHeight; columns: 1 }
        }
        KitButton {
            objectName: "Upgrade_Button"
            x: 440
            y: 974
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
            y: 938
            width: 960
            height: 230
            picture: "Kit/Well"

            Picture { x: 60; y: 35; width: 160; height: 160; picture: "Menu/Ranking" }
            Label {
                objectName: "Set_Max_Lock_Notice"
                sample: "Highest level reached!"
                x: 250
                width: parent.width - 300
                height: parent.height
                align: Qt.AlignLeft | Qt.AlignVCenter
                wrap: true
                shrink: true
                size: 54
                color: "#fff8d0"
                lowerColor: "#ffb01f"
            }
        }
    }
    KitCloseButton { objectName: "Close_Button"; x: card.x + card.width - 78; y: card.y - 34 }
}
