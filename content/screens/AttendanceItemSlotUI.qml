// A day of a calendar with its gift. In calendars of seven days the entries are large, and the seventh fills a row. In
// longer calendars they are small.
import QtQuick
import Larkspire

Item {
    id: day

    readonly property int days: parent ? parent.children.length : 1
    readonly property bool isSmall: days > 7
    readonly property bool isLast: days === 7 && parent.children[6] === day

    width: isSmall ? 185 : isLast ? 968 : 314
    height: isSmall ? 246 : isLast ? 326 : 340
    z: today.visible ? 1 : 0

    Picture { visible: today.visible; anchors.centerIn: parent; width: day.height * 1.8; height: width; picture: "Effect/Glow/Gold" }
    Picture { objectName: "Set_Item_Background"; anchors.fill: parent; picture: "Kit/Tile_3" }
    Picture { visible: done.visible; anchors.fill: parent; picture: "Kit/Card_Off" }
    Picture {
        id: today

        objectName: "Set_Today"
        visible: false
        anchors.fill: parent
        anchors.margins: -6
        picture: "Kit/Button_Yellow"
    }
    Picture {
        visible: today.visible || (day.isLast && !done.visible)
        anchors.centerIn: gift
        width: gift.width * 1.3
        height: width
        opacity: .7
        picture: "Effect/Rays/White"
    }
    Picture {
        id: gift

        objectName: "Set_Reward_Icon"
        x: day.isLast ? 120 : (day.width - width) / 2
        y: day.isSmall ? 56 : day.isLast ? 34 : 72
        width: day.isSmall ? 122 : day.isLast ? 240 : 180
        height: width
        opacity: done.visible ? .45 : 1
        picture: "Items/Item_Diamond"

        SequentialAnimation on scale {
            running: today.visible
            loops: Animation.Infinite
            onStopped: gift.scale = 1
            NumberAnimation { from: 1; to: 1.1; duration: 420; easing.type: Easing.OutQuad }
            NumberAnimation { from: 1.1; to: 1; duration: 700; easing.type: Easing.InOutSine }
        }
    }
    Label {
        objectName: "Set_Day"
        sample: "Day 1"
        x: day.isLast ? 470 : 10
        y: day.isSmall ? 10 : day.isLast ? 50 : 14
        width: day.isLast ? 470 : day.width - 20
        height: day.isSmall ? 44 : day.isLast ? 80 : 56
        align: Qt.AlignCenter
        shrink: true
        size: day.isSmall ? 30 : day.isLast ? 60 : 40
        color: day.isLast ? "#ffe07a" : "white"
    }
    Label {
        objectName: "Set_Item_Count"
        sample: "1,000"
        x: day.isLast ? 470 : 10
        y: day.isSmall ? 182 : day.isLast ? 136 : 262
        width: day.isLast ? 470 : day.width - 20
        height: day.isSmall ? 52 : day.isLast ? 140 : 62
        align: Qt.AlignCenter
        shrink: true
        size: day.isSmall ? 38 : day.isLast ? 110 : 50
        opacity: done.visible ? .6 : 1
        color: "#fff8d0"
        lowerColor: "#ffb01f"
    }
    Picture {
        id: done

        objectName: "Set_Claim_Done"
        visible: false
        anchors.centerIn: gift
        width: gift.width * .96
        height: width
        picture: "Menu/Check"
    }
}
