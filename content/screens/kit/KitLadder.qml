// The frame of goals and places that stand one after another: a card on the dark wall, with its tabs on the upper edge.
// Taps beside the card reach `wallName`.
import QtQuick
import Larkspire

Item {
    id: ladder

    property alias wallName: wall.objectName
    property alias closeName: close.objectName
    property alias closeX: close.x
    property alias closeY: close.y
    property alias header: header.data  // from the upper edge of the screen to the card
    default property alias content: card.data

    width: 1080
    height: parent ? parent.height : 1920

    onVisibleChanged: if (visible) rising.restart()

    KitBlackWall { id: wall }
    // Words above the card stand on a calm ground, not on what shines through the wall.
    Rectangle {
        width: 1080
        height: card.y + 200  // the card rises
        gradient: Gradient {
            GradientStop { position: 0; color: "#251752" }
            GradientStop { position: 1; color: "#3d2b86" }
        }
    }
    Item {
        width: 1080
        height: parent.height
        transform: Translate { id: lift }
        NumberAnimation { id: rising; target: lift; property: "y"; from: 120; to: 0; duration: 220; easing.type: Easing.OutBack }

        Item { id: header; width: 1080; height: 240 }
        KitPanel {
            id: card

            x: 12
            y: 240
            width: 1056
            height: ladder.height - 270

            ButtonArea { anchors.fill: parent }  // taps on the paper don't fall through
        }
        KitCloseButton { id: close; x: 982; y: 190 }
    }
}
