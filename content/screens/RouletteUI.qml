import QtQuick
import Larkspire

KitScene {
    id: screen

    map: "Map/Map_Town"
    lift: -200
    calmFrom: 900

    Rectangle { anchors.fill: parent; color: "#8a5a1030" }
    ButtonArea { objectName: "Back_Wall"; width: 1080; height: ring.y }

    Item {
        objectName: "Window_Main"
        anchors.fill: parent

        Picture { objectName: "Set_Banner_Icon"; picture: "EventUI/ui_banner_event_roulette"; x: 60; y: 150; width: 960; height: 225 }
        Label {
            objectName: "Set_Lang_Roulette_UI_Motto"
            sample: "The wheel is fair. We are not."
            x: 100
            y: 166
            width: 500
            height: 190
            align: Qt.AlignLeft | Qt.AlignVCenter
            wrap: true
            shrink: true
            size: 48
            color: "#ffe9a0"
        }

        // Four slots on each side, numbered clockwise.
        Item {
            id: ring

            x: 52
            y: 400 + (screen.height - 1920) * .5
            width: 976
            height: 976

            Picture { anchors.centerIn: parent; width: 1500; height: 1500; opacity: .5; picture: "Effect/Rays/Gold" }
            KitGlass { anchors.fill: parent; anchors.margins: -14 }
            Picture { anchors.centerIn: parent; width: 900; height: 900; picture: "Effect/Glow/Gold" }
            KitHost { id: host; x: 218; y: 240; picture: "Speaker/Orben" }

            component Side: SlotParent { spacing: 4; lineSpacing: 4 }
            Side { objectName: "Slot_Content_01_T_Panel"; width: 780; height: 192; columns: 4 }
            Side { objectName: "Slot_Content_02_R_Panel"; x: 784; width: 192; height: 780; columns: 1 }
            Side { objectName: "Slot_Content_03_B_Panel"; x: 196; y: 784; width: 780; height: 192; columns: 4; rotation: 180 }
            Side { objectName: "Slot_Content_04_L_Panel"; y: 196; width: 192; height: 780; columns: 1; rotation: 180 }

            KitPrize { anchors.centerIn: parent; onIsNewChanged: if (isNew) host.cheer() }
        }

        KitButton {
            objectName: "Button_Auto_Continue"
            x: 40
            y: screen.height - 446
            width: 480
            height: 120
            colour: "Blue"
            icon: "Menu/Auto"
            labelName: "Set_Lang_Roulette_UI_Button_Auto_Continue"
            sample: "Keep going"

            Picture { objectName: "Get_Auto_Consume_Check"; visible: false; x: 420; y: 26; width: 56; height: 56; picture: "Kit/Check" }
        }
        KitButton { objectName: "Button_x10"; x: 532; y: screen.height - 446; width: 248; height: 120; colour: "Purple"; size: 54; text: "×10" }
        KitButton { objectName: "Button_x50"; x: 792; y: screen.height - 446; width: 248; height: 120; colour: "Purple"; size: 54; text: "×50" }
        KitButton {
            objectName: "Button_Play"
            x: 40
            y: screen.height - 310
            width: 1000
            height: 270
            colour: "Yellow"
            labelName: "Set_Lang_Roulette_UI_Button_Play"
            sample: "Spin!"
            size: 110
            noteName: "Set_Need_Item_Amount"
            noteSample: "320/25"
            noteIconName: "Set_Need_Item_Icon"
            noteIcon: "Items/Item_Envent_007"
            noteSize: 60
        }
        KitRibbon { x: 16; y: 34; widest: 780; labelName: "Set_Lang_Roulette_UI_Title"; sample: "Clover Hunt" }
        KitButton { objectName: "Button_Guide"; x: 866; y: 40; width: 84; height: 88; colour: "Blue"; text: "?" }
        KitCloseButton { objectName: "Button_Close"; x: 966; y: 34 }
    }
}
