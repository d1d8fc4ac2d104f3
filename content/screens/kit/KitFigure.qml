// Somebody on the stage of a lobby: light behind, shadow below, breathing. The one thing on its screen that has rays.
import QtQuick
import Larkspire

Item {
    id: figure

    property alias picture: body.picture
    property alias pictureName: body.objectName
    property alias tight: body.tight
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
    // Breathes around the body, whose own scale is the code's. However time jumps, it stays close to its size.
    Item {
        property real breath: 0

        anchors.fill: parent
        transformOrigin: Item.Bottom
        scale: 1.0125 - .0125 * Math.cos(breath)

        Picture { id: body; anchors.fill: parent }
        NumberAnimation on breath { from: 0; to: 2 * Math.PI; duration: 2600; loops: Animation.Infinite; running: figure.visible }
    }
}
