// Offers that run out, on the left beside the fight.
import QtQuick
import Larkspire

Item {
    width: 1080
    height: parent ? parent.height : 1920

    component Offer: ButtonArea {
        id: offer

        property string subject

        objectName: "Button_" + subject
        width: 150
        height: 158

        KitGlass {
            anchors.fill: parent
            scale: offer.pressed ? .94 : 1

            Picture { objectName: "Set_" + offer.subject + "_Icon"; x: 33; y: 8; width: 84; height: 84; picture: "Shop/Package_5" }
            Label { objectName: "Set_" + offer.subject + "_Name"; sample: "New verse"; x: 8; y: 88; width: 134; height: 32; align: Qt.AlignCenter; shrink: true; size: 25 }
            Label { objectName: "Set_" + offer.subject + "_Timer"; sample: "23:15"; x: 8; y: 118; width: 134; height: 32; align: Qt.AlignCenter; shrink: true; size: 27; color: "#ffe9a0" }
        }
    }

    SlotParent {
        x: 14
        y: 640
        width: 150
        height: implicitHeight
        columns: 1
        spacing: 10

        Offer { subject: "Stage" }
        Offer { subject: "Level" }
        Offer { subject: "Class" }
    }
}
