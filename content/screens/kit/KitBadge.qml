// The red dot that marks something new or ready, with or without a text.
import QtQuick
import Larkspire

Picture {
    property alias text: label.text

    picture: "Kit/Badge"
    width: Math.max(44, label.implicitWidth + 24)
    height: 44

    Label {
        id: label
        anchors.fill: parent
        align: Qt.AlignCenter
        size: 24
        contour: 2
        contourColor: "#a3142c"
    }
}
