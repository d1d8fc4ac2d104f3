import QtQuick
import Larkspire

// A pool in its hall, and below it what one can draw.
Item {
    width: 960
    height: 366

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

    KitDraws { y: 230; adName: "Ad_Gacha_Button"; prefix: "Gacha_Button_" }
}
