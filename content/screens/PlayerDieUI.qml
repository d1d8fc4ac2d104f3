import QtQuick
import Larkspire

Rectangle {
    width: 1080
    height: parent ? parent.height : 1920
    color: "#c41a0c2e"

    // Hidden while a menu is open, because the menu would cover half of the face.
    Picture { objectName: "Window_Face"; x: 385; y: 400; width: 310; height: 310; picture: "Speaker/Serafin_Weeping" }
    Item {
        objectName: "Window_Words"
        y: 640
        width: 1080
        height: 300

        Picture { anchors.centerIn: parent; width: 900; height: 300; stretched: true; picture: "Effect/Glow/White"; color: "#806a3cd0" }
        Label {
            objectName: "Set_Lang_Player_Die_UI_Slot_Desc"
            sample: "Get up and try again!"
            x: 40
            width: 1000
            height: parent.height
            align: Qt.AlignCenter
            wrap: true
            size: 62
            color: "#ffe3e8"
            lowerColor: "#ff7a8c"
        }
    }
}
