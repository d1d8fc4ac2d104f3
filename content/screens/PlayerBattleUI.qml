// The characters of a fight among players, in the sky: below the life of bosses, beside the blessings.
import QtQuick
import Larkspire

Item {
    width: 1080
    height: parent ? parent.height : 1920

    Item {
        objectName: "Window_Player_List"
        x: 350
        y: 452
        width: 784
        height: 190
        scale: .75
        transformOrigin: Item.TopLeft

        SlotParent { objectName: "Slot_Content_Player"; width: parent.width; height: implicitHeight; columns: 2; spacing: 8; centred: true }
    }
}
