// The ribbon with the title of a screen or popup. It gets wider with the text, up to `widest`.
import QtQuick
import Larkspire

Picture {
    id: ribbon

    property alias text: label.text
    property alias sample: label.sample
    property alias labelName: label.objectName
    property alias size: label.size
    property real widest: 800

    picture: "Kit/Title"
    width: Math.min(widest, Math.max(320, label.implicitWidth + 130))
    height: 96

    Label {
        id: label
        anchors.horizontalCenter: parent.horizontalCenter
        width: Math.min(implicitWidth, ribbon.widest - 130)
        height: 88
        align: Qt.AlignCenter
        shrink: true
        size: 46
    }
}
