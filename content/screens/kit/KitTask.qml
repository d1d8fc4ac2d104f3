// A goal with its reward. While the reward can be claimed, the row is gold and shows a button to the right of the
// gauge. While the item `takenName` is visible, the row is grey. Some goals repeat with a higher target. The text named
// `levelName` shows their level.
import QtQuick
import Larkspire

Item {
    id: task

    property alias groundName: reward.groundName
    property alias iconName: reward.iconName
    property alias amount: reward.amount
    property alias amountSample: reward.amountSample
    property alias amountName: reward.amountName
    property alias name: name.text
    property alias nameSample: name.sample
    property alias nameName: name.objectName
    property alias gaugeName: gauge.fillName
    property alias countSample: gauge.sample
    property alias countName: gauge.labelName
    property alias buttonName: button.objectName
    property alias button: button
    property alias takenName: taken.objectName
    property alias levelName: level.objectName
    readonly property bool isReady: button.visible && button.interactable && !taken.visible
    property bool hasButton: isReady
    readonly property real room: hasButton ? 500 : 780

    width: 984
    height: 168

    KitCard { anchors.fill: parent; chosen: task.isReady; off: taken.visible }
    KitSlot { id: reward; visible: groundName !== ""; x: 14; y: 14; width: 140 }
    KitText {
        id: name
        x: 176
        y: 22
        width: task.room - (level.text === "" ? 0 : 130)
        height: 56
        align: Qt.AlignLeft | Qt.AlignVCenter
        shrink: true
        size: 38
        color: taken.visible ? "#4a3566" : "#2a173d"
    }
    KitText {
        id: level
        x: 56 + task.room
        y: 22
        width: 120
        height: 56
        align: Qt.AlignRight | Qt.AlignVCenter
        shrink: true
        size: 32
        color: "#7a4fd6"
    }
    KitGauge { id: gauge; x: 174; y: 92; width: task.room; height: 48; size: 34; goldWhenFull: task.hasButton || taken.visible }
    Item {
        opacity: task.isReady ? 1 : 0
        x: 700
        y: 20
        width: 262
        height: 128

        KitButton { id: button; anchors.fill: parent; size: 46 }
    }
    Picture { id: taken; visible: false; z: 1; x: 14; y: 14; width: 140; height: 140; picture: "Kit/Slot_Done" }
}
