// A tab with a picture and a short name, so narrow that six fit into a row. The code shows the object named
// `chosenName` on the open tab.
import QtQuick
import Larkspire

ButtonArea {
    property alias icon: icon.picture
    property alias iconName: icon.objectName
    property alias text: label.text
    property alias sample: label.sample
    property alias labelName: label.objectName
    property alias chosenName: chosen.objectName

    width: 166
    height: 116

    Picture { anchors.fill: parent; picture: "Kit/Tab_Off" }
    Picture { id: chosen; visible: false; anchors.fill: parent; picture: "Kit/Tab_On" }
    Picture {
        id: icon
        anchors.horizontalCenter: parent.horizontalCenter
        y: chosen.visible ? 4 : 14
        width: chosen.visible ? 74 : 62
        height: width
        opacity: chosen.visible ? 1 : .8
    }
    Label {
        id: label
        x: 8
        y: 74
        width: parent.width - 16
        height: 38
        align: Qt.AlignCenter
        shrink: true
        size: 27
        color: chosen.visible ? "white" : "#d6ccff"
    }
}
