import QtQuick
import Larkspire

// A padlock on the button of a locked feature, with the stage that unlocks the feature. Taps still reach the button,
// which explains what is missing.
Item {
    anchors.fill: parent

    Picture {
        objectName: "Window_Plate"
        anchors.horizontalCenter: parent.horizontalCenter
        // At the upper edge of a wide button; otherwise at the lower edge of the button's icon, above the name.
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
