import QtQuick
import Larkspire

// Lies on the button of a feature that hasn't opened yet.
Item {
    anchors.fill: parent

    ButtonArea { id: lock; objectName: "Button_Lock"; anchors.fill: parent }
    Picture {
        anchors.horizontalCenter: parent.horizontalCenter
        y: 4
        width: 52
        height: 52
        scale: lock.pressed ? .88 : 1
        picture: "Kit/Padlock"
    }
    Label {
        objectName: "Set_Stage"
        sample: "1-35"
        y: 46
        width: parent.width
        height: 32
        align: Qt.AlignCenter
        size: 28
        color: "#ffe07a"
    }
}
