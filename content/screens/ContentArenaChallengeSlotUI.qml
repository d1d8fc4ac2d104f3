// An opponent to challenge, shown as a full figure. Two fit into a row, and two rows fill the height of the list.
import QtQuick
import Larkspire

Item {
    id: card

    width: 508
    height: parent ? (parent.height - 16) / 2 : 700

    KitPanel { anchors.fill: parent }
    KitShowcase { x: 16; y: 16; width: parent.width - 32; height: parent.height - 330; ground: "Kit/Stage_3"; figure: ""; floating: false }
    Figures { objectName: "Get_Avatar"; x: 4; y: 16; width: 500; height: parent.height - 380; zoom: .86 }
    KitText {
        objectName: "Set_Player_Nickname"
        sample: "Moss & Sons"
        plain: true
        x: 112
        y: card.height - 304
        width: card.width - 140
        height: 54
        align: Qt.AlignLeft | Qt.AlignVCenter
        shrink: true
        size: 40
    }
    Picture { x: 28; y: card.height - 304; width: 76; height: 76; picture: "Slot/Grade_2" }
    Picture { objectName: "Set_Profile_Image"; x: 34; y: card.height - 298; width: 64; height: 64 }
    Picture { visible: power.text !== ""; x: 112; y: card.height - 246; width: 40; height: 40; picture: "Menu/Battle_Power" }
    KitText {
        id: power
        objectName: "Set_Player_Battle_Power"
        sample: "8.2B"
        x: 158
        y: card.height - 248
        width: 150
        height: 44
        align: Qt.AlignLeft | Qt.AlignVCenter
        shrink: true
        size: 32
    }
    Picture { x: 320; y: card.height - 246; width: 40; height: 40; picture: "World/Stage" }
    KitText {
        objectName: "Set_Player_Battle_Point"
        sample: "74"
        x: 366
        y: card.height - 248
        width: 114
        height: 44
        align: Qt.AlignLeft | Qt.AlignVCenter
        shrink: true
        size: 32
    }
    KitButton {
        objectName: "Button_Challenge_Play"
        x: 24
        y: card.height - 176
        width: card.width - 48
        height: 148
        colour: "Yellow"
        labelName: "Set_Lang_Content_Arena_UI_Button_Challenge"
        sample: "Challenge"
        size: 50
        noteName: "Set_Need_Item_Amount"
        noteSample: "1"
        noteIconName: "Set_Need_Item_Icon"
        noteSize: 34
    }
}
