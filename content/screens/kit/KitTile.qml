// An item with its name, larger than a KitSlot: for skills, costumes and the contents of the bag. The icon and the
// texts scale with its height.
import QtQuick
import Larkspire

ButtonArea {
    id: tile

    property alias groundName: ground.objectName
    property alias icon: icon.picture
    property alias iconName: icon.objectName
    property real iconSize: 184
    property alias name: name.text
    property alias nameSample: name.sample
    property alias nameName: name.objectName
    property alias level: level.text
    property alias levelSample: level.sample
    property alias levelName: level.objectName

    property alias wornName: worn.objectName
    property alias newName: dot.objectName
    property alias lockName: veil.objectName

    readonly property real share: height / 290

    width: 306
    height: 290

    Item {
        anchors.fill: parent
        scale: tile.pressed ? .95 : 1

        Picture { id: ground; anchors.fill: parent; picture: "Kit/Tile_4" }
        Picture {
            id: icon
            anchors.horizontalCenter: parent.horizontalCenter
            y: 110 * tile.share - height / 2
            width: tile.iconSize * tile.share
            height: width
        }
        Picture {
            id: veil
            visible: false
            anchors.fill: parent
            anchors.margins: 3
            anchors.bottomMargin: 7
            picture: "Kit/Slot_Veil"

            // An open padlock if the player can already unlock the item.
            Picture {
                anchors.horizontalCenter: parent.horizontalCenter
                y: 108 * tile.share - height / 2
                width: dot.visible ? 64 : 88
                height: width
                picture: dot.visible ? "Kit/Padlock_Open" : "Kit/Padlock"
            }
        }
        // Painted over the veil, so that the level of a locked item stays readable.
        Label {
            id: level
            x: 16
            y: 166 * tile.share
            width: parent.width - 32
            height: 50 * tile.share
            align: Qt.AlignCenter
            shrink: true
            size: 38 * tile.share
            color: "#fff8d0"
            lowerColor: "#ffb01f"
        }
        Label {
            id: name
            x: 14
            y: 212 * tile.share
            width: parent.width - 28
            height: 68 * tile.share
            align: Qt.AlignCenter
            wrap: true
            shrink: true
            size: 35 * tile.share
        }
        Item {
            id: worn
            visible: false
            anchors.fill: parent

            Picture { anchors.fill: parent; anchors.margins: -7; picture: "Kit/Slot_Ring" }
            Picture { x: parent.width - 54; y: -10; width: 66; height: 59; picture: "Kit/Worn" }
        }
        Picture { id: dot; visible: false; x: parent.width - 34; y: worn.visible ? 44 : -10; width: 44; height: 44; picture: "Kit/Badge" }
    }
}
