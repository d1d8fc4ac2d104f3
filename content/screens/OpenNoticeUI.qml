import QtQuick
import Larkspire

// Announces a new feature: the padlock jumps off its name.
Item {
    id: screen

    width: 1080
    height: parent ? parent.height : 1920

    Item {
        y: screen.height - 800  // above the bar with the guide's goal
        width: 1080
        height: 240

        Picture {
            id: rays

            anchors.centerIn: parent
            width: 1100
            height: 1100
            picture: "Effect/Rays/Gold"
            opacity: .8
            NumberAnimation on rotation { running: rays.visible; from: 0; to: 360; duration: 24000; loops: Animation.Infinite }
        }
        Picture { id: band; anchors.fill: parent; stretched: true; picture: "Kit/Toast" }
        Label {
            objectName: "Set_Lang_Open_Notice_UI_Title"
            sample: "New!"
            y: 24
            width: parent.width
            height: 54
            align: Qt.AlignCenter
            size: 42
            color: "#fff6b0"
        }
        Label {
            id: name

            objectName: "Set_Notice"
            sample: "Lucky spin"
            x: 60
            y: 76
            width: 960
            height: 130
            align: Qt.AlignCenter
            shrink: true
            size: 96
            color: "#fffbd6"
            lowerColor: "#ffab1f"
            contourColor: "#7a2410"

            onTextChanged: appearing.restart()
        }
        Picture {
            id: lock

            anchors.horizontalCenter: parent.horizontalCenter
            y: -84
            width: 130
            height: 130
            picture: "Kit/Padlock"
        }
    }
    ParallelAnimation {
        id: appearing

        NumberAnimation { target: band; property: "scale"; from: 0; to: 1; duration: 220; easing.type: Easing.OutCubic }
        SequentialAnimation {
            PropertyAction { target: name; property: "scale"; value: 0 }
            PropertyAction { target: lock; property: "opacity"; value: 1 }
            PropertyAction { target: lock; property: "rotation"; value: 0 }
            PropertyAction { target: lock; property: "y"; value: -84 }
            NumberAnimation { target: lock; property: "scale"; from: 0; to: 1; duration: 220; easing.type: Easing.OutBack }
            NumberAnimation { target: lock; property: "rotation"; from: -14; to: 14; duration: 90; loops: 3 }
            ParallelAnimation {
                NumberAnimation { target: name; property: "scale"; from: .4; to: 1; duration: 320; easing.type: Easing.OutBack }
                NumberAnimation { target: lock; property: "y"; to: -300; duration: 420; easing.type: Easing.OutQuad }
                NumberAnimation { target: lock; property: "rotation"; to: 70; duration: 420 }
                NumberAnimation { target: lock; property: "opacity"; to: 0; duration: 420; easing.type: Easing.InQuad }
            }
        }
    }
}
