import QtQuick
import Larkspire

KitScene {
    id: screen

    map: "Map/Map_Town"
    lift: -200
    calmFrom: 800

    Rectangle { anchors.fill: parent; color: "#8a5a1030" }
    Picture { x: 540 - width / 2; y: board.y + 490 - height / 2; width: 1700; height: 1700; picture: "Effect/Glow/Gold" }
    ButtonArea { objectName: "Back_Wall"; width: 1080; height: board.y }

    Item {
        objectName: "Window_Main"
        anchors.fill: parent

        // Karin naps until the player rolls the die.
        Picture { x: 370; y: board.y - 420; width: 540; height: 540; picture: "Speaker/Karin" + (resting.visible ? "_Napping" : "") }
        KitPanel {
            id: board

            x: 50
            y: 500 + (screen.height - 1920) * .5
            width: 980
            height: 980

            Item { objectName: "Slot_Content_Land"; x: 40; y: 40; width: 900; height: 900 }

            // The die rolls in the middle of the board.
            KitShowcase {
                x: 200
                y: 200
                width: 580
                height: 580
                ground: "Kit/Stage_5"
                figureSize: 380
                floor: 490
                floating: false

                // Loads all sides of the die in advance. Otherwise it would disappear for a moment when the side
                // changes.
                Repeater {
                    model: ["Rolling", "Face_1", "Face_2", "Face_3", "Face_4", "Face_5", "Face_6"]
                    Picture { width: 1; height: 1; picture: "Dice/" + modelData }
                }
                Picture { id: resting; objectName: "Get_Dice_Default"; x: 80; y: 70; width: 420; height: 420; rotation: -8; picture: "Dice/Face_6" }
                Item {
                    id: rolling

                    objectName: "Get_Dice_Animation"
                    visible: false
                    anchors.fill: parent

                    Picture { id: die; x: 80; y: 70; width: 420; height: 420; picture: "Dice/Rolling" }
                    ParallelAnimation {
                        running: rolling.visible
                        NumberAnimation { target: die; property: "rotation"; from: -40; to: 1040; duration: 1000; easing.type: Easing.OutQuad }
                        SequentialAnimation {
                            NumberAnimation { target: die; property: "y"; from: 70; to: -220; duration: 200; easing.type: Easing.OutQuad }
                            NumberAnimation { target: die; property: "y"; to: 70; duration: 200; easing.type: Easing.InQuad }
                            NumberAnimation { target: die; property: "y"; to: -80; duration: 160; easing.type: Easing.OutQuad }
                            NumberAnimation { target: die; property: "y"; to: 70; duration: 160; easing.type: Easing.InQuad }
                            NumberAnimation { target: die; property: "y"; to: 20; duration: 130; easing.type: Easing.OutQuad }
                            NumberAnimation { target: die; property: "y"; to: 70; duration: 130; easing.type: Easing.InQuad }
                        }
                    }
                }
                component Face: Picture {
                    id: face

                    visible: false
                    x: 80
                    y: 70
                    width: 420
                    height: 420

                    NumberAnimation on scale { running: face.visible; from: 1.3; to: 1; duration: 220; easing.type: Easing.OutBack }
                }
                Face { objectName: "Get_Dice_Result_1"; picture: "Dice/Face_1" }
                Face { objectName: "Get_Dice_Result_2"; picture: "Dice/Face_2" }
                Face { objectName: "Get_Dice_Result_3"; picture: "Dice/Face_3" }
                Face { objectName: "Get_Dice_Result_4"; picture: "Dice/Face_4" }
                Face { objectName: "Get_Dice_Result_5"; picture: "Dice/Face_5" }
                Face { objectName: "Get_Dice_Result_6"; picture: "Dice/Face_6" }
            }

            // The player's token. The code moves it from field to field.
            Item {
                objectName: "Get_Player"
                x: 40
                y: 40
                width: 150
                height: 150

                Picture { x: 25; y: 104; width: 100; height: 32; stretched: true; picture: "Effect/Shadow" }
                Picture {
                    x: -5
                    y: -50
                    width: 160
                    height: 160
                    picture: "Dice/Token"

                    KitSway on y { running: screen.visible; from: -50; to: -55; time: 300 }
                }
            }
        }

        KitButton {
            objectName: "Button_Play"
            x: 40
            y: screen.height - 330
            width: 1000
            height: 280
            colour: "Yellow"
            labelName: "Set_Lang_Dice_Marble_UI_Button_Play"
            sample: "Roll!"
            size: 110
            noteName: "Set_Need_Item_Amount"
            noteSample: "12/1"
            noteIconName: "Set_Need_Item_Icon"
            noteIcon: "Items/Item_Event_Dice_01"
            noteSize: 60
        }
        KitRibbon { x: 16; y: 34; widest: 640; labelName: "Set_Lang_Dice_Marble_UI_Title"; sample: "Dice board" }
        KitPlaque { x: 40; y: 146; height: 56; size: 34; picture: "Kit/Plaque_5"; labelName: "Set_Lang_Dice_Marble_UI_Remain_Time"; sample: "5 days left" }
        KitGlass {
            visible: resting.visible
            x: 24
            y: board.y - 250
            width: 330
            height: 170

            Label { objectName: "Set_Lang_Dice_Marble_UI_Motto"; sample: "Square 7…\nis taken…"; x: 20; y: 10; width: 290; height: 150; align: Qt.AlignCenter; wrap: true; shrink: true; size: 44; color: "#fff6c8" }
        }
        KitButton { objectName: "Button_Guide"; x: 866; y: 40; width: 84; height: 88; colour: "Blue"; text: "?" }
        KitCloseButton { objectName: "Button_Close"; x: 966; y: 34 }
    }
}
