// Limited-time offers, in a row above the bar with the guide's goal.
import QtQuick
import Larkspire

Item {
    width: 1080
    height: parent ? parent.height : 1920

    component Offer: ButtonArea {
        id: offer

        property string subject

        objectName: "Button_" + subject
        width: 196
        height: 88

        KitGlass {
            anchors.fill: parent
            scale: offer.pressed ? .94 : 1

            Picture { objectName: "Set_" + offer.subject + "_Icon"; x: 6; y: 7; width: 74; height: 74; picture: "Shop/Package_5" }
            Label { objectName: "Set_" + offer.subject + "_Name"; sample: "New verse"; x: 80; y: 6; width: 110; height: 38; align: Qt.AlignCenter; shrink: true; size: 27 }
            Label { objectName: "Set_" + offer.subject + "_Timer"; sample: "23:15"; x: 80; y: 42; width: 110; height: 40; align: Qt.AlignCenter; shrink: true; size: 32; color: "#ffe9a0" }
        }
    }

    Row {
        x: 940 - width
        y: parent.height - 656
        spacing: 8

        Offer { subject: "Stage" }
        Offer { subject: "Level" }
        Offer { subject: "Class" }
    }
}
