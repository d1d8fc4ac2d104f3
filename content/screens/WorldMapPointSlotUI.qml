import QtQuick
import Larkspire

Item {
    id: point

    ButtonArea {
        id: go

        objectName: "Button_Go"
        x: -80
        y: -104
        width: 160
        height: 160

        Picture {
            anchors.horizontalCenter: parent.horizontalCenter
            y: 96
            width: 130
            height: 36
            stretched: true
            picture: "Effect/Shadow"
        }
        Picture {
            objectName: "Set_Icon"
            x: 16
            y: 0
            width: 128
            height: 128
            scale: go.pressed ? .9 : 1
            picture: "World/Town"
        }
    }
    Label {
        objectName: "Set_Name"
        sample: "Town"
        plain: true
        x: -94
        y: 20
        width: 188  // so narrow that names near the edges of the map stay on the screen
        height: 84
        align: Qt.AlignHCenter | Qt.AlignTop
        wrap: true
        shrink: true
        size: 31
    }
}
