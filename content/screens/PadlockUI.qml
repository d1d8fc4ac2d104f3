import QtQuick
import Larkspire

// Lies on the button of a feature that hasn't opened yet, which answers the tap itself.
Item {
    anchors.fill: parent

    Picture {
        objectName: "Window_Plate"
        anchors.horizontalCenter: parent.horizontalCenter
        // On the lower edge of the icon, above the name; on the upper edge of a button that has only a name.
        y: parent.width > 2.5 * parent.height ? -26 : parent.height * .4
        width: 116
        height: 34
        picture: "Kit/Pill"

        Picture { x: 6; y: -4; width: 38; height: 38; picture: "Kit/Padlock" }
        Label {
            objectName: "Set_Stage"
            sample: "1-35"
            x: 44
            width: 66
            height: parent.height
            align: Qt.AlignCenter
            shrink: true
            size: 28
            color: "#ffe07a"
        }
    }
}
