import QtQuick
import Larkspire

Item {
    width: 1080
    height: parent ? parent.height : 1920

    SlotParent {
        objectName: "Slot_Content_List"
        x: 1080 - width
        y: 450  // below the life of bosses, above the faces
        width: 560
        height: implicitHeight
        columns: 1
        spacing: 8
    }
}
