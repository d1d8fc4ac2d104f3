// The frame of goals and places that stand one after another: a card on the dark wall, with its tabs on the upper edge.
// Taps beside the card reach `wallName`. With `needs`, the height of its contents, the card is no higher than that and lies
// at the thumb; a `host` then looks over its edge.
import QtQuick
import Larkspire

Item {
    id: ladder

    property alias wallName: wall.objectName
    property alias closeName: close.objectName
    property real closeX: 982
    property real closeY: card.y - 50
    property alias header: header.data  // the 240 pixels above the card
    property real needs: 0
    property alias host: host.picture
    readonly property real most: height - 270
    readonly property bool isLow: card.height < most
    property real held: 0  // once it has risen it only grows: what one is about to press stays in its place
    default property alias content: card.data

    width: 1080
    height: parent ? parent.height : 1920

    onNeedsChanged: if (!rising.running) held = Math.max(held, needs)
    onVisibleChanged: {
        held = 0;
        if (visible) rising.restart();
    }

    KitBlackWall { id: wall }
    // Words above the card stand on a calm ground, not on what shines through the wall.
    Rectangle {
        visible: !ladder.isLow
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
        NumberAnimation { id: rising; target: lift; property: "y"; from: 120; to: 0; duration: 220; easing.type: Easing.OutBack; onFinished: ladder.held = ladder.needs }

        Picture { id: host; visible: ladder.isLow && card.y > 620; x: 440; y: card.y - 500; width: 540; height: 540 }
        Item { id: header; y: card.y - 240; width: 1080; height: 240 }
        KitPanel {
            id: card

            x: 12
            y: ladder.height - height - 30
            width: 1056
            height: ladder.needs > 0 ? Math.min(ladder.most, Math.max(ladder.needs, ladder.held)) : ladder.most

            ButtonArea { anchors.fill: parent }  // taps on the paper don't fall through
        }
        KitCloseButton { id: close; x: ladder.closeX; y: ladder.closeY }
    }
}
