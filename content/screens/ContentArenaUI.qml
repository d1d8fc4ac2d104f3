import QtQuick
import Larkspire

KitScene {
    id: screen

    readonly property real edge: Math.max(640, height - 1290)  // the host grows on taller screens

    map: "Map/Map_Arena"
    calmFrom: edge - 40

    Item {
        objectName: "Window_Main"
        anchors.fill: parent

        // Nadir, the host of the duels, behind the panel's upper edge.
        KitFigure {
            x: 540 - width / 2
            y: screen.edge + 40 - height
            width: screen.edge * .86
            height: width
            picture: "Speaker/Nadir"
        }
        KitRibbon { x: 16; y: 34; widest: 640; labelName: "Set_Lang_Content_Arena_UI_Title"; sample: "Duels" }
        KitButton { objectName: "Button_Guide"; x: 866; y: 40; width: 84; height: 88; colour: "Blue"; text: "?" }
        KitCloseButton { objectName: "Button_Close"; x: 966; y: 34 }

        KitPanel {
            x: 12
            y: screen.edge
            width: 1056
            height: screen.height - y - 24

            // The player's own battle power, rank and points.
            KitCard {
                x: 30
                y: 56
                width: 996
                height: 168
                chosen: true

                Picture { x: 20; y: 20; width: 128; height: 128; picture: "Slot/Grade_5" }
                Picture { objectName: "Set_My_Profile_Image"; x: 30; y: 30; width: 108; height: 108 }
                KitText {
                    objectName: "Set_My_Nickname"
                    sample: "Dawn Squire"
                    plain: true
                    x: 170
                    y: 18
                    width: 470
                    height: 70
                    align: Qt.AlignLeft | Qt.AlignVCenter
                    shrink: true
                    size: 46
                }
                Picture { x: 168; y: 92; width: 54; height: 54; picture: "Menu/Battle_Power" }
                KitText {
                    objectName: "Set_My_Battle_Power"
                    sample: "8.215B"
                    x: 230
                    y: 90
                    width: 220
                    height: 58
                    align: Qt.AlignLeft | Qt.AlignVCenter
                    shrink: true
                    size: 36
                }
                KitPlaque { x: 640 - width; y: 94; labelName: "Set_My_Ranking_Text"; sample: "204"; widest: 190; height: 52; size: 34 }
                Label {
                    objectName: "Set_My_Battle_Point"
                    sample: "180"
                    x: 660
                    width: 304
                    height: parent.height
                    align: Qt.AlignRight | Qt.AlignVCenter
                    shrink: true
                    size: 84
                    color: "#fff8d0"
                    lowerColor: "#ffb01f"
                }
            }
            KitScroll {
                x: 30
                y: 240
                width: 1002
                height: parent.height - y - 226

                SlotParent { objectName: "Slot_Content_Player_List"; width: 984; height: implicitHeight; columns: 1; spacing: 10; padding: 4 }
            }
            KitButton {
                objectName: "Button_Reward"
                x: 30
                y: parent.height - 206
                width: 300
                height: 176
                colour: "Blue"
                icon: "Items/Item_Diamond"
                iconSize: 64
                labelName: "Set_Lang_Content_Arena_UI_Button_Reward"
                sample: "Rewards"
                size: 36
            }
            KitButton {
                objectName: "Button_Challenge_Window"
                x: 346
                y: parent.height - 206
                width: 680
                height: 176
                colour: "Yellow"
                labelName: "Set_Lang_Content_Arena_UI_Button_Challenge"
                sample: "Challenge"
                size: 72
                noteName: "Set_Need_Item_Amount"
                noteSample: "6"
                noteIconName: "Set_Need_Item_Icon"
                noteSize: 40
            }
        }
        KitGlass {
            x: 90
            y: screen.edge - 42
            width: 900
            height: 84

            Label {
                objectName: "Set_Lang_Content_Arena_UI_Notice_Ranking_Delay"
                sample: "The scoreboard is slow. Six kittens are counting."
                x: 20
                width: parent.width - 40
                height: parent.height
                align: Qt.AlignCenter
                shrink: true
                size: 34
            }
        }
    }

    Item {
        objectName: "Window_Challenge"
        visible: false
        anchors.fill: parent

        KitScene { map: "Map/Map_Arena"; calmFrom: height - 500 }
        KitRibbon { x: 16; y: 34; widest: 760; labelName: "Set_Content_Arena_UI_Window_Challenge_Title"; sample: "Who will it be?" }
        KitCloseButton { objectName: "Button_Window_Challenge_Close"; x: 966; y: 34 }
        KitPill {
            x: 46
            y: 158
            iconName: "Set_Challenge_Need_Item_Icon"
            icon: "Items/Item_Content_Pvp_Ticket"
            labelName: "Set_Challenge_Need_Item_Amount"
            sample: "6/1"
        }
        KitButton { objectName: "Button_Ticket_Buy"; x: 292; y: 148; width: 76; height: 78; colour: "Green"; icon: "Menu/Shop"; iconSize: 44 }
        KitGlass {
            x: 384
            y: 154
            width: 560
            height: 66

            Label {
                objectName: "Set_Lang_Content_Arena_UI_Duels_Left"
                sample: "Duels left / 1 for each"
                x: 20
                width: parent.width - 40
                height: parent.height
                align: Qt.AlignCenter
                shrink: true
                size: 34
            }
        }
        SlotParent {
            objectName: "Slot_Content_Opponent"
            x: 24
            y: 250
            width: 1032
            height: screen.height - y - 190
            columns: 2
            spacing: 16
        }
        KitButton {
            objectName: "Button_Reset"
            x: 540 - width / 2
            y: screen.height - 160
            width: 480
            height: 128
            colour: "Blue"
            labelName: "Set_Content_Arena_UI_Button_Reset"
            sample: "Find others"
            size: 46
        }
    }

    Item {
        objectName: "Window_Reward_Guide"
        visible: false
        anchors.fill: parent

        KitBlackWall { objectName: "Button_Reward_Guide_Close_Back" }
        KitPopup {
            isLow: true
            width: 960
            height: 1300
            titleName: "Set_Lang_Content_Arena_UI_Window_Reward_Guide_Title"
            titleSample: "Season rewards"
            closeName: "Button_Window_Reward_Guide_Close"

            KitText {
                objectName: "Set_Lang_Content_Arena_UI_Window_Reward_Guide_Desc"
                sample: "Your rank at the end of the season counts. The reward comes by mail."
                width: parent.width
                height: 96
                align: Qt.AlignCenter
                wrap: true
                shrink: true
                size: 32
            }
            KitScroll {
                y: 112
                width: parent.width
                height: parent.height - y

                SlotParent { objectName: "Slot_Content_Reward_List"; width: 884; height: implicitHeight; columns: 1; spacing: 10; padding: 6 }
            }
        }
    }
}
