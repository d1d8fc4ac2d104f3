import QtQuick
import Larkspire

// A pool in its hall, and below it what one can draw.
Item {
    id: card

    width: 960
    height: 366

    component Draw: KitButton {
        property string type

        objectName: "Gacha_Button_" + type
        width: 244
        height: 136
        colour: "Purple"
        size: 36
        noteSize: 36
        labelName: "Set_Gacha_Count_" + type
        noteName: "Set_Gacha_Need_Item_Count_" + type
        noteIconName: "Set_Gacha_Need_Item_Icon_" + type
        noteIcon: "Items/Item_Diamond"
        poorName: "Get_Poor_" + type
    }

    Picture { objectName: "Set_Hall"; width: 960; height: 225; picture: "Gacha/Item_Gacha_Weapon_Hall" }
    Item {
        x: 672
        y: 4
        width: 220
        height: 220

        Picture { id: orb; objectName: "Set_Item_Icon"; anchors.fill: parent; picture: "Gacha/Item_Gacha_Weapon" }
    }
    Label {
        objectName: "Set_Slot_Title"
        sample: "Weapons"
        x: 38
        y: 22
        width: 380
        height: 80
        align: Qt.AlignLeft | Qt.AlignVCenter
        shrink: true
        size: 60
    }
    Item {
        objectName: "Window_Gacha_Level"
        x: 38
        y: 124

        Label {
            objectName: "Set_Gacha_Level"
            sample: "Lv.3"
            width: 100
            height: 56
            align: Qt.AlignLeft | Qt.AlignVCenter
            shrink: true
            size: 42
            color: "#fff8d0"
            lowerColor: "#ffb01f"
        }
        KitGauge {
            x: 106
            y: 8
            width: 270
            height: 42
            size: 28
            colour: "Purple"
            fillName: "Set_Gacha_Gauge_Fill"
            labelName: "Set_Gacha_Gauge_Count"
            sample: "214/359"
        }
    }
    ButtonArea {
        id: gift

        objectName: "Button_Level_Reward"
        x: 436
        y: 100
        width: 100
        height: 100

        Picture { anchors.fill: parent; scale: gift.pressed ? .9 : 1; picture: "Menu/Gift" }
    }
    KitButton { objectName: "Gacha_Guide_Button"; x: 446; y: 20; width: 76; height: 78; colour: "Blue"; text: "?"; size: 36 }

    Item {
        y: 230

        KitButton {
            id: ad

            objectName: "Ad_Gacha_Button"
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

            Item {
                objectName: "Get_Ad_Gacha_Wait"
                visible: false
                anchors.fill: parent

                Picture { anchors.fill: parent; anchors.margins: 4; anchors.bottomMargin: 12; picture: "Kit/Slot_Veil" }
                Label { objectName: "Set_Ad_Timer"; sample: "24:10"; anchors.fill: parent; anchors.bottomMargin: 10; align: Qt.AlignCenter; size: 42 }
            }
        }
        Draw { x: 198; type: "Type_1"; sample: "Summon ×10"; noteSample: "500" }
        Draw { x: 454; type: "Type_2"; sample: "Summon ×30"; noteSample: "1500" }
        Draw { x: 710; width: 250; type: "Type_3"; sample: "Summon ×100"; noteSample: "5000" }
    }
}
