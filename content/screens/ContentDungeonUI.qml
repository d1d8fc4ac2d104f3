import QtQuick
import Larkspire

KitScene {
    id: screen

    // Upper edge of the panel with the list. On taller screens the panel keeps its height, and the character above it
    // is larger.
    readonly property real listEdge: height - 1360
    // Upper edge of the panel with the chapters. With few chapters the panel is shorter, and the opponent above it is
    // larger.
    readonly property real chapterEdge: height - 388 - Math.max(210, Math.min(776, chapters.implicitHeight))

    map: "Map/Map_Dungeon"
    calmFrom: listEdge - 140

    KitRibbon { x: 16; y: 34; widest: 640; labelName: "Set_Lang_Content_Dungeon_UI_Title"; sample: "Dungeons" }
    KitButton { objectName: "Button_Guide"; x: 866; y: 40; width: 84; height: 88; colour: "Blue"; text: "?" }
    KitCloseButton { objectName: "Button_Close"; x: 966; y: 34 }
    // Bix looks over the upper edge of the panel.
    Picture {
        x: 540 - width / 2
        y: screen.listEdge + 50 - height
        width: screen.listEdge * .86
        height: width
        picture: "Speaker/Bix"
    }
    KitPanel {
        x: 12
        y: screen.listEdge
        width: 1056
        height: screen.height - y - 24

        KitScroll {
            x: 36
            y: 34
            width: 996
            height: parent.height - 66

            SlotParent { objectName: "Slot_Content_List"; width: 984; height: implicitHeight; columns: 1; spacing: 16; padding: 4 }
        }
    }

    Item {
        objectName: "Window_Dungeon"
        visible: false
        anchors.fill: parent

        ButtonArea { objectName: "BlackWall"; anchors.fill: parent }
        KitScene {
            mapName: "Set_Dungeon_Map"
            map: "Map/Map_04"
            calmFrom: screen.chapterEdge - 56
        }
        KitRibbon { x: 16; y: 34; widest: 760; labelName: "Set_Dungeon_Name"; sample: "Enchant Stone Dungeon" }
        KitCloseButton { objectName: "Button_Window_Dungeon_Close"; x: 966; y: 34 }
        KitFigure {
            x: 540 - width / 2
            y: screen.chapterEdge - 66 - height
            width: Math.min(1000, screen.chapterEdge * .926)
            height: width * .8
            pictureName: "Set_Opponent"
            picture: "Content/Opponent_Enchant_Stone"
        }
        KitPill {
            x: 46
            y: 158
            iconName: "Set_Enter_Need_Icon"
            icon: "Items/Item_Dungeon_Ticket_Enchant_Stone"
            labelName: "Set_Enter_Need_Item_Amount"
            sample: "2"
        }
        KitPanel {
            x: 12
            y: screen.chapterEdge
            width: 1056
            height: screen.height - y - 24

            KitScroll {
                x: 36
                y: 34
                width: 996
                height: parent.height - 34 - 330

                SlotParent { id: chapters; objectName: "Slot_Content_Chapter"; width: 984; height: implicitHeight; columns: 1; spacing: 12; padding: 4 }
            }
            // Buttons to sweep the last cleared chapter: the player gets its reward without a fight.
            KitWell {
                x: 30
                y: parent.height - 300
                width: parent.width - 60
                height: 270

                KitText {
                    objectName: "Set_Quick_Chapter_Name"
                    sample: "Sweep chapter 11"
                    x: 30
                    y: 12
                    width: sweepRewards.visibleChildren.length > 0 ? 560 : parent.width - 60
                    height: 110
                    align: Qt.AlignLeft | Qt.AlignVCenter
                    wrap: true
                    shrink: true
                    size: 38
                }
                SlotParent { id: sweepRewards; objectName: "Slot_Content_Quick_Reward"; x: 610; y: 16; width: 356; height: 106; spacing: 10 }
                KitButton {
                    objectName: "Button_Quick_One_Play"
                    x: 20
                    y: 132
                    width: 470
                    height: 122
                    colour: "Green"
                    labelName: "Set_Lang_Content_Dungeon_UI_Button_Quick_One_Play"
                    sample: "Sweep x1"
                    size: 44
                }
                KitButton {
                    objectName: "Button_Quick_Ten_Play"
                    x: 506
                    y: 132
                    width: 470
                    height: 122
                    colour: "Purple"
                    labelName: "Set_Lang_Content_Dungeon_UI_Button_Quick_Ten_Play"
                    sample: "Sweep x10"
                    size: 44
                }
            }
        }
        // The description of the dungeon, between the opponent and the panel.
        KitGlass {
            x: 90
            y: screen.chapterEdge - 66
            width: 900
            height: 84

            Label {
                objectName: "Set_Opponent_Line"
                sample: "A golem has named every single stone."
                x: 20
                width: parent.width - 40
                height: parent.height
                align: Qt.AlignCenter
                shrink: true
                size: 36
            }
        }
    }
}
