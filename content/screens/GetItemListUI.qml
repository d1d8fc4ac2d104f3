import QtQuick
import Larkspire

Item {
    width: 1080
    height: parent ? parent.height : 1920

    // Grows upwards from the skill bar.
    SlotParent {
        objectName: "Slot_Content_Item_List"
        x: 20
        y: parent.height - 440 - height
        width: 300
        height: implicitHeight
        columns: 1
        spacing: 2
    }
}
