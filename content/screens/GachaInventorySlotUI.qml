import QtQuick
import Larkspire

// A kind of item to summon, such as weapons, with its summon buttons. The slot is so low that all kinds fit on the
// screen.
Item {
    width: 960
    height: 200

    Picture { objectName: "Set_Hall"; anchors.fill: parent; stretched: true; picture: "Gacha/Item_Gacha_Weapon_Hall" }
    Picture { objectName: "Set_Item_Icon"; x: 24; y: 104; width: 86; height: 86; picture: "Gacha/Item_Gacha_Weapon" }
    Label {
        objectName: "Set_Slot_Title"
        sample: "Weapons"
        x: 32
        y: 8
        width: 254
        height: 56
        align: Qt.AlignLeft | Qt.AlignVCenter
        shrink: true
        size: 46
    }
    Item {
        objectName: "Window_Gacha_Level"
        x: 32
        y: 62

        Label {
            objectName: "Set_Gacha_Level"
            sample: "Lv.3"
            width: 78
            height: 40
            align: Qt.AlignLeft | Qt.AlignVCenter
            shrink: true
            size: 32
            color: "#fff8d0"
            lowerColor: "#ffb01f"
        }
        KitGauge {
            x: 82
            y: 3
            width: 174
            height: 34
            size: 24
            colour: "Purple"
            fillName: "Set_Gacha_Gauge_Fill"
            labelName: "Set_Gacha_Gauge_Count"
            sample: "214/359"
        }
    }
    ButtonArea {
        id: gift

        objectName: "Button_Level_Reward"
        x: 122
        y: 108
        width: 80
        height: 80

        Picture { anchors.fill: parent; scale: gift.pressed ? .9 : 1; picture: "Menu/Gift" }
    }
    KitButton { objectName: "Gacha_Guide_Button"; x: 212; y: 110; width: 76; height: 78; colour: "Blue"; text: "?"; size: 36 }

    KitSummonOffers { x: 298; y: 10; columns: 2; spacing: 4; buttonWidth: 324; buttonHeight: 90; adName: "Ad_Gacha_Button"; prefix: "Gacha_Button_" }
}
