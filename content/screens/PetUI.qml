import QtQuick
import Larkspire

Item {
    id: screen

    readonly property real panelTop: 920
    readonly property real end: height - 30

    width: 1080
    height: parent ? parent.height : 1920

    // A reel of the food roulette. The symbol in the middle counts.
    component Reel: Item {
        id: reel

        property int number

        width: 306
        height: 600

        Rectangle { anchors.fill: parent; radius: 22; color: "#fffaf0" }
        Flickable {
            objectName: "Get_Scroll_Food_Slot_" + reel.number
            anchors.fill: parent
            interactive: false
            clip: true
            contentWidth: width
            contentHeight: strip.height

            SlotParent { id: strip; objectName: "Slot_Content_Food_" + reel.number; width: 306; height: implicitHeight; columns: 1 }
        }
        // Shades the upper and lower end, so that the reel looks round.
        Rectangle {
            anchors.fill: parent
            radius: 22
            gradient: Gradient {
                GradientStop { position: 0; color: "#d03a2b70" }
                GradientStop { position: .3; color: "#003a2b70" }
                GradientStop { position: .7; color: "#003a2b70" }
                GradientStop { position: 1; color: "#d03a2b70" }
            }
        }
    }
    // Nadir and a line that he says.
    component HostSpeech: Item {
        property alias picture: host.picture
        property alias labelName: words.objectName
        property alias sample: words.sample

        KitHost { id: host; x: 0; y: 250 }
        KitGlass {
            x: 500
            y: 270
            width: 544
            height: 330

            Label { id: words; x: 30; y: 20; width: 484; height: 290; align: Qt.AlignCenter; wrap: true; shrink: true; size: 46; color: "#fff6c8" }
        }
    }
    component Guest: Picture {
        id: guest

        property int number
        property bool isGrown: false
        property real beat: 420 + number % 5 * 60

        width: 264
        height: 216
        picture: "Pet/Item_Pet_" + String(number).padStart(2, "0") + (isGrown ? "/Class_3" : "/Class_1")
        transform: Translate {
            SequentialAnimation on y {
                running: guest.visible
                loops: Animation.Infinite
                NumberAnimation { from: 0; to: -34; duration: guest.beat; easing.type: Easing.OutQuad }
                NumberAnimation { from: -34; to: 0; duration: guest.beat; easing.type: Easing.InQuad }
                PauseAnimation { duration: guest.beat * 2 }
            }
        }
    }

    // Loads Nadir's pictures before the tabs that show them are opened. The landscape hides these copies.
    Picture { width: 1; height: 1; picture: "Speaker/Nadir" }
    Picture { width: 1; height: 1; picture: "Speaker/Nadir_Gloating" }
    KitScene { map: "Map/Map_Fishing_02"; lift: -330; calmFrom: 840 }
    KitPanel { x: 12; y: screen.panelTop; width: 1056; height: screen.end - y }

    Item {
        objectName: "Tab_Content_Upgrade"
        width: 1080
        height: screen.height

        Picture {
            x: 265 - width / 2
            y: 420 - height / 2
            width: 1100
            height: width
            opacity: .5
            picture: "Effect/Rays/White"

            RotationAnimation on rotation { from: 0; to: 360; duration: 50000; loops: Animation.Infinite; running: screen.visible }
        }
        Picture { x: -235; y: -80; width: 1000; height: 1000; picture: "Effect/Glow/Gold" }
        Picture { x: 85; y: 540; width: 360; height: 84; stretched: true; picture: "Effect/Shadow" }
        Figures { objectName: "Get_Pet_Avatar"; width: 530; height: 580; zoom: 1.32 }
        KitSparks { objectName: "Get_Upgrade_Particle"; x: 280; y: 430; reach: 300; atOnce: 14 }
        Label { objectName: "Set_Lang_Pet_UI_Equip_Pet_Select"; sample: "At your side"; x: 20; y: 606; width: 490; height: 46; align: Qt.AlignCenter; shrink: true; size: 32; color: "#fff6c8" }
        SlotParent { objectName: "Slot_Content_Equip_Pet"; x: 26; y: 662; width: 480; height: 140; columns: 3; spacing: 24 }

        KitGlass {
            x: 536
            y: 150
            width: 530
            height: 652

            Label { objectName: "Set_Select_Pet_Name"; sample: "Tabby"; x: 26; y: 10; width: 478; height: 84; align: Qt.AlignLeft | Qt.AlignVCenter; shrink: true; size: 62; color: "#fffbe0"; lowerColor: "#ffc23a" }
            Label { objectName: "Set_Select_Pet_Level"; sample: "Lv.24"; x: 26; y: 96; width: 246; height: 52; align: Qt.AlignLeft | Qt.AlignVCenter; size: 42 }
            Picture { objectName: "Set_Select_Star_Class_Level"; x: 306; y: 98; width: 200; height: 47; picture: "Slot/Stars_2" }
            SlotParent { objectName: "Slot_Content_Effect"; x: 26; y: 168; width: 478; height: implicitHeight; columns: 1; spacing: 0 }
        }

        Item {
            id: food

            objectName: "Get_Food_Area"
            x: 42
            y: screen.panelTop + 30

            KitWell { width: 236; height: 140 }
            Picture { objectName: "Set_Select_Pet_Food_Icon"; x: 73; y: 2; width: 90; height: 90; picture: "Items/Item_Pet_Enchant" }
            KitText { objectName: "Set_Select_Pet_Food_Amount"; sample: "1.2K/6"; x: 8; y: 90; width: 220; height: 44; align: Qt.AlignCenter; shrink: true; size: 40; contour: 4 }
        }
        // Shown in place of the food, for a pet at its highest level.
        KitText { objectName: "Set_Lang_Pet_Fairy_UI_Level_Max"; visible: !food.visible && !unmet.visible; sample: "Max level"; x: 42; y: screen.panelTop + 30; width: 236; height: 130; align: Qt.AlignCenter; wrap: true; shrink: true; size: 38; color: "#227a27" }
        KitText { id: unmet; objectName: "Set_Lang_Pet_UI_Meet_First"; visible: false; sample: "Meet it under “New friends”."; x: 42; y: screen.panelTop + 30; width: 236; height: 140; align: Qt.AlignCenter; wrap: true; shrink: true; size: 34 }
        KitButton { objectName: "Button_Equip_Level_Upgrade"; x: 290; y: screen.panelTop + 30; width: 400; height: 140; size: 50; labelName: "Set_Lang_Pet_UI_Level_Upgrade"; sample: "Feed" }
        KitButton { objectName: "Button_Equip_Grade_Upgrade"; visible: false; x: 290; y: screen.panelTop + 30; width: 400; height: 140; colour: "Purple"; size: 50; labelName: "Set_Lang_Pet_UI_Grade_Upgrade"; sample: "Grow up" }
        KitButton { objectName: "Button_Equip"; x: 702; y: screen.panelTop + 30; width: 336; height: 140; colour: "Yellow"; held: follows.visible; size: 44; labelName: "Set_Lang_Pet_UI_Button_Equip"; sample: "Come along" }
        Picture { id: follows; objectName: "Get_Follows"; visible: false; x: 976; y: screen.panelTop + 14; width: 72; height: 65; picture: "Kit/Worn" }

        KitScroll {
            x: 46
            y: screen.panelTop + 186
            width: 1004
            height: screen.end - y - 26

            SlotParent { objectName: "Slot_Content_Pet"; width: 988; height: implicitHeight; columns: 5; spacing: 16; padding: 12 }
        }
    }

    Item {
        objectName: "Tab_Content_Food"
        visible: false
        width: 1080
        height: screen.height

        HostSpeech { picture: "Speaker/Nadir"; labelName: "Set_Lang_Pet_UI_Food_Slot_Explain"; sample: "Three alike, and tremble!" }
        Item {
            id: machine

            readonly property real room: screen.end - screen.panelTop - 58 - height
            readonly property real buttonHeight: Math.min(room - 20, 260)

            x: 34
            y: screen.panelTop + 28 + (room - 20 - buttonHeight) / 2
            width: 1012
            height: 640

            Rectangle { anchors.fill: parent; radius: 36; color: "#2a173d" }
            Rectangle {
                anchors.fill: parent
                anchors.margins: 6
                radius: 30
                gradient: Gradient {
                    GradientStop { position: 0; color: "#ffe07a" }
                    GradientStop { position: 1; color: "#d8862a" }
                }
            }
            Reel { x: 20; y: 20; number: 0 }
            Reel { x: 353; y: 20; number: 1 }
            Reel { x: 686; y: 20; number: 2 }
            Rectangle { x: 8; y: 216; width: 996; height: 208; radius: 26; color: "transparent"; border.width: 10; border.color: "#e0263c" }
        }
        KitButton {
            objectName: "Button_Food_Play_30"
            x: 34
            y: screen.end - 30 - height
            width: 320
            height: machine.buttonHeight
            colour: "Purple"
            size: 64
            labelName: "Set_Lang_Pet_UI_Button_Food_Play_30"
            sample: "×30"
        }
        KitButton {
            objectName: "Button_Food_Play"
            x: 368
            y: screen.end - 30 - height
            width: 678
            height: machine.buttonHeight
            colour: "Yellow"
            size: 84
            noteSize: 52
            labelName: "Set_Lang_Pet_UI_Button_Food_Play"
            sample: "Play!"
            noteName: "Set_Food_Play_Need_Amount"
            noteSample: "12/1"
            noteIconName: "Set_Food_Play_Need_Icon"
            noteIcon: "Items/Item_Leaves"
        }
    }

    Item {
        objectName: "Tab_Content_Exchange"
        visible: false
        width: 1080
        height: screen.height

        HostSpeech { picture: "Speaker/Nadir_Gloating"; labelName: "Set_Lang_Pet_UI_Exchange_Explain"; sample: "They come for the snacks." }
        Guest { x: 480; y: 610; number: 1 }
        Guest { x: 650; y: 600; number: 3 }
        Guest { x: 820; y: 610; number: 7; isGrown: true }
        KitScroll {
            x: 40
            y: screen.panelTop + 26
            width: 1010
            height: screen.end - y - 26

            SlotParent { objectName: "Slot_Content_Exchange_Recipe"; width: 996; height: implicitHeight; columns: 1; spacing: 12; padding: 4 }
        }
    }

    Row {
        x: 34
        y: 812
        spacing: 5

        KitIconTab { objectName: "Tab_Button_Upgrade"; width: 182; icon: "Menu/Pet"; chosenName: "Get_Active_Tab_Button_Upgrade"; labelName: "Set_Lang_Pet_UI_Tab_Button_Upgrade"; sample: "Pets" }
        KitIconTab { objectName: "Tab_Button_Food"; width: 182; icon: "Items/Item_Pet_Enchant"; chosenName: "Get_Active_Tab_Button_Food"; labelName: "Set_Lang_Pet_UI_Tab_Button_Food"; sample: "Treats" }
        KitIconTab { objectName: "Tab_Button_Exchange"; width: 182; icon: "Menu/Plus"; chosenName: "Get_Active_Tab_Button_Exchange"; labelName: "Set_Lang_Pet_UI_Tab_Button_Exchange"; sample: "New friends" }
    }
    KitRibbon { x: 16; y: 34; widest: 640; labelName: "Set_Lang_Pet_UI_Title"; sample: "Pets" }
    KitCloseButton { objectName: "Close_Button"; x: 966; y: 34 }
}
