// The frame of a screen with a long list, such as the mailbox: a card on a dark wall, with `header` above. A tap beside
// the card presses the button `wallName`. If `needs` is set to the height of the contents, the card is only as high as
// necessary, and `host` looks over its upper edge if there is room.
import QtQuick
import Larkspire

Item {
    id: ladder

    property alias wallName: wall.objectName
    property alias closeName: close.objectName
    property real closeX: 982
    property real closeY: card.y - 50
    property alias header: header.data  // items in the 240 pixels above the card
    property real needs: 0
    property alias host: host.picture
    readonly property real maxCardHeight: height - 270
    readonly property bool isLow: card.height < maxCardHeight
    // Minimum height of the card, so that it doesn't shrink while the player taps: its buttons would move away from the
    // finger.
    property real minCardHeight: 0
    default property alias content: card.data

    width: 1080
    height: parent ? parent.height : 1920

    onNeedsChanged: if (!rising.running) minCardHeight = Math.max(minCardHeight, needs)
    onVisibleChanged: {
        minCardHeight = 0;
        if (visible) rising.restart();
    }

    KitBlackWall { id: wall }
    // An opaque background for the texts above the card, because the wall is translucent.
    Rectangle {
        visible: !ladder.isLow
        width: 1080
        height: card.y + 200  // continues behind the card, which slides in from below
        gradient: Gradient {
            GradientStop { position: 0; color: "#251752" }
            GradientStop { position: 1; color: "#3d2b86" }
        }
    }
    Item {
        width: 1080
        height: parent.height
        transform: Translate { id: lift }
        NumberAnimation { id: rising; target: lift; property: "y"; from: 120; to: 0; duration: 220; easing.type: Easing.OutBack; onFinished: ladder.minCardHeight = ladder.needs }

        Picture { id: host; visible: ladder.isLow && card.y > 620; x: 440; y: card.y - 500; width: 540; height: 540 }
        Item { id: header; y: card.y - 240; width: 1080; height: 240 }
        KitPanel {
            id: card

            x: 12
            y: ladder.height - height - 30
            width: 1056
            height: ladder.needs > 0 ? Math.min(ladder.maxCardHeight, Math.max(ladder.needs, ladder.minCardHeight)) : ladder.maxCardHeight

            ButtonArea { anchors.fill: parent }  // taps on the card don't press `wallName`
        }
        KitCloseButton { id: close; x: ladder.closeX; y: ladder.closeY }
    }
}
