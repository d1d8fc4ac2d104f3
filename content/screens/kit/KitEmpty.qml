// Somebody of the road says what will gather in a list that holds nothing yet.
import QtQuick
import Larkspire

Item {
    property alias picture: face.picture
    property alias labelName: label.objectName
    property alias sample: label.sample

    Picture {
        id: face
        anchors.horizontalCenter: parent.horizontalCenter
        y: parent.height / 2 + 60 - height
        width: Math.min(480, parent.height / 2 + 20)  // clear of what stands above
        height: width
    }
    KitText {
        id: label
        x: 80
        y: parent.height / 2 + 90
        width: parent.width - 160
        height: 180
        align: Qt.AlignHCenter | Qt.AlignTop
        wrap: true
        shrink: true
        size: 40
    }
}
