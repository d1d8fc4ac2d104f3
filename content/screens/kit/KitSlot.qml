// A thing in its frame: what every grid, reward and recipe is made of. Its inner items take their names from the entry
// it stands in. The code fills the pictures and texts and shows the states, each of which has one sign everywhere:
//   chosen = gold ring      worn = green corner      isNew = red dot      locked = veil and padlock
//   done = veil and tick    full gauge = gold
import QtQuick
import Larkspire

ButtonArea {
    id: slot

    property alias ground: ground.picture
    property alias groundName: ground.objectName
    property alias frameName: frame.objectName   // lies over the thing, where the code sets ground and frame apart
    property alias icon: icon.picture
    property alias iconName: icon.objectName
    property alias stars: stars.picture
    property alias starsName: stars.objectName
    property alias level: level.text
    property alias levelSample: level.sample
    property alias levelName: level.objectName
    property alias amount: amount.text
    property alias amountSample: amount.sample
    property alias amountName: amount.objectName

    property alias chosen: ring.visible
    property alias chosenName: ring.objectName
    property alias worn: corner.visible
    property alias wornName: corner.objectName
    property alias isNew: dot.visible
    property alias newName: dot.objectName
    property alias locked: veil.visible
    property alias lockName: veil.objectName
    property alias doneName: tick.objectName

    // The copies on the way to the next step; a slot without a need for them stays square.
    property bool hasGauge: gauge.fillName !== "" || gauge.labelName !== ""
    property alias gaugeName: gauge.fillName
    property alias countName: gauge.labelName
    property alias count: gauge.text
    property alias countSample: gauge.sample

    width: 184
    height: hasGauge ? width + 36 : width

    // Pictures stand still in a square of 184 and are scaled as a whole: a list makes hundreds of slots, and places that
    // follow the width would triple their cost. Letters keep their size.
    Item {
        id: face

        readonly property real share: slot.width / 184

        width: slot.width
        height: width
        scale: slot.pressed ? .94 : 1

        Item {
            scale: face.share

            Picture { id: ground; width: 184; height: 184; picture: "Slot/Grade_0" }
            Picture { id: icon; x: 18; y: 18; width: 148; height: 148 }
            Picture { id: frame; width: 184; height: 184 }
            Picture { id: stars; x: 18; y: 142; width: 148; height: 35 }
        }
        Label {
            id: amount
            x: 6
            y: slot.width - 48
            width: slot.width - 12
            height: 42
            align: Qt.AlignRight | Qt.AlignVCenter
            shrink: true
            size: 34
        }
        Item {
            scale: face.share

            Picture { id: veil; visible: false; width: 184; height: 184; picture: "Kit/Slot_Locked" }
            Picture { id: tick; visible: false; width: 184; height: 184; picture: "Kit/Slot_Done" }
            Picture { id: ring; visible: false; x: -8; y: -8; width: 200; height: 200; picture: "Kit/Slot_Ring" }
            Picture { id: corner; visible: false; x: 130; y: -6; width: 60; height: 54; picture: "Kit/Worn" }
            Picture { id: dot; visible: false; x: 152; y: corner.visible ? 42 : -12; width: 44; height: 44; picture: "Kit/Badge" }
        }
        Label {
            id: level
            x: 12
            y: 6
            width: slot.width - 24
            shrink: true
            size: 28
        }
    }
    KitGauge {
        id: gauge
        visible: slot.hasGauge
        x: 2
        y: slot.width + 3
        width: slot.width - 4
        height: 32
        size: 25
        goldWhenFull: true
    }
}
