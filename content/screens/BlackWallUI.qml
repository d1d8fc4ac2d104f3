import QtQuick
import Larkspire

Item {
    id: wall

    readonly property real coversFrom: 0

    width: 1080
    height: parent ? parent.height : 1920

    // While the wall fades, taps reach the game behind it.
    KitBlackWall { colour: "#140b26"; enabled: wall.opacity === 1 }
    // The glow isn't part of `Window_Tip`, so it is visible even while the tip waits for the end of the victory banner.
    Picture {
        anchors.horizontalCenter: parent.horizontalCenter
        y: 780 - height / 2
        width: 1900
        height: 1900
        picture: "Effect/Glow/Violet"
        opacity: .55
    }
    Item {
        id: words

        objectName: "Window_Tip"
        anchors.fill: parent

        // Fades in slowly, so that players don't notice a tip that is replaced at once.
        NumberAnimation on opacity { running: words.visible; from: 0; to: 1; duration: 300; easing.type: Easing.InQuad }

        Picture {
            // Transparent instead of hidden, so that the picture is loaded before the first tip.
            opacity: tip.implicitHeight > 0 ? 1 : 0
            anchors.horizontalCenter: parent.horizontalCenter
            y: tip.y - 250
            width: 190
            height: 190
            picture: "Menu/Battle_Field"

            KitSway on scale { running: wall.visible; from: 1; to: 1.08; time: 800 }
        }
        Label {
            id: tip
            objectName: "Set_Tip"
            sample: "Merge five of the same item to get the next star."
            anchors.horizontalCenter: parent.horizontalCenter
            y: parent.height * .5
            width: 820
            align: Qt.AlignHCenter
            wrap: true
            size: 40
            color: "#fff6d8"
        }
    }
}
