// What a pool of a summon offers: a draw for an advertisement, and three sizes of paid ones. `prefix` begins the names
// of the paid buttons.
import QtQuick
import Larkspire

Item {
    id: draws

    property string adName
    property string prefix
    property string currency: "Items/Item_Diamond"

    component Draw: KitButton {
        property string type

        objectName: draws.prefix + type
        width: 244
        height: 136
        colour: "Purple"
        size: 36
        noteSize: 36
        labelName: "Set_Gacha_Count_" + type
        noteName: "Set_Gacha_Need_Item_Count_" + type
        noteIconName: "Set_Gacha_Need_Item_Icon_" + type
        noteIcon: draws.currency
    }

    width: 960
    height: 136

    KitButton {
        objectName: draws.adName
        width: 186
        height: 136
        colour: "Blue"
        size: 32
        labelName: "Set_Gacha_Count_Ad"
        sample: "Ad: ×5"
        noteSize: 32
        noteName: "Set_Ad_Daily_Count"
        noteSample: "0/2"
        noteIcon: "Menu/Ad"
        hasFace: !wait.visible

        Item {
            id: wait

            objectName: "Get_Ad_Gacha_Wait"
            visible: false
            anchors.fill: parent

            Picture { anchors.fill: parent; anchors.margins: 4; anchors.bottomMargin: 12; picture: "Kit/Slot_Veil" }
            Picture { anchors.horizontalCenter: parent.horizontalCenter; y: 14; width: 48; height: 48; picture: "Menu/Ad" }
            Label { objectName: "Set_Ad_Timer"; sample: "24:10"; y: 60; width: parent.width; height: 56; align: Qt.AlignCenter; size: 42 }
        }
    }
    Draw { x: 198; type: "Type_1"; sample: "Summon ×10"; noteSample: "500" }
    Draw { x: 454; type: "Type_2"; sample: "Summon ×30"; noteSample: "1500" }
    Draw { x: 710; width: 250; type: "Type_3"; sample: "Summon ×100"; noteSample: "5000" }
}
