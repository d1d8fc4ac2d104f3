import QtQuick
import Larkspire

KitScene {
    id: screen

    readonly property real edge: height - 800

    map: "Map/Map_Dragon"
    calmFrom: edge - 60

    KitRibbon { x: 16; y: 34; widest: 800; labelName: "Set_Lang_Content_General_Boss_UI_Title"; sample: "Emberking's Massage" }
    KitButton { objectName: "Button_Guide"; x: 866; y: 40; width: 84; height: 88; colour: "Blue"; text: "?" }
    KitCloseButton { objectName: "Button_Close"; x: 966; y: 34 }
    KitFigure {
        x: 540 - width / 2
        y: screen.edge - 150 - height
        width: Math.min(980, screen.edge - 290)
        height: width
        pictureName: "Get_Avatar"
        picture: "Monster/Emberking"
    }
    // The boss's complaint, between him and the panel.
    KitGlass {
        x: 60
        y: screen.edge - 176
        width: 960
        height: 190

        Label {
            objectName: "Set_Lang_Content_General_Boss_Power"
            sample: "His back is stiff again"
            x: 30
            y: 12
            width: parent.width - 60
            height: 64
            align: Qt.AlignCenter
            shrink: true
            size: 50
            color: "#fffbe0"
            lowerColor: "#ffc23a"
        }
        Label {
            objectName: "Set_Lang_Content_General_Boss_Power_Description"
            sample: "Hit as hard as you can until time is up. It doesn't hurt, he says. A little lower, he says."
            x: 30
            y: 76
            width: parent.width - 60
            height: 92
            align: Qt.AlignCenter
            wrap: true
            shrink: true
            size: 32
            color: "#e4dcff"
        }
    }
    KitPanel {
        objectName: "Window_Safe"
        x: 12
        y: screen.edge
        width: 1056
        height: screen.height - y - 24

        Picture {
            x: 34
            y: 36
            width: parent.width - 68
            height: 170
            picture: "Kit/Card"

            Picture { objectName: "Set_Player_Class"; x: 24; y: 14; width: 60; height: 60; picture: "Menu/Class" }
            KitText { objectName: "Set_Player_Nickname"; sample: "Tess"; x: 94; y: 14; width: 330; height: 60; align: Qt.AlignLeft | Qt.AlignVCenter; shrink: true; size: 42 }
            KitText {
                objectName: "Set_Lang_Content_General_Boss_Best_Damage"
                sample: "Best this month"
                x: 28
                y: 84
                width: 400
                height: 64
                align: Qt.AlignLeft | Qt.AlignVCenter
                shrink: true
                size: 36
                color: "#756280"
            }
            KitBest { objectName: "Set_Best_Record"; sample: "18.4B"; x: 440; width: parent.width - x - 30 }
        }
        KitWell {
            x: 34
            y: 226
            width: parent.width - 68
            height: 246

            KitText { objectName: "Set_Lang_Content_General_Boss_Next_Damage"; sample: "Next goal"; x: 28; y: 16; width: 320; height: 50; align: Qt.AlignLeft | Qt.AlignVCenter; shrink: true; size: 36 }
            KitText { objectName: "Set_Next_Step"; sample: "Step 4"; x: 360; y: 16; width: 260; height: 50; align: Qt.AlignRight | Qt.AlignVCenter; shrink: true; size: 36 }
            Label {
                objectName: "Set_Next_Goal_Record"
                sample: "27B"
                x: 28
                y: 70
                width: 592
                height: 90
                align: Qt.AlignLeft | Qt.AlignVCenter
                shrink: true
                size: 72
            }
            KitGauge { x: 28; y: 174; width: 592; height: 44; colour: "Red"; goldWhenFull: true; fillName: "Set_Next_Slider"; value: .7 }
            // Shows the reward, and claims it once the goal is reached.
            KitButton {
                objectName: "Button_Reward_Claim"
                x: 652
                y: 24
                width: 310
                height: 200
                colour: "Green"
                iconName: "Set_Next_Reward_Icon"
                icon: "Items/Item_Diamond"
                iconSize: 96
                labelName: "Set_Next_Reward_Amount"
                sample: "500"
                size: 62
            }
        }
        KitButton {
            objectName: "Button_Challenge"
            x: 34
            y: 496
            width: parent.width - 68
            height: 236
            colour: "Yellow"
            labelName: "Set_Lang_Content_General_Boss_UI_Button_Challenge"
            sample: "Start the massage"
            size: 84
        }
    }
}
