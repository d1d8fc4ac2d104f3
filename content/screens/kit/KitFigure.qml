// A character that breathes, with rays of light behind and a shadow below.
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
    // The breathing has an item of its own, because the game may set the scale of `body`. With the cosine, the scale
    // stays between 1 and 1.025 for any value of `breath`.
    Item {
        property real breath: 0

        anchors.fill: parent
        transformOrigin: Item.Bottom
        scale: 1.0125 - .0125 * Math.cos(breath)

        Picture { id: body; anchors.fill: parent }
        NumberAnimation on breath { from: 0; to: 2 * Math.PI; duration: 2600; loops: Animation.Infinite; running: figure.visible }
    }
}
