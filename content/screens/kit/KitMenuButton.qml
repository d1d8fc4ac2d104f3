// A button without a frame, as in the menu bar: a picture with its name below.
import QtQuick
import Larkspire

ButtonArea {
    id: button

    property alias icon: icon.picture
    property real iconSize: 84
    property alias text: label.text
    property alias sample: label.sample
    property alias labelName: label.objectName
    property alias size: label.size

    width: 116
    height: 120

    Picture {
        id: icon
        anchors.horizontalCenter: parent.horizontalCenter
        width: button.iconSize
        height: button.iconSize
        scale: button.pressed ? .88 : 1
    }
    Label {
        id: label
        y: button.iconSize - 4
        width: button.width
        height: 34
        align: Qt.AlignCenter
        shrink: true
        size: 25
    }
}
