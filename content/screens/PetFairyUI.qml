import QtQuick
import Larkspire

Item {
    id: screen

    readonly property real panelTop: 920
    readonly property real end: height - 196  // lower end of the page, just above the menu bar

    width: 1080
    height: parent ? parent.height : 1920

    // The fairy to upgrade, and the three that are used up for it.
    component Merge: Item {
        id: merge

        property string name
        property string frameName
        property alias actionLabel: action.labelName
        property alias actionSample: action.sample
        property alias colour: action.colour
        property alias tone: light.tone

        objectName: "Window_" + name
        visible: false
        width: 1080
        height: screen.height

        KitFigure { id: light; x: 10; y: 190; width: 470; height: 590; pictureName: "Set_" + merge.name + "_Target_Profile"; picture: "PetFairy/FullImage/pet_fairy_full_021" }
        KitGlass {
            x: 492
            y: 204
            width: 574
            height: 592

            Picture { x: 287 - 260; y: 130 - 260; width: 520; height: 520; opacity: .8; picture: "Effect/Glow/" + light.tone }
            Item { objectName: merge.frameName; x: 198; y: 40 }
            Picture { x: 237; y: 244; width: 100; height: 100; picture: "Menu/Up" }
            Repeater {
                model: 3
                Picture { x: 10 + index * 188; y: 368; width: 178; height: 178; picture: "Kit/Slot_Empty"

                    Picture { anchors.centerIn: parent; width: 84; height: 84; picture: "Menu/Plus"; opacity: .55 }
                }
            }
            SlotParent { objectName: "Slot_Content_" + merge.name + "_Recipe"; x: 10; y: 368; width: 554; height: implicitHeight; columns: 3; spacing: 10 }
        }
        KitButton { objectName: "Button_" + merge.name + "_Back"; x: 42; y: screen.panelTop + 30; width: 270; height: 140; colour: "Blue"; size: 42; labelName: "Set_Lang_Pet_Fairy_UI_Button_" + merge.name + "_Back"; sample: "Back" }
        KitButton { id: action; objectName: "Button_This_" + merge.name; x: 324; y: screen.panelTop + 30; width: 714; height: 140; size: 54 }
    }

    component Draw: KitButton {
        property string pool
        property string number

        objectName: "Button_" + pool + "_" + number
        width: 466
        height: 148
        colour: "Purple"
        size: 44
        noteSize: 40
        labelName: "Set_Lang_Pet_Fairy_UI_Button_" + pool + "_" + number
        noteName: "Set_" + pool + "_Need_Item_Amount_" + number
        noteIconName: "Set_" + pool + "_Need_Item_Icon_" + number
    }
    component Tier: KitButton {
        property string tier

        objectName: "Button_Dismantle_Batch_" + tier
        y: 50
        width: 212
        height: 180
        size: 62
        text: tier
    }

    // A card for summoning fairies: the player's balance of its currency, and two summon buttons with their prices.
    component Pool: KitCard {
        id: card

        property string name          // "Gacha" or "Dia_Gacha"
        property alias currency: purse.icon
        property alias title: title.sample
        property string oneNote
        property string manyNote

        width: 996
        height: (screen.end - screen.panelTop - 76) / 2

        KitText { id: title; objectName: "Set_Lang_Pet_Fairy_UI_" + card.name + "_Pick_Tier"; x: 30; y: 26; width: 500; height: 90; align: Qt.AlignLeft | Qt.AlignVCenter; shrink: true; size: 54 }
        KitPill { id: purse; x: 590; y: 42; width: 250; iconName: "Set_" + card.name + "_Need_Item_Icon"; labelName: "Set_" + card.name + "_Need_Item_Have_Amount"; sample: "640" }
        KitButton { objectName: "Button_" + card.name + "_Rate_Guide"; x: 886; y: 26; width: 84; height: 88; colour: "Blue"; text: "?" }
        Draw { x: 24; y: card.height - 168; pool: card.name; number: "One"; noteIcon: purse.icon; sample: "Summon ×1"; noteSample: card.oneNote }
        Draw { x: 506; y: card.height - 168; pool: card.name; number: "Ten"; noteIcon: purse.icon; colour: card.name === "Gacha" ? "Yellow" : "Purple"; sample: "Summon ×9"; noteSample: card.manyNote }
    }
    component Guest: Picture {
        id: guest

        property int number
        property real beat: 1300 + number % 7 * 140

        width: 230
        height: 236
        picture: "Fairy/Item_Pet_Fairy_" + String(number).padStart(3, "0")
        transform: Translate {
            KitSway on y { running: guest.visible; from: 0; to: -22; time: guest.beat }
        }
    }

    // Shows the fairy before and after an upgrade. A tap anywhere closes this page.
    component Success: Item {
        id: success

        property string name
        property alias sample: title.sample

        objectName: "Window_" + name + "_Success"
        visible: false
        width: 1080
        height: screen.height

        KitBlackWall { objectName: "Black_Wall_" + success.name + "_Success"; colour: "#e81a0f3a" }
        KitFigure { x: 240; y: 250; width: 600; height: 620; pictureName: "Set_" + success.name + "_Success_Profile"; picture: "PetFairy/FullImage/pet_fairy_full_021" }
        Label { id: title; objectName: "Set_Lang_Pet_Fairy_UI_" + success.name + "_Success"; x: 40; y: 96; width: 1000; height: 130; align: Qt.AlignCenter; shrink: true; size: 96; color: "#fffbe0"; lowerColor: "#ffc23a" }
        Label { objectName: "Set_" + success.name + "_Success_Fairy_Name"; sample: "Lotus"; x: 140; y: 890; width: 800; height: 90; align: Qt.AlignCenter; shrink: true; size: 64 }
        Item { objectName: "Get_" + success.name + "_Prev_Slot"; x: 272; y: 1010 }
        Picture { x: 490; y: 1050; width: 100; height: 100; rotation: 90; picture: "Menu/Up" }
        Item { objectName: "Get_" + success.name + "_Next_Slot"; x: 630; y: 1010 }
        KitGlass { x: 270; y: 1224; width: 540; height: 116 }
        SlotParent { objectName: "Slot_Content_" + success.name + "_Success_Effect"; x: 310; y: 1242; width: 460; height: implicitHeight; columns: 1 }
    }

    component SortButton: KitButton {
        property int number

        objectName: "Button_Fairy_Sort_" + number
        y: 14 + (number - 1) * 104
        x: 14
        width: 372
        height: 100
        colour: "Blue"
        size: 36
        labelName: "Set_Lang_Pet_Fairy_UI_Button_Fairy_Sort_" + number
    }

    KitScene { map: "Map/Map_Fishing_04"; lift: -330; calmFrom: 840 }
    KitPanel { x: 12; y: screen.panelTop; width: 1056; height: screen.end - y }

    Item {
        objectName: "Window_Pet_List"
        width: 1080
        height: screen.height

        KitFigure { x: 10; y: 130; width: 510; height: 540; pictureName: "Set_Full_Profile"; picture: "PetFairy/FullImage/pet_fairy_full_021"; tone: "Green" }
        KitSparks { objectName: "Get_Grown"; x: 300; y: 490; reach: 300; atOnce: 14 }
        KitButton {
            objectName: "Button_Fairy_Lock"
            x: 30
            y: 110
            width: 96
            height: 96
            colour: "Grey"

            Picture { objectName: "Get_Fairy_Un_Lock"; x: 20; y: 13; width: 56; height: 56; picture: "Kit/Padlock_Open" }
            Picture { objectName: "Get_Fairy_Lock"; visible: false; x: 20; y: 13; width: 56; height: 56; picture: "Kit/Padlock" }
        }
        // The fairy's name, below her feet.
        Label { objectName: "Set_Fairy_Name"; sample: "Lotus"; x: 20; y: 664; width: 490; height: 80; align: Qt.AlignCenter; shrink: true; size: 62; color: "#fffbe0"; lowerColor: "#ffc23a" }
        Row {
            x: 265 - width / 2
            y: 742
            spacing: 18

            KitPlaque { objectName: "Set_Tier_Plaque"; y: 4; height: 50; labelName: "Set_Fairy_Tier"; sample: "SSR" }
            Label { objectName: "Set_Fairy_Level"; sample: "Lv.24"; height: 56; align: Qt.AlignLeft | Qt.AlignVCenter; size: 42 }
            Picture { objectName: "Set_Fairy_Family"; width: 56; height: 56; picture: "FamilyIcon/Rirela" }
        }
        KitGlass {
            x: 536
            y: 204
            width: 530
            height: 592

            KitScroll {
                x: 30
                y: 16
                width: 486
                height: 444

                SlotParent { objectName: "Slot_Content_Select_Pet_Effect"; width: 470; height: implicitHeight; columns: 1 }
            }
            KitButton { objectName: "Button_Equip"; x: 20; y: 466; width: 490; height: 112; colour: "Blue"; size: 44; labelName: "Set_Lang_Pet_Fairy_UI_Button_Equip"; sample: "Follow me" }
            KitButton { objectName: "Button_Un_Equip"; visible: false; x: 20; y: 466; width: 490; height: 112; colour: "Blue"; size: 44; labelName: "Set_Lang_Pet_Fairy_UI_Button_Un_Equip"; sample: "Take a rest" }
        }

        SlotParent { objectName: "Slot_Content_Levelup_Recipe"; x: 42; y: screen.panelTop + 38; width: 234; height: implicitHeight; columns: 2; spacing: 8 }
        Item {
            objectName: "Get_Level_Max"
            visible: false
            x: 42
            y: screen.panelTop + 30

            KitText { objectName: "Set_Lang_Pet_Fairy_UI_Level_Max"; sample: "Max level"; width: 230; height: 126; align: Qt.AlignCenter; wrap: true; shrink: true; size: 38; color: "#227a27" }
        }
        KitButton { objectName: "Button_Level_Up"; x: 284; y: screen.panelTop + 30; width: 290; height: 140; size: 46; labelName: "Set_Lang_Pet_Fairy_UI_Button_Levelup"; sample: "Level up" }
        KitButton {
            objectName: "Button_Promote"
            x: 582
            y: screen.panelTop + 30
            width: 206
            height: 140
            colour: "Yellow"
            size: 38
            labelName: "Set_Lang_Pet_Fairy_UI_Button_Promote"
            sample: "Promote"
        }
        KitButton { objectName: "Button_Enchant"; x: 796; y: screen.panelTop + 30; width: 242; height: 140; colour: "Purple"; size: 38; labelName: "Set_Lang_Pet_Fairy_UI_Button_Enchant"; sample: "Enchant" }
    }

    Merge { name: "Promote"; frameName: "Get_Merge_Target_Frame"; colour: "Yellow"; tone: "Gold"; actionLabel: "Set_Lang_Pet_Fairy_UI_Button_This_Merge"; actionSample: "Promote" }
    Merge { name: "Enchant"; frameName: "Get_Enchant_Target_Frame"; colour: "Purple"; tone: "Violet"; actionLabel: "Set_Lang_Pet_Fairy_UI_Button_This_Enchant"; actionSample: "Enchant" }

    Item {
        objectName: "Window_Dismantle"
        visible: false
        width: 1080
        height: screen.height

        // Serafin's picture, and beside it the items that the player gets for releasing the selected fairies.
        Picture { x: -240; y: 60; width: 1000; height: 1000; picture: "Effect/Glow/Gold" }
        KitHost { x: 0; y: 272; picture: "Speaker/Serafin" }
        KitGlass {
            x: 536
            y: 204
            width: 530
            height: 592

            Label { objectName: "Set_Lang_Pet_Fairy_UI_Dismantle_Explain"; sample: "Who wants to fly home? Tap her below. This is what she leaves you."; x: 28; y: 24; width: 474; height: left.implicitHeight > 0 ? 200 : 544; align: Qt.AlignCenter; wrap: true; shrink: true; size: left.implicitHeight > 0 ? 34 : 44; color: "#fff6c8" }
            SlotParent { id: left; objectName: "Slot_Content_Dismantle_Result"; x: 40; y: 244; width: 450; height: implicitHeight; columns: 3; spacing: 57; lineSpacing: 24 }
        }
        KitButton { objectName: "Button_Dismantle_Back"; x: 42; y: screen.panelTop + 30; width: 220; height: 140; colour: "Blue"; size: 42; labelName: "Set_Lang_Pet_Fairy_UI_Button_Dismantle_Back"; sample: "Back" }
        KitButton { objectName: "Button_This_Dismantle_Batch"; x: 272; y: screen.panelTop + 30; width: 300; height: 140; colour: "Purple"; size: 40; labelName: "Set_Lang_Pet_Fairy_UI_Button_This_Dismantle_Batch"; sample: "Whole tier" }
        KitButton { objectName: "Button_This_Dismantle"; x: 582; y: screen.panelTop + 30; width: 456; height: 140; colour: "Red"; size: 48; labelName: "Set_Lang_Pet_Fairy_UI_Button_This_Dismantle"; sample: "Let them go" }
    }

    Item {
        objectName: "Window_Fairy_List"
        width: 1080
        height: screen.height

        KitEmptySlots { x: 46; y: fairies.y; width: 988; height: fairies.height; list: guests }
        KitScroll {
            id: fairies

            x: 46
            y: screen.panelTop + 186
            width: 1004
            height: screen.end - y - 26

            SlotParent { id: guests; objectName: "Slot_Content_Fairy_list"; width: 988; height: implicitHeight; columns: 5; spacing: 16; padding: 12 }
        }
        Item {
            objectName: "Get_Empty_Slot"
            visible: false
            x: 46
            y: screen.panelTop + 186
            width: 988
            height: screen.end - y - 26

            KitEmpty {
                anchors.fill: parent
                picture: "Speaker/Guide"  // not Serafin, whose picture may be above
                labelName: "Set_Lang_Pet_Fairy_UI_Empty_Desc"
                sample: "Nobody here yet."
            }
        }
        KitButton { objectName: "Button_Fairy_Sort_Main"; x: 606; y: 818; width: 310; height: 96; colour: "Blue"; size: 36; labelName: "Set_Fairy_Sort_Current"; sample: "By grade" }
        KitButton {
            objectName: "Button_Collection"
            x: 926
            y: 818
            width: 120
            height: 96
            colour: "Purple"

            Picture { x: 32; y: 2; width: 56; height: 56; picture: "Menu/Collection" }
            Label { objectName: "Set_Lang_Pet_Fairy_UI_Button_Collection"; sample: "Album"; x: 8; y: 52; width: 104; height: 32; align: Qt.AlignCenter; shrink: true; size: 25 }
        }
    }

    Item {
        objectName: "Window_Gacha"
        visible: false
        width: 1080
        height: screen.height

        KitFigure { x: 330; y: 210; width: 420; height: 420; tone: "Green"; picture: "Gacha/PetFairy" }
        Guest { x: 70; y: 170; number: 21 }
        Guest { x: 30; y: 440; number: 8 }
        Guest { x: 790; y: 180; number: 16 }
        Guest { x: 820; y: 450; number: 25 }
        Label { objectName: "Set_Lang_Pet_Fairy_UI_Gacha_Explain"; sample: "Who will hear the call?"; x: 140; y: 690; width: 800; height: 100; align: Qt.AlignCenter; wrap: true; shrink: true; size: 44 }
        Pool { x: 42; y: screen.panelTop + 30; name: "Gacha"; currency: "Items/Item_Ruby"; title: "Ruby call"; oneNote: "100"; manyNote: "900" }
        Pool { x: 42; y: screen.panelTop + 46 + height; name: "Dia_Gacha"; currency: "Items/Item_Diamond"; title: "Diamond call"; oneNote: "300"; manyNote: "2,700" }
    }

    Row {
        x: 34
        y: 812
        spacing: 5

        KitIconTab { objectName: "Tab_Button_Pet_List"; width: 182; icon: "Menu/Fairy"; chosenName: "Get_Active_Tab_Button_Pet_List"; labelName: "Set_Lang_Pet_Fairy_UI_Tab_Button_Pet_List"; sample: "Fairies" }
        KitIconTab { objectName: "Tab_Button_Gacha"; width: 182; icon: "Gacha/PetFairy"; chosenName: "Get_Active_Tab_Button_Gacha"; labelName: "Set_Lang_Pet_Fairy_UI_Tab_Button_Gacha"; sample: "Summon" }
        KitIconTab { objectName: "Tab_Button_Dismantle"; width: 182; icon: "Menu/Refresh"; chosenName: "Get_Active_Tab_Button_Dismantle"; labelName: "Set_Lang_Pet_Fairy_UI_Tab_Button_Dismantle"; sample: "Release" }
    }
    KitPill { x: 40; y: 26; width: 200; iconName: "Set_Level_Up_Need_Item_1_Icon_Monitor"; icon: "Items/Item_Summon_Decomposition1"; labelName: "Set_Level_Up_Need_Item_1_Amount_Monitor"; sample: "1,280" }
    KitPill { x: 288; y: 26; width: 200; iconName: "Set_Level_Up_Need_Item_2_Icon_Monitor"; icon: "Items/Item_Summon_Decomposition2"; labelName: "Set_Level_Up_Need_Item_2_Amount_Monitor"; sample: "64" }
    KitPill { x: 616; y: 122; width: 220; icon: "Menu/Fairy"; labelName: "Set_Inventory_Count"; sample: "84/120" }
    KitButton { objectName: "Button_Guide"; x: 870; y: 106; width: 84; height: 88; colour: "Blue"; text: "?" }
    KitCloseButton { objectName: "Close_Button"; x: 968; y: 100 }

    KitGlass {
        objectName: "Window_Fairy_Sort"
        visible: false
        x: 646
        y: 918
        width: 400
        height: 440

        SortButton { number: 1; sample: "By tier" }
        SortButton { number: 2; sample: "By enchantment" }
        SortButton { number: 3; sample: "By level" }
        SortButton { number: 4; sample: "As they came" }
    }

    Item {
        objectName: "Window_Dismantle_Batch"
        visible: false
        width: 1080
        height: screen.height

        KitBlackWall { objectName: "Back_Wall_Dismantle_Close" }
        KitPanel {
            x: 40
            // Higher than "OK" in the question that follows. Otherwise three quick taps would release a whole tier.
            y: screen.height / 2 + 40
            width: 1000
            height: 440

            ButtonArea { anchors.fill: parent }  // taps on the panel don't close the window, unlike taps beside it
            Tier { x: 46; tier: "N"; colour: "Green" }
            Tier { x: 278; tier: "R"; colour: "Blue" }
            Tier { x: 510; tier: "SR"; colour: "Purple" }
            Tier { x: 742; tier: "SSR"; colour: "Yellow" }
            KitButton { objectName: "Button_Dismantle_Batch_Cancel"; x: 46; y: 264; width: 908; height: 126; colour: "Grey"; size: 46; labelName: "Set_Lang_Pet_Fairy_UI_Button_Dismantle_Batch_Cancel"; sample: "Close" }
        }
    }
    Success { name: "Promote"; sample: "Promoted!" }
    Success { name: "Enchant"; sample: "Enchanted!" }

    Item {
        objectName: "Get_Gacha_List"
        visible: false
        width: 1080
        height: screen.height

        Item { objectName: "Slot_Content_Gacha_List"; width: 1080; height: screen.end }
        KitButton { objectName: "Button_Gacha_List_Close"; x: 24; y: screen.end - 144; width: 1032; height: 120; size: 46; colour: "Blue"; labelName: "Set_Lang_Pet_Fairy_UI_Notice_Close"; sample: "Close" }
    }
}
