// A short text on a coloured plate, such as the name of a grade.
import Larkspire

Picture {
    property alias text: label.text
    property alias sample: label.sample
    property alias labelName: label.objectName
    property alias size: label.size
    property real widest: 320

    picture: "Kit/Plaque_5"
    width: Math.min(widest, label.implicitWidth + 44)
    height: 48

    Label {
        id: label
        x: 16
        width: parent.width - 32
        height: parent.height
        align: Qt.AlignCenter
        shrink: true
        size: 28
    }
}
