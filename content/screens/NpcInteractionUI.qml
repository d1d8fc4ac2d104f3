// The services a townsperson offers, in the place of the skill bar.
import QtQuick
import Larkspire

Item {
    width: 1080
    height: parent ? parent.height : 1920

    SlotParent {
        objectName: "Slot_Content_Command"
        x: 60
        y: parent.height - 400
        width: 960
        height: 120
        columns: 3
        spacing: 20
        centred: true
    }
}
