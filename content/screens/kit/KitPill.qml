// An icon and an amount on a dark pill, usually the player's balance of a currency.
import QtQuick
import Larkspire

Picture {
    property alias icon: icon.picture
    property alias iconName: icon.objectName
    property alias text: label.text
    property alias sample: label.sample
    property alias labelName: label.objectName

    picture: "Kit/Pill"
    width: 236
    height: 56

    Picture {
        id: icon
        x: -20
        anchors.verticalCenter: parent.verticalCenter
        width: 72
        height: 72
    }
    Label {
        id: label
        x: 54
        width: parent.width - 72
        height: parent.height
        align: Qt.AlignCenter
        shrink: true
        size: 34
    }
}
