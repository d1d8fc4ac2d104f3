import QtQuick
import Larkspire

Item {
    width: 1080
    height: parent ? parent.height : 1920

    // Grows upwards from the bar with the next goal; two rows end below the icons.
    SlotParent {
        objectName: "Slot_Content_Item_List"
        x: 20
        y: parent.height - 562 - height
        width: 420
        height: implicitHeight
        columns: 2
        spacing: 2
    }
}
