import QtQuick
import Larkspire

// The items of a summon, in slots or, if there are only a few, on large cards.
Item {
    id: screen

    // The area for the items, above the buttons of the screen.
    readonly property real roomTop: 100
    readonly property real room: height - 400 - roomTop

    anchors.fill: parent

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
        y: screen.roomTop + screen.room / 2

        Picture {
            id: rays

            x: -1150
            y: -1150
            width: 2300
            height: 2300
            opacity: .6
            picture: "Effect/Rays/White"
            RotationAnimation on rotation { from: 0; to: 360; duration: 50000; loops: Animation.Infinite; running: rays.visible }
        }
        Picture { x: -750; y: -750; width: 1500; height: 1500; picture: "Effect/Glow/Violet" }
    }
    SlotParent {
        readonly property int count: visibleChildren.length
        readonly property real slotSize: (width - (columns - 1) * spacing) / columns

        objectName: "Slot_Content_Item"
        x: 40
        y: screen.roomTop + (screen.room - implicitHeight) / 2
        width: 1000
        height: implicitHeight
        // At least 5 columns, so that the icons aren't enlarged. For many items there are more columns, so that all
        // rows fit.
        columns: Math.max(5, Math.ceil(Math.sqrt((count + 4) * 1000 / screen.room)))
        spacing: 10
        centred: true
    }
    SlotParent {
        readonly property int count: visibleChildren.length
        readonly property int lines: Math.ceil(count / columns)
        readonly property real cardWidth: count > 9 ? 238 : count > 4 ? 322 : count > 1 ? 480 : 700
        readonly property real cardHeight: Math.min(count > 9 ? 370 : count > 4 ? 500 : count > 1 ? 690 : 860, (screen.room - (lines - 1) * spacing) / lines)

        objectName: "Slot_Content_Card"
        x: 40
        y: screen.roomTop + (screen.room - implicitHeight) / 2
        width: 1000
        height: implicitHeight
        columns: count > 9 ? 4 : count > 4 ? 3 : count > 1 ? 2 : 1
        spacing: 16
        centred: true
    }
}
