// A short notice across the whole width of the screen.
import QtQuick
import Larkspire

Picture {
    property alias text: label.text
    property alias sample: label.sample
    property alias labelName: label.objectName

    picture: "Kit/Toast"
    width: 1080
    height: Math.max(64, label.implicitHeight + 16)

    Label {
        id: label
        anchors.centerIn: parent
        width: 1000
        align: Qt.AlignCenter
        wrap: true
        size: 38
        color: "#fff6b0"
        lowerColor: "#ffb01f"
    }
}
