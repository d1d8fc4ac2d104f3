import QtQuick
import Larkspire

KitScene {
    id: screen

    // Upper edge of the panel, which is higher while it shows a list.
    readonly property real edge: fight.visible ? height - 590 : height - 1100

    component Tab: KitTab { width: 330 }

    map: "Map/Map_World_Boss"
    mapName: "Set_Main_Banner"
    calmFrom: height - 640

    Picture { x: -310; y: screen.height - 2190; width: 1700; height: 1700; opacity: .5; picture: "Effect/Rays/White" }
    Picture { x: -60; y: screen.height - 1790; width: 1200; height: 1200; picture: "Effect/Glow/Violet" }
    Figures { objectName: "Get_Monster_Human"; y: fight.visible ? 0 : -190; width: 1080; height: screen.height - 690; zoom: 1.14 }

    KitRibbon { x: 16; y: 34; widest: 640; labelName: "Set_Lang_World_Boss_UI_Title"; sample: "World boss" }
    KitButton { objectName: "Button_Guide"; x: 866; y: 40; width: 84; height: 88; colour: "Blue"; text: "?" }
    KitCloseButton { objectName: "Button_Close"; x: 966; y: 34 }
    KitGauge {
        x: 70
        y: 172
        width: 940
        height: 52
        colour: "Red"
        fillName: "Set_Hp_Fill"
        value: .45
        labelName: "Set_Remain_Date"
        sample: "3 d 4 h 12 min left"
        size: 36

        Picture { x: -40; anchors.verticalCenter: parent.verticalCenter; width: 76; height: 76; picture: "Menu/Hot_Time" }
    }
    Label {
        objectName: "Set_Boss_Name"
        sample: "Starbane"
        x: 60
        y: 236
        width: 960
        height: 110
        align: Qt.AlignCenter
        shrink: true
        size: 84
        color: "#fffbd6"
        lowerColor: "#ffab1f"
    }

    Row {
        x: 39
        y: screen.edge - 80
        spacing: 6

        Tab { objectName: "Tab_Button_Challenge"; chosenName: "Get_Tab_Challenge"; labelName: "Set_Lang_World_Boss_UI_Tab_Button_Challenge"; sample: "Fight" }
        Tab { objectName: "Tab_Button_Ranking"; chosenName: "Get_Tab_Ranking"; labelName: "Set_Lang_World_Boss_UI_Tab_Button_Ranking"; sample: "Ranks" }
        Tab { objectName: "Tab_Button_Reward"; chosenName: "Get_Tab_Reward"; labelName: "Set_Lang_World_Boss_UI_Tab_Button_Reward"; sample: "Rewards" }
    }
    KitPanel {
        x: 12
        y: screen.edge
        width: 1056
        height: screen.height - y - 24

        Item {
            id: fight

            objectName: "Window_Challenge"
            anchors.fill: parent

            KitCard {
                x: 34
                y: 34
                width: 988
                height: 190

                Picture { x: 26; anchors.verticalCenter: parent.verticalCenter; width: 120; height: 120; picture: "Menu/Battle_Power" }
                KitText {
                    objectName: "Set_Lang_World_Boss_UI_Best_Damage"
                    sample: "Best damage this season"
                    x: 166
                    width: 340
                    height: parent.height
                    align: Qt.AlignLeft | Qt.AlignVCenter
                    wrap: true
                    shrink: true
                    size: 38
                }
                KitBest { objectName: "Set_Best_Damage"; sample: "842.6M"; x: 520; width: 440 }
            }
            KitButton {
                objectName: "Button_Challenge"
                x: 34
                y: 246
                width: 988
                height: 280
                colour: "Yellow"
                labelName: "Set_Lang_World_Boss_UI_Button_Challenge"
                sample: "Fight!"
                size: 92
                noteName: "Set_Today_Remain_Count"
                noteSample: "(2 / 3)"
                noteSize: 54
            }
        }
        Item {
            objectName: "Window_Ranking"
            visible: false
            anchors.fill: parent

            component Head: KitText { y: 24; height: 40; align: Qt.AlignVCenter; shrink: true; size: 26; color: "#756280" }
            Head { objectName: "Set_Lang_World_Boss_UI_Rank_Head_Rank"; sample: "Rank"; x: 56; width: 126; align: Qt.AlignCenter }
            Head { objectName: "Set_Lang_World_Boss_UI_Rank_Head_Nickname"; sample: "Name"; x: 210; width: 400; align: Qt.AlignLeft | Qt.AlignVCenter }
            Head { objectName: "Set_Lang_World_Boss_UI_Rank_Head_Damage"; sample: "Damage"; x: 634; width: 356; align: Qt.AlignRight | Qt.AlignVCenter }
            KitScroll {
                x: 34
                y: 68
                width: 1002
                height: parent.height - y - 190

                SlotParent { objectName: "Slot_Content_Ranking"; width: 984; height: implicitHeight; columns: 1; spacing: 10 }
            }
            KitLadderRow {
                x: 24
                y: parent.height - 178
                width: 1008
                height: 150
                own: true
                placeName: "Set_My_Rank"
                placeSample: "204"
                nameName: "Set_My_Nickname"
                nameSample: "Dawn Squire"
                scoreName: "Set_My_Damage"
                scoreSample: "842.6M"
            }
        }
        Item {
            objectName: "Window_Reward"
            visible: false
            anchors.fill: parent

            KitScroll {
                x: 34
                y: 34
                width: 1002
                height: parent.height - 66

                SlotParent { objectName: "Slot_Content_Reward"; width: 984; height: implicitHeight; columns: 1; spacing: 12 }
            }
        }
    }
}
