// A tab on the upper edge of a panel. The code shows the object named `chosenName` on the open tab.
import QtQuick
import Larkspire

ButtonArea {
    property alias text: label.text
    property alias sample: label.sample
    property alias labelName: label.objectName
    property alias size: label.size
    property alias chosenName: chosen.objectName
    property alias chosen: chosen.visible

    width: 247
    height: 92

    Picture {
        anchors.fill: parent
        picture: "Kit/Tab_Off"
    }
    Picture {
        id: chosen
        anchors.fill: parent
        visible: false
        picture: "Kit/Tab_On"
    }
    Label {
        id: label
        x: 16
        width: parent.width - 32
        height: parent.height
        anchors.verticalCenterOffset: 2
        y: chosen.visible ? 0 : 5
        align: Qt.AlignCenter
        shrink: true
        size: 38
        color: chosen.visible ? "white" : "#d6ccff"
    }
}
