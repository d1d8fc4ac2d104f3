// An item in a frame, for lists, rewards and recipes. The entry that contains the slot sets the object names of the
// slot's parts. The code fills in pictures and texts and shows the states, which look the same everywhere:
//   chosenName = gold ring      wornName (equipped) = green corner      newName = red dot
//   lockName = veil and padlock      doneName = veil and tick      full gauge = gold
import QtQuick
import Larkspire

ButtonArea {
    id: slot

    property alias ground: ground.picture
    property alias groundName: ground.objectName
    property alias frameName: frame.objectName   // painted over the icon, if ground and frame are separate pictures
    property alias icon: icon.picture
    property alias iconName: icon.objectName
    property alias starsName: stars.objectName
    property alias level: level.text
    property alias levelSample: level.sample
    property alias levelName: level.objectName
    property alias amount: amount.text
    property alias amountSample: amount.sample
    property alias amountName: amount.objectName

    property alias chosenName: ring.objectName
    property alias wornName: corner.objectName
    property alias newName: dot.objectName
    property alias lockName: veil.objectName
    property alias doneName: tick.objectName

    // The gauge below the item shows, for example, the copies collected for the next level. Without it, the slot is
    // square.
    property bool hasGauge: gauge.fillName !== "" || gauge.labelName !== ""
    property alias gaugeName: gauge.fillName
    property alias countName: gauge.labelName
    property alias count: gauge.text
    property alias countSample: gauge.sample

    width: 184
    height: hasGauge ? width + 36 : width

    // The pictures have fixed places in a square of 184 pixels, which is scaled as a whole: lists create hundreds of
    // slots, and pictures bound to the width would be much more expensive. Only the texts and the gauge are bound to
    // the width.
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
