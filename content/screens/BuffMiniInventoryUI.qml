import QtQuick
import Larkspire

Item {
    width: 1080
    height: parent ? parent.height : 1920

    SlotParent {
        objectName: "Slot_Content_Mini"
        x: 12
        y: 486
        width: 330
        height: implicitHeight
        columns: 3
        spacing: 2
    }
}
