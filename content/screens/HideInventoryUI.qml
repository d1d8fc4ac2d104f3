import QtQuick
import Larkspire

Item {
    width: 1080
    height: parent ? parent.height : 1920

    ButtonArea {
        objectName: "Button_Panel"
        anchors.fill: parent

        Picture { anchors.fill: parent; picture: "Kit/Slot_Veil" }
        Picture { anchors.centerIn: parent; width: 150; height: 150; picture: "Kit/Padlock" }
    }
}
