import QtQuick
import Larkspire

Item {
    anchors.fill: parent

    KitScroll {
        width: 996
        height: parent.height

        SlotParent { objectName: "Slot_Content_Inventory"; width: 984; height: implicitHeight; columns: 3; spacing: 16; padding: 6 }
    }
}
