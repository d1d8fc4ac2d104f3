// Somebody on the stage of a lobby: light behind, shadow below, breathing. The one thing on its screen that has rays.
import QtQuick
import Larkspire

Item {
    id: figure

    property alias picture: body.picture
    property alias pictureName: body.objectName
    property string tone: "Gold"

    width: 700
    height: 700

    Picture {
        anchors.centerIn: parent
        width: parent.width * 1.9
        height: width
        opacity: .5
        picture: "Effect/Rays/White"

        RotationAnimation on rotation { from: 0; to: 360; duration: 50000; loops: Animation.Infinite; running: figure.visible }
    }
    Picture { anchors.centerIn: parent; width: parent.width * 1.7; height: width; picture: "Effect/Glow/" + figure.tone }
    Picture {
        anchors.horizontalCenter: parent.horizontalCenter
        y: parent.height - height * .5
        width: parent.width * .8
        height: width * .2
        stretched: true
        picture: "Effect/Shadow"
    }
    // Breathes around the body, whose own scale is the code's.
    Item {
        anchors.fill: parent
        transformOrigin: Item.Bottom

        Picture { id: body; anchors.fill: parent }
        SequentialAnimation on scale {
            loops: Animation.Infinite
            running: figure.visible
            NumberAnimation { from: 1; to: 1.025; duration: 1300; easing.type: Easing.InOutSine }
            NumberAnimation { to: 1; duration: 1300; easing.type: Easing.InOutSine }
        }
    }
}
