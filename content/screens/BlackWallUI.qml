import QtQuick
import Larkspire

Item {
    width: 1080
    height: parent ? parent.height : 1920

    KitBlackWall { colour: "#140b26" }
    Label {
        objectName: "Set_Tip"
        sample: "Merge five of the same item to get the next star."
        anchors.horizontalCenter: parent.horizontalCenter
        y: parent.height * .5 - height / 2
        width: 820
        align: Qt.AlignCenter
        wrap: true
        size: 40
        color: "#fff6d8"
    }
}
