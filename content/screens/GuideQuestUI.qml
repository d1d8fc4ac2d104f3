import QtQuick
import Larkspire

// The current goal of the guide: on dark glass at first, gold with a pulsing glow once it is reached.
Item {
    id: screen

    readonly property bool isReached: glow.visible

    width: 1080
    height: parent ? parent.height : 1920

    // When the reward is claimed, the bar turns over and shows the next goal.
    onIsReachedChanged: if (!isReached) turning.restart()
    NumberAnimation { id: turning; target: turn; property: "angle"; from: -90; to: 0; duration: 320; easing.type: Easing.OutBack }

    ButtonArea {
        id: bar

        objectName: "Button_Check"
        x: 14
        y: screen.height - 552
        width: 812
        height: 122
        scale: pressed ? .97 : 1

        transform: Rotation { id: turn; axis { x: 1; y: 0; z: 0 } origin.y: 61 }
        NumberAnimation on x { running: bar.visible; from: -840; to: 14; duration: 320; easing.type: Easing.OutBack }

        Picture { x: 60; y: 60; width: 1; height: 1; picture: "Kit/Hand" }  // loads the pointing hand in advance
        // Loads both icons for the end of the bar in advance. Otherwise the previous icon would stay beside the new
        // text when the bar turns over.
        Picture { x: 60; y: 60; width: 1; height: 1; picture: "Menu/Next" }
        Picture { x: 60; y: 60; width: 1; height: 1; picture: "Menu/Reward" }
        KitGlass { anchors.fill: parent }
        Picture {
            id: glow

            objectName: "Set_Active"
            visible: false
            anchors.centerIn: parent
            width: 1100
            height: 420
            stretched: true
            picture: "Effect/Glow/Gold"
        }
        Picture {
            visible: screen.isReached
            anchors.fill: parent
            anchors.margins: -6
            picture: "Kit/Button_Yellow"
        }
        Picture { x: 10; y: 8; width: 106; height: 106; picture: "Slot/Grade_2" }
        Picture { objectName: "Set_Reward_Icon"; x: 20; y: 14; width: 86; height: 86 }
        Label {
            objectName: "Set_Reward_Name"
            sample: "100"
            x: 14
            y: 76
            width: 96
            height: 38
            align: Qt.AlignRight | Qt.AlignVCenter
            shrink: true
            size: 32
        }
        Label {
            visible: !screen.isReached
            objectName: "Set_Lang_Guide_Quest_UI_Next_Goal"
            sample: "Next goal"
            x: 134
            y: 10
            width: 560
            height: 44
            align: Qt.AlignLeft | Qt.AlignVCenter
            shrink: true
            size: 30
            color: "#ffe07a"
        }
        Label {
            visible: screen.isReached
            objectName: "Set_Lang_Guide_Quest_UI_Take_Reward"
            sample: "Done! Tap for your reward"
            x: 134
            y: 10
            width: 560
            height: 44
            align: Qt.AlignLeft | Qt.AlignVCenter
            shrink: true
            size: 30
        }
        Label {
            objectName: "Set_Quest_Intro"
            sample: "Press “Advance!” (0/1)"
            x: 134
            y: 52
            width: 576
            height: 58
            align: Qt.AlignLeft | Qt.AlignVCenter
            shrink: true
            size: 42
        }
        Picture {
            objectName: "Get_Way"
            x: parent.width - 94
            anchors.verticalCenter: parent.verticalCenter
            width: 74
            height: 74
            picture: screen.isReached ? "Menu/Reward" : "Menu/Next"
        }
    }
}
