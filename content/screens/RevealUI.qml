import QtQuick
import Larkspire
import "kit/KitTones.js" as KitTones

// A draw: out of the vessel into the places below it. What is great comes to the front first.
Item {
    id: screen

    readonly property string tone: KitTones.glows[parseInt(greatGround.picture.slice(-1)) || 0]
    // Between the purse of the menus and the end of the draw.
    readonly property real roomTop: 100
    readonly property real roomEnd: height - 400
    readonly property real vesselEnd: pool.y + pool.height + 20
    // The vessel steps back once all have landed, and they come forward.
    property real near: over.visible ? 1 : 0

    anchors.fill: parent
    Behavior on near { NumberAnimation { duration: 280; easing.type: Easing.OutCubic } }
    Item { id: over; objectName: "Get_Over"; visible: false }

    component Turning: Picture {
        id: rays

        property real seconds: 50

        width: 2300
        height: 2300
        RotationAnimation on rotation { from: 0; to: 360; duration: rays.seconds * 1000; loops: Animation.Infinite; running: rays.visible }
    }

    ButtonArea { anchors.fill: parent }  // taps don't reach the menu behind
    Rectangle {
        anchors.fill: parent
        gradient: Gradient {
            GradientStop { position: 0; color: "#1a0f3a" }
            GradientStop { position: .38; color: "#4a2a9a" }
            GradientStop { position: 1; color: "#150b30" }
        }
    }
    Item {
        x: 540
        y: 330 + (cards.count ? cards.y + cards.height / 2 - 330 : 0) * screen.near

        Turning { x: -1150; y: -1150; opacity: .6; picture: "Effect/Rays/White" }
        Picture { x: -750; y: -750; width: 1500; height: 1500; picture: "Effect/Glow/Violet" }
    }
    Picture {
        id: pool

        objectName: "Set_Pool_Icon"
        x: 540 - width / 2
        y: screen.roomTop
        width: 400
        height: width
        scale: 1 - .5 * screen.near
        opacity: 1 - screen.near
        picture: "Gacha/Item_Gacha_Weapon"

        // Shakes at the start of a draw and before what is great.
        SequentialAnimation {
            id: trembling
            loops: 4
            NumberAnimation { target: pool; property: "rotation"; to: 6; duration: 40 }
            NumberAnimation { target: pool; property: "rotation"; to: -6; duration: 60 }
            onStopped: pool.rotation = 0
        }
    }
    SlotParent {
        id: places

        readonly property int count: visibleChildren.length
        readonly property real slotSize: (width - (columns - 1) * spacing) / columns
        readonly property real spare: Math.max(0, screen.height - 960 - implicitHeight)
        readonly property real nearY: 530 + spare * .75  // the fewer they are, the larger the best stands above them

        objectName: "Slot_Content_Item"
        x: 40
        y: nearY - spare * .45 * (1 - screen.near)
        width: 1000
        height: implicitHeight
        columns: count > 20 ? 6 : 5
        spacing: 10
        centred: true
    }
    // The best of many stands where the vessel was.
    SlotParent {
        readonly property real cardWidth: 640
        readonly property real cardHeight: Math.min(860, places.nearY - screen.roomTop - 20)

        objectName: "Slot_Content_Best"
        x: 220
        y: places.nearY - 20 - cardHeight
        width: cardWidth
        height: cardHeight
    }
    SlotParent {
        id: cards

        readonly property int count: visibleChildren.length
        readonly property int lines: Math.ceil(count / columns)
        readonly property real room: screen.roomEnd - screen.roomTop
        readonly property real cardWidth: count > 4 ? 322 : count > 1 ? 480 : 700
        readonly property real cardHeight: Math.min(count > 4 ? 500 : count > 1 ? 690 : 860, (room - (lines - 1) * spacing) / lines)
        readonly property real farSize: Math.min(1, (screen.roomEnd - screen.vesselEnd) / Math.max(1, implicitHeight))

        objectName: "Slot_Content_Card"
        x: 40
        y: (screen.roomEnd + screen.vesselEnd + (screen.roomTop - screen.vesselEnd) * screen.near - implicitHeight) / 2
        width: 1000
        height: implicitHeight
        scale: farSize + (1 - farSize) * screen.near
        columns: count > 4 ? 3 : count > 1 ? 2 : 1
        spacing: 16
        centred: true
    }

    // The light knows before the player does.
    Item {
        id: omen

        objectName: "Get_Omen"
        visible: false
        width: 1080
        height: screen.height
        onVisibleChanged: if (visible) { trembling.restart(); gathering.restart(); }

        Rectangle { anchors.fill: parent; color: "#a81a0f3a" }
        Item {
            id: light

            x: 540
            y: 290

            Picture { x: -850; y: -850; width: 1700; height: 1700; picture: "Effect/Glow/" + screen.tone }
            Picture { x: -850; y: -850; width: 1700; height: 1700; picture: "Effect/Glow/" + screen.tone }
            ParallelAnimation {
                id: gathering
                NumberAnimation { target: light; property: "scale"; from: .2; to: 1; duration: 420; easing.type: Easing.InQuad }
                NumberAnimation { target: light; property: "opacity"; from: .3; to: 1; duration: 420 }
            }
        }
        // Read while the light gathers, so that all of it is there when it breaks.
        Repeater {
            model: [greatGround.picture, greatIcon.picture, greatStars.picture, great.rays, ring.picture]
            Picture { x: 540; y: 290; width: 1; height: 1; picture: modelData }
        }
        Picture { x: pool.x; y: pool.y; width: pool.width; height: width; rotation: pool.rotation; picture: pool.picture }
    }
    Item {
        id: great

        objectName: "Get_Great"
        readonly property string rays: "Effect/Rays/" + (screen.tone === "Gold" || screen.tone === "Red" ? "Gold" : "White")

        visible: false
        x: 260
        y: 520
        width: 560
        height: 560
        transformOrigin: Item.TopLeft
        onVisibleChanged: if (visible) breaking.restart()

        Turning { anchors.centerIn: parent; seconds: 14; opacity: .8; picture: great.rays }
        Picture { anchors.centerIn: parent; width: 1700; height: 1700; picture: "Effect/Glow/" + screen.tone }
        Picture { id: ring; anchors.centerIn: parent; width: 1060; height: 1060; picture: "Effect/Ring/White" }
        Repeater {
            model: 14
            Picture {
                readonly property real turn: index * 2.4

                x: 280 + Math.cos(turn) * (370 + index % 4 * 46) - width / 2
                y: 280 + Math.sin(turn) * (380 + index % 4 * 60) - height / 2
                width: 46 + index % 3 * 34
                height: width
                picture: "Effect/Spark/" + (index % 3 ? screen.tone : "White")
            }
        }
        Item {
            id: front

            anchors.fill: parent

            Picture { id: greatGround; objectName: "Set_Great_Ground"; anchors.fill: parent; picture: "Slot/Grade_4" }
            Picture { id: greatIcon; objectName: "Set_Great_Icon"; anchors.fill: parent; anchors.margins: 56; picture: "Items/Item_Weapon_20" }
            Picture { id: greatStars; objectName: "Set_Great_Star_Grade"; x: 70; y: 428; width: 420; height: 112; picture: "Slot/Stars_4" }
            Label {
                objectName: "Set_Great_Name"
                sample: "Dawnbreaker"
                x: -240
                y: 590
                width: 1040
                height: 110
                align: Qt.AlignCenter
                shrink: true
                size: 76
                color: "#fffbe0"
                lowerColor: "#ffc23a"
            }
        }
        ParallelAnimation {
            id: breaking
            NumberAnimation { target: front; property: "scale"; from: .2; to: 1; duration: 260; easing.type: Easing.OutBack }
            NumberAnimation { target: ring; property: "scale"; from: .1; to: 1.5; duration: 700; easing.type: Easing.OutCubic }
            NumberAnimation { target: ring; property: "opacity"; from: 1; to: 0; duration: 700 }
        }
    }
    onVisibleChanged: if (visible) trembling.restart()
}
