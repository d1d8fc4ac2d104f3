// Fills an empty list or window: a character looks over a card with a text.
import QtQuick
import Larkspire

Item {
    property alias picture: face.picture
    property alias labelName: label.objectName
    property alias sample: label.sample

    KitFigure {
        id: face

        anchors.horizontalCenter: parent.horizontalCenter
        y: card.y + 24 - height
        width: Math.min(460, card.y)  // so that the character doesn't cover what is above
        height: width
        tone: "Gold"
    }
    KitCard {
        id: card

        x: 60
        y: parent.height / 2 + 20
        width: parent.width - 120
        height: 216

        KitText { id: label; anchors.fill: parent; anchors.margins: 24; align: Qt.AlignCenter; wrap: true; shrink: true; size: 40 }
    }
}
