// An item in a grid: frame of its grade, picture, stars, level, how many the player has, and its marks. Every part
// that the code sets gets an object name through the property of the same name with "Name".
import QtQuick
import Larkspire

ButtonArea {
    id: slot

    property int grade: 0
    property int stars: 0
    property alias icon: icon.picture
    property alias frameName: frame.objectName
    property alias iconName: icon.objectName
    property alias starsName: stars.objectName
    property alias levelName: level.objectName
    property alias levelSample: level.sample
    property alias gaugeName: gauge.objectName
    property alias gaugeFillName: gauge.fillName
    property alias countName: gauge.labelName
    property alias countSample: gauge.sample
    property alias equippedName: equipped.objectName
    property alias equipped: equipped.visible
    property alias chosenName: ring.objectName
    property alias chosen: ring.visible
    property alias lockedName: veil.objectName
    property alias locked: veil.visible
    property alias dotName: dot.objectName
    property alias dot: dot.visible
    property alias hasGauge: gauge.visible

    width: 188
    height: hasGauge ? 214 : 184

    Item {
        id: face
        x: 2
        width: 184
        height: 184
        scale: slot.pressed ? .95 : 1

        Picture { id: frame; anchors.fill: parent; picture: "Slot/Grade_" + slot.grade }
        Picture { id: icon; anchors.fill: parent; anchors.margins: 14 }
        Picture {
            id: stars
            anchors.fill: parent
            picture: slot.stars > 0 ? "Slot/Stars_" + slot.stars : ""
        }
        Label { id: level; x: 14; y: 8; size: 27 }
        Picture {
            id: equipped
            visible: false
            x: 124
            y: 10
            width: 50
            height: 50
            picture: "Kit/Check"
        }
        Picture {
            id: veil
            visible: false
            anchors.fill: parent
            anchors.margins: 6
            picture: "Kit/Slot_Veil"

            Picture { anchors.centerIn: parent; width: 76; height: 76; picture: "Kit/Padlock" }
        }
        Picture { id: ring; visible: false; anchors.fill: parent; anchors.margins: -7; picture: "Kit/Slot_Ring" }
    }
    KitGauge { id: gauge; x: 12; y: 182; width: 164; height: 32; size: 23 }
    KitBadge { id: dot; visible: false; x: 152; y: -8; width: 40; height: 40 }
}
