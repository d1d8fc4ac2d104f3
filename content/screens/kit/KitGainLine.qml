// What a step brings: the name, the value now, and in green the value after it. Without a next value the arrow is gone.
import QtQuick
import Larkspire

Item {
    id: line

    property alias icon: icon.picture
    property alias iconName: icon.objectName
    property alias name: name.text
    property alias nameSample: name.sample
    property alias nameName: name.objectName
    property alias now: now.text
    property alias nowSample: now.sample
    property alias nowName: now.objectName
    property alias next: next.text
    property alias nextSample: next.sample
    property alias nextName: next.objectName
    readonly property real room: icon.picture !== "" || icon.objectName !== "" ? 72 : 0

    width: 900
    height: 72

    Picture { id: icon; anchors.verticalCenter: parent.verticalCenter; width: 60; height: 60 }
    KitText {
        id: name
        x: line.room
        width: line.width * .42 - x
        height: line.height
        align: Qt.AlignLeft | Qt.AlignVCenter
        shrink: true
    }
    KitText {
        id: now
        x: line.width * .42
        width: line.width * .25
        height: line.height
        align: Qt.AlignRight | Qt.AlignVCenter
        shrink: true
        size: 38
        color: "#2a173d"
    }
    Picture {
        visible: next.implicitWidth > 1
        x: line.width * .69
        anchors.verticalCenter: parent.verticalCenter
        width: 40
        height: 40
        rotation: 90
        picture: "Menu/Up"
    }
    KitText {
        id: next
        x: line.width * .75
        width: line.width * .25
        height: line.height
        align: Qt.AlignLeft | Qt.AlignVCenter
        shrink: true
        size: 38
        color: "#2f9a34"
    }
}
