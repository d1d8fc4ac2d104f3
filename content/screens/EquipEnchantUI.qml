import QtQuick
import Larkspire

Item {
    id: screen

    width: 1080
    height: parent ? parent.height : 1920

    component Arrow: ButtonArea {
        property alias picture: face.picture

        y: 200
        width: 100
        height: 140
        scale: pressed ? .9 : 1

        Picture { anchors.fill: parent; picture: "Kit/Glass" }
        Picture { id: face; anchors.centerIn: parent; width: 60; height: 60 }
    }
    component Name: Label {
        height: 80
        align: Qt.AlignCenter
        shrink: true
        size: 58
        color: "#fffbe0"
        lowerColor: "#ffc23a"
    }
    // The bonuses of a piece of gear, below a heading that says when they apply.
    component Effects: KitCard {
        property alias titleName: title.objectName
        property alias titleSample: title.sample
        property alias listName: list.objectName

        x: 30
        width: 960
        height: 136

        KitText { id: title; x: 28; y: 8; width: 904; height: 42; align: Qt.AlignLeft | Qt.AlignVCenter; size: 29; color: "#756280" }
        SlotParent { id: list; x: 28; y: 48; width: 904; height: 80; columns: 1; spacing: 0 }
    }

    KitBlackWall { objectName: "BlackWall" }
    Row {
        x: 62
        y: card.y - 84
        spacing: 6

        KitTab {
            objectName: "Tab_Enchant"
            width: 290
            chosenName: "Get_Active_Tab_Enchant"
            labelName: "Set_Lang_Equip_Enchant_UI_Tab_Enchat"
            sample: "Level up"
        }
        KitTab {
            objectName: "Tab_Merge"
            width: 260
            chosenName: "Get_Active_Tab_Merge"
            labelName: "Set_Lang_Equip_Enchant_UI_Tab_Merge"
            sample: "Merge"
        }
    }
    KitPill { x: 690; y: card.y - 76; width: 250; iconName: "Set_Goods_Icon"; icon: "Items/Item_Enchant_Stone"; labelName: "Set_Goods_Amount"; sample: "18.4K" }
    KitPanel {
        id: card

        x: 30
        y: screen.height - height - 60
        width: 1020
        height: 1250

        ButtonArea { anchors.fill: parent }  // taps on the panel don't close the screen, unlike taps beside the panel

        Item {
            objectName: "Tab_Content_Enchant"
            anchors.fill: parent

            KitShowcase {
                x: 30
                y: 30
                width: 960
                height: 560
                groundName: "Set_Tab_Enchant_Item_Class_Grade"
                figureName: "Set_Tab_Enchant_Item_Icon"
                figure: "Items/Item_Weapon_20"
                figureSize: 340
                floor: 430

                KitPlaque { objectName: "Set_Tab_Enchant_Item_Grade_Ground"; x: 26; y: 26; labelName: "Set_Tab_Enchant_Item_Grade"; sample: "Legend" }
                Picture { objectName: "Set_Is_Equip"; visible: false; x: parent.width - 122; y: 18; width: 96; height: 86; picture: "Kit/Worn" }
                Picture { objectName: "Set_Tab_Enchant_Item_Star"; x: (parent.width - width) / 2; y: 418; width: 236; height: 56; picture: "Slot/Stars_4" }
                Name { objectName: "Set_Tab_Enchant_Item_Name"; x: 30; y: 470; width: parent.width - 60; sample: "Sunforged Greatsword" }
                Arrow { objectName: "Left_Tab_Enchant_Button"; x: 18; picture: "Menu/Back" }
                Arrow { objectName: "Right_Tab_Enchant_Button"; x: parent.width - 118; picture: "Menu/Next" }
                KitSparks { objectName: "Get_Upgrade_Particle"; x: parent.width / 2; y: 260; reach: 240; atOnce: 7; onVisibleChanged: if (visible) bounce.restart() }
                KitSparks { objectName: "Get_Enchant_Particle"; x: parent.width / 2; y: 260; reach: 420; atOnce: 28 }
            }
            Label {
                id: level

                objectName: "Set_Tab_Enchant_Item_Level"
                sample: "Lv.12"
                x: 40
                y: 600
                width: 240
                height: 76
                align: Qt.AlignLeft | Qt.AlignVCenter
                shrink: true
                size: 58
                color: "#fff8d0"
                lowerColor: "#ffb01f"

                NumberAnimation { id: bounce; target: level; property: "scale"; from: 1.2; to: 1; duration: 220; easing.type: Easing.OutBack }
            }
            KitGauge {
                x: 300
                y: 617
                width: 684
                height: 44
                size: 32
                goldWhenFull: true
                fillName: "Set_Tab_Enchant_Item_Count_Gauge"
                labelName: "Set_Tab_Enchant_Item_Count"
                sample: "1/5"
            }
            Effects { y: 690; titleName: "Set_Lang_Equip_Enchant_UI_Equip_Effect"; titleSample: "When worn"; listName: "Slot_Content_Equip_Effect" }
            Effects { y: 838; titleName: "Set_Lang_Equip_Enchant_UI_Endowment_Effect"; titleSample: "When owned"; listName: "Slot_Content_Endowment_Effect" }

            KitButton {
                objectName: "Equip_Button"
                x: 30
                y: 1012
                width: 380
                height: 186
                colour: "Blue"
                size: 54
                labelName: "Set_Lang_Equip_Enchant_UI_Equip_Button"
                sample: "Wear"
            }
            KitButton {
                objectName: "Upgrade_Button"
                x: 426
                y: 1012
                width: 564
                height: 186
                size: 58
                noteSize: 44
                labelName: "Set_Lang_Equip_Enchant_UI_Upgrade_Button"
                sample: "Level up"
                noteName: "Set_Upgrade_Need_Item_Amount"
                noteSample: "12.5K"
                noteIconName: "Set_Upgrade_Item_Icon"
            }
            KitButton {
                id: enchant

                objectName: "Enchant_Button"
                visible: false
                x: 426
                y: 1012
                width: 564
                height: 186
                colour: "Purple"
                size: 58
                noteSize: 44
                labelName: "Set_Lang_Equip_Enchant_UI_Enchant_Button"
                sample: "Enchant"
                noteName: "Set_Enchant_Need_Item_Amount"
                noteSample: "120"
                noteIconName: "Set_Enchant_Item_Icon"
            }
            KitPlaque {
                visible: enchant.visible
                x: enchant.x + (enchant.width - width) / 2
                y: enchant.y - 30
                widest: 500
                labelName: "Set_Enchant_Rate"
                sample: "Chance: 80%"
            }
        }

        Item {
            objectName: "Tab_Content_Merge"
            visible: false
            anchors.fill: parent

            // On the left is the piece of gear whose copies are merged, on the right the piece that results.
            KitShowcase {
                x: 30
                y: 30
                width: 960
                height: 620
                groundName: "Set_Tab_Merge_Next_Item_Class_Grade"
                figureName: "Set_Tab_Merge_Next_Item_Icon"
                figure: "Items/Item_Weapon_21"
                figureSize: 290
                centre: 650
                floor: 400

                Picture { objectName: "Set_Tab_Merge_Next_Item_Star"; x: 650 - width / 2; y: 400; width: 210; height: 50; picture: "Slot/Stars_1" }
                Name { objectName: "Set_Tab_Merge_Next_Item_Name"; x: 450; y: 452; width: 400; height: 64; size: 40; sample: "Dragonhorn Sword" }
                Label { objectName: "Set_Tab_Merge_Next_Item_Count"; x: 450; y: 516; width: 400; height: 60; align: Qt.AlignCenter; size: 46; sample: "0" }

                Picture {
                    objectName: "Set_Tab_Merge_Prev_Item_Class_Grade"
                    x: 134
                    y: 170
                    width: 240
                    height: 270
                    picture: "Kit/Tile_5"

                    Picture { objectName: "Set_Tab_Merge_Prev_Item_Icon"; x: 30; y: 20; width: 180; height: 180; picture: "Items/Item_Weapon_20" }
                    Picture { objectName: "Set_Tab_Merge_Prev_Item_Star"; x: 36; y: 208; width: 168; height: 40; picture: "Slot/Stars_4" }
                }
                Name { objectName: "Set_Tab_Merge_Prev_Item_Name"; x: 104; y: 452; width: 300; height: 64; size: 36; sample: "Sunforged Greatsword" }
                Label { objectName: "Set_Tab_Merge_Prev_Item_Count"; x: 104; y: 516; width: 300; height: 60; align: Qt.AlignCenter; shrink: true; size: 46; sample: "7 (-6)" }
                Picture { x: 396; y: 260; width: 88; height: 88; picture: "Menu/Next" }

                Picture {
                    objectName: "Get_Last_Equipment_Lock"
                    visible: false
                    x: 404
                    y: 60
                    width: 430
                    height: 530
                    picture: "Kit/Well"

                    Picture { anchors.horizontalCenter: parent.horizontalCenter; y: 90; width: 170; height: 170; picture: "Menu/Ranking" }
                    Label {
                        objectName: "Set_Lang_Equip_Enchant_UI_Last_Equipment"
                        sample: "There's nothing better than this!"
                        x: 24
                        y: 280
                        width: parent.width - 48
                        height: 190
                        align: Qt.AlignCenter
                        wrap: true
                        size: 44
                        color: "#fff8d0"
                        lowerColor: "#ffb01f"
                    }
                }
                KitSparks { objectName: "Get_Merge_Particle"; x: 650; y: 240; reach: 260; atOnce: 14 }
                Arrow { objectName: "Left_Tab_Merge_Button"; x: 18; y: 234; picture: "Menu/Back" }
                Arrow { objectName: "Right_Tab_Merge_Button"; x: parent.width - 118; y: 234; picture: "Menu/Next" }
            }
            KitText { objectName: "Set_Tab_Merge_Notice"; x: 40; y: 664; width: 940; height: 90; align: Qt.AlignCenter; wrap: true; size: 32; color: "#756280"; sample: "Merge copies of this piece into the next better one." }

            KitWell { x: 30; y: 770; width: 960; height: 200 }
            KitButton { objectName: "Button_Merge_Count_Down"; x: 60; y: 800; width: 200; height: 140; colour: "Blue"; text: "−"; size: 84 }
            Label { objectName: "Set_Merge_Action_Count"; x: 280; y: 800; width: 460; height: 140; align: Qt.AlignCenter; shrink: true; size: 92; sample: "2" }
            KitButton { objectName: "Button_Merge_Count_Up"; x: 760; y: 800; width: 200; height: 140; colour: "Blue"; text: "+"; size: 84 }

            KitButton {
                objectName: "Button_Slot_Lock"
                x: 30
                y: 1012
                width: 380
                height: 186
                colour: "Blue"
                size: 46
                icon: locked.visible ? "Kit/Padlock" : "Kit/Padlock_Open"
                iconSize: 76
                labelName: "Set_Lang_Equip_Enchant_UI_Slot_Lock"
                sample: "Lock"

                Item { id: locked; objectName: "Get_Slot_Lock_On"; visible: false }
            }
            KitButton {
                objectName: "Merge_Button"
                x: 426
                y: 1012
                width: 564
                height: 186
                colour: "Yellow"
                size: 62
                labelName: "Set_Lang_Equip_Enchant_UI_Merge_Button"
                sample: "Merge"
            }
        }
    }
    KitCloseButton { objectName: "Close_Button"; x: card.x + card.width - 78; y: card.y - 34 }
}
