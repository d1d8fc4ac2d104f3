import QtQuick
import Larkspire

KitScene {
    id: screen

    map: "Map/Map_Town"
    lift: -200
    calmFrom: 900

    Rectangle { anchors.fill: parent; color: "#8a104a5a" }
    Picture { objectName: "Set_Banner"; picture: "EventUI/ui_banner_event_board_roulette"; x: 60; y: 150; width: 960; height: 225 }

    // Orben looks over the upper edge of the board.
    KitHost { id: host; x: 335; y: board.y - 318; width: 410; height: 410; picture: "Speaker/Orben" }
    KitPanel {
        id: board

        x: 38
        y: 610 + (screen.height - 1920) * .5
        width: 1004
        height: 984

        SlotParent { objectName: "Slot_Content_List"; x: 41; y: 31; width: 922; height: 922; columns: 4; spacing: 11 }
        KitPrize { anchors.centerIn: parent; onIsNewChanged: if (isNew) host.cheer() }
    }

    KitButton {
        objectName: "Button_Play"
        x: 40
        y: screen.height - 290
        width: 1000
        height: 250
        colour: "Yellow"
        labelName: "Set_Lang_Board_Roulette_UI_Button_Play"
        sample: "Pick!"
        size: 100
        noteName: "Set_Need_Item_Amount"
        noteSample: "320/100"
        noteIconName: "Set_Need_Item_Icon"
        noteIcon: "Items/Item_Envent_007"
        noteSize: 56
    }
    KitRibbon { x: 16; y: 34; widest: 780; labelName: "Set_Event_Title"; sample: "Clover Hunt" }
    Label {
        objectName: "Set_Remain_Time"
        sample: "5 days left"
        x: 100
        y: 286
        width: 330
        height: 60
        align: Qt.AlignLeft | Qt.AlignVCenter
        shrink: true
        size: 40
        color: "#ffffff"
    }
    Label {
        objectName: "Set_Lang_Board_Roulette_UI_Motto"
        sample: "All of it will be yours.\nNot in the order you like."
        x: 100
        y: 164
        width: 480
        height: 120
        align: Qt.AlignLeft | Qt.AlignVCenter
        wrap: true
        shrink: true
        size: 44
        color: "#ffe9a0"
    }
    KitButton { objectName: "Button_Guide"; x: 866; y: 40; width: 84; height: 88; colour: "Blue"; text: "?" }
    KitCloseButton { objectName: "Button_Close"; x: 966; y: 34 }
}
