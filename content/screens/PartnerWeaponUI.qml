import QtQuick
import Larkspire

Item {
    id: screen

    readonly property bool isEmpty: weapons.implicitHeight <= 2 * weapons.padding

    width: 1080
    height: parent ? parent.height : 1920

    KitBlackWall { objectName: "Back_Wall_Close" }
    Row {
        x: 62
        y: card.y - 84
        spacing: 6

        KitTab { objectName: "Tab_Button_List"; width: 236; chosenName: "Get_Active_Tab_Button_List"; labelName: "Set_Lang_Partner_Weapon_UI_Tab_Button_List"; sample: "Weapons" }
        KitTab { objectName: "Tab_Button_Dismantle"; width: 236; chosenName: "Get_Active_Tab_Button_Dismantle"; labelName: "Set_Lang_Partner_Weapon_UI_Tab_Button_Dismantle"; sample: "Take apart" }
    }
    KitPill { x: 580; y: card.y - 76; width: 176; icon: "Items/Item_Partner_Weapon_001"; labelName: "Set_Inventory_Count"; sample: "12/200" }
    KitPill { x: 784; y: card.y - 76; width: 176; iconName: "Set_Goods_Icon"; icon: "Items/Item_Diamond"; labelName: "Set_Goods_Amount"; sample: "3,150" }
    KitPanel {
        id: card

        x: 30
        y: screen.height - height - 60
        width: 1020
        height: screen.isEmpty ? 720 : Math.min(screen.height - 300, 1480)

        ButtonArea { anchors.fill: parent }  // taps on the panel don't close the screen, unlike taps beside the panel

        Item {
            objectName: "Window_List"
            anchors.fill: parent

            KitAvatar {
                x: 30
                y: 30
                width: 960
                height: 470
                centre: 250
                floor: 410
                figureSize: 320
                zoom: 1
                groundName: "Set_Grade_Ground"
                avatarName: "Get_Avatar"

                KitGlass {
                    x: 500
                    y: 20
                    width: 440
                    height: 430

                    KitSlot { x: 116; y: 24; width: 208; groundName: "Set_Equip_Background"; iconName: "Set_Equip_Icon"; icon: "Items/Item_Partner_Weapon_027"; starsName: "Set_Equip_Star" }
                    Label { objectName: "Set_Equip_Name"; sample: "Blossom Axe"; x: 16; y: 248; width: 408; height: 92; align: Qt.AlignCenter; shrink: true; size: 52; color: "#fffbe0"; lowerColor: "#ffc23a" }
                    Label { objectName: "Set_Equip_Level"; sample: "Lv.0"; x: 16; y: 340; width: 408; height: 64; align: Qt.AlignCenter; size: 42 }
                }
            }
            KitEmptySlots { x: 30; y: shelf.y; width: 960; height: shelf.height; list: weapons; size: 180 }
            KitScroll {
                id: shelf

                objectName: "Get_Weapon_Scroll"
                x: 30
                y: 516
                width: 972
                height: card.height - y - 210

                SlotParent { id: weapons; objectName: "Slot_Content_list"; width: 960; height: implicitHeight; columns: 5; spacing: 10; lineSpacing: 14; padding: 10 }
            }
            KitButton { objectName: "Button_Slot_Enchant"; x: 30; y: card.height - 196; width: 340; height: 166; colour: "Purple"; size: 46; labelName: "Set_Lang_Partner_Weapon_UI_Button_Slot_Enchant"; sample: "Enchant" }
            KitButton { objectName: "Button_Equip"; x: 384; y: card.height - 196; width: 606; height: 166; colour: "Yellow"; size: 58; labelName: "Set_Lang_Partner_Weapon_UI_Button_Equip"; sample: "Hand over" }
            KitButton { objectName: "Button_Un_Equip"; visible: false; x: 384; y: card.height - 196; width: 606; height: 166; colour: "Blue"; size: 58; labelName: "Set_Lang_Partner_Weapon_UI_Button_Un_Equip"; sample: "Take back" }
            KitPanel {
                objectName: "Get_Empty"
                visible: false
                anchors.fill: parent

                ButtonArea { anchors.fill: parent }
                KitEmpty { anchors.fill: parent; picture: "Speaker/Bardo"; labelName: "Set_Lang_Partner_Weapon_UI_Empty"; sample: "Not one weapon yet." }
            }
        }
        Item {
            objectName: "Window_Dismantle"
            visible: false
            anchors.fill: parent

            KitShowcase {
                id: forge

                x: 30
                y: 30
                width: 960
                height: card.height - 60
                ground: "Kit/Stage_6"
                figure: "Speaker/Bardo_Laughing"
                figureSize: Math.min(760, floor - 40)
                floor: Math.min(height - 270, height / 2 + 340)
                floating: false

                KitGlass {
                    x: 40
                    y: forge.floor - 20
                    width: 880
                    height: 250

                    Label { objectName: "Set_Lang_Partner_Weapon_UI_Dismantle_Later"; sample: "Take it apart?"; anchors.fill: parent; anchors.margins: 24; align: Qt.AlignCenter; wrap: true; shrink: true; size: 46 }
                }
            }
        }
    }
    KitCloseButton { objectName: "Button_Close"; x: card.x + card.width - 78; y: card.y - 34 }

    Item {
        objectName: "Window_Slot_Enchant"
        visible: false
        width: 1080
        height: screen.height

        KitBlackWall {}
        KitPopup {
            width: 860
            height: 880
            titleName: "Set_Slot_Enchant_Title"
            titleSample: "Enchant"
            closeName: "Win_Close_Button"

            KitEmpty { anchors.fill: parent; picture: "Speaker/Bardo"; labelName: "Set_Lang_Partner_Weapon_UI_Slot_Enchant_Later"; sample: "The small hammer is cooling." }
        }
    }
}
