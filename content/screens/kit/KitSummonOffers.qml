// Four summon buttons: one for watching an advertisement and three for paid summons of different sizes. The object
// names of the paid buttons begin with `prefix`.
import QtQuick
import Larkspire

Grid {
    id: draws

    property string adName
    property string prefix
    property string currency: "Items/Item_Diamond"
    property real buttonWidth: 232
    property real buttonHeight: 136

    component Draw: KitButton {
        property string type

        objectName: draws.prefix + type
        width: draws.buttonWidth
        height: draws.buttonHeight
        colour: "Purple"
        size: Math.min(36, .34 * height)
        noteSize: size
        labelName: "Set_Gacha_Count_" + type
        noteName: "Set_Gacha_Need_Item_Count_" + type
        noteIconName: "Set_Gacha_Need_Item_Icon_" + type
        noteIcon: draws.currency
    }

    columns: 4
    spacing: 10

    KitButton {
        id: ad

        objectName: draws.adName
        width: draws.buttonWidth
        height: draws.buttonHeight
        colour: "Blue"
        size: Math.min(36, .34 * height)
        labelName: "Set_Gacha_Count_Ad"
        sample: "Ad: ×10"
        noteSize: size
        noteName: "Set_Ad_Daily_Count"
        noteSample: "0/2"
        noteIcon: "Menu/Ad"
        hasFace: !wait.visible

        Item {
            id: wait

            readonly property real half: .58 * (height - 14)  // y of the ad count, below the timer

            objectName: "Get_Ad_Gacha_Wait"
            visible: false
            anchors.fill: parent

            Picture { anchors.fill: parent; anchors.margins: 4; anchors.bottomMargin: 12; picture: "Kit/Slot_Veil" }
            Label { objectName: "Set_Ad_Timer"; sample: "24:10"; y: 6; width: parent.width; height: wait.half; align: Qt.AlignCenter; size: ad.size * 1.1 }
            Row {
                anchors.horizontalCenter: parent.horizontalCenter
                y: wait.half
                spacing: 2

                Picture { anchors.verticalCenter: parent.verticalCenter; width: ad.size * 1.35; height: width; picture: ad.noteIcon }
                Label { text: ad.note; size: ad.size; color: "#fff6c8" }
            }
        }
    }
    Draw { type: "Type_1"; sample: "Summon ×10"; noteSample: "500" }
    Draw { type: "Type_2"; sample: "Summon ×30"; noteSample: "1500" }
    Draw { type: "Type_3"; sample: "Summon ×100"; noteSample: "5000" }
}
