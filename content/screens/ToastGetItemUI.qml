import QtQuick
import Larkspire

Item {
    width: 1080
    height: parent ? parent.height : 1920

    SlotParent {
        objectName: "Slot_Content_List"
        x: 338  // between the blessings on the left and the icons on the right
        y: 490  // below the HP bar of bosses
        width: 608
        height: implicitHeight
        spacing: 8
        centred: true
    }
    Picture { objectName: "Set_Next_Icon"; width: 1; height: 1 }
}
