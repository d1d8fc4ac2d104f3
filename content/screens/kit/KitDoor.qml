// A large button with a picture. Its title and a line of text are on the left, where the picture needs a calm
// background. Children are painted over the picture.
import QtQuick
import Larkspire

ButtonArea {
    id: door

    property alias picture: picture.picture
    property alias pictureName: picture.objectName
    property alias titleSample: title.sample
    property alias titleName: title.objectName
    property alias line: line.text
    property alias lineSample: line.sample
    property alias lineName: line.objectName
    default property alias content: face.data

    width: 976
    height: 229

    Item {
        anchors.fill: parent
        scale: door.pressed ? .97 : 1

        Picture { id: picture; anchors.fill: parent }
        Item { id: face; anchors.fill: parent }
        Label {
            id: title
            x: 38
            y: 14
            width: 520
            height: 72
            align: Qt.AlignLeft | Qt.AlignVCenter
            shrink: true
            size: 54
        }
        Label {
            id: line
            x: 38
            y: 84
            width: 480
            height: 70
            align: Qt.AlignLeft | Qt.AlignTop
            wrap: true
            shrink: true
            size: 30
            color: "#e4dcff"
        }
    }
}
