// The player characters in the current fight, such as the hero and a helper. Their list is below the HP bar of bosses
// and beside the blessings.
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
