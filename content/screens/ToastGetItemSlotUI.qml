import QtQuick
import Larkspire

Item {
    width: 300
    height: 68
    onVisibleChanged: if (visible) appearing.restart()

    // Keeps the text readable on any background.
    Rectangle { anchors.fill: parent; anchors.margins: 4; radius: 20; color: "#1d1440"; opacity: .7; scale: glass.scale }
    Picture {
        id: glass

        anchors.fill: parent
        picture: "Kit/Glass"

        NumberAnimation on scale { id: appearing; running: false; from: .6; to: 1; duration: 220; easing.type: Easing.OutBack }

        Picture { objectName: "Set_Icon"; x: 8; y: 4; width: 60; height: 60 }
        Label {
            objectName: "Set_Item_Desc"
            sample: "Sunfang Greatsword +1"
            x: 74
            width: 218
            height: 66
            align: Qt.AlignLeft | Qt.AlignVCenter
            wrap: true
            shrink: true
            size: 28
        }
    }
}
