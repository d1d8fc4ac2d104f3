import QtQuick
import Larkspire

Rectangle {
    width: 1080
    height: parent ? parent.height : 1920
    color: "#c41a0c2e"

    Item {
        objectName: "Window_Words"
        y: 640
        width: 1080
        height: 300

        Picture { anchors.centerIn: parent; width: 900; height: 300; stretched: true; picture: "Effect/Glow/White"; color: "#806a3cd0" }
        Label {
            objectName: "Set_Lang_Player_Die_UI_Slot_Desc"
            sample: "Get up and try again!"
            x: 90
            width: 900
            height: parent.height
            align: Qt.AlignCenter
            wrap: true
            size: 62
            color: "#ffe3e8"
            lowerColor: "#ff7a8c"
        }
    }
}
