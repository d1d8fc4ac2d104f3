// The characters of a fight among players, above it, below all that can be pressed.
import QtQuick
import Larkspire

Item {
    width: 1080
    height: parent ? parent.height : 1920

    Item {
        objectName: "Window_Player_List"
        anchors.horizontalCenter: parent.horizontalCenter
        y: 608
        width: 784
        height: 190

        SlotParent { objectName: "Slot_Content_Player"; width: parent.width; height: implicitHeight; columns: 2; spacing: 8; centred: true }
    }
}
