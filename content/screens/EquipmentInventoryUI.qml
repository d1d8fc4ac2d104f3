import QtQuick
import Larkspire

KitSheet {
    component Pieces: KitScroll {
        property alias listName: list.objectName

        visible: false
        width: 996
        height: parent.height

        SlotParent { id: list; width: 984; height: implicitHeight + 40; columns: 5; spacing: 14; lineSpacing: 16; padding: 14 }
    }
    // The two buttons below a list of gear.
    component ListButtons: Item {
        property alias setsName: sets.objectName
        property alias setsLabelName: sets.labelName
        property alias mergeName: merge.objectName
        property alias mergeLabelName: merge.labelName

        KitButton {
            id: sets

            width: 390
            height: 124
            colour: "Blue"
            icon: "Menu/Collection"
            iconSize: 72
            size: 40
            sample: "Sets"
        }
        KitButton { id: merge; x: 410; width: 590; height: 124; colour: "Yellow"; size: 50; sample: "Merge all" }
    }

    footerHeight: weapons.visible || helmets.visible || armour.visible || gloves.visible ? 124 : 0
    guideName: "Button_Guide"
    closeName: "Button_Close"
    tabs: [
        KitIconTab {
            objectName: "Tab_Button_Weapon"
            icon: "Items/Item_Weapon_20"
            chosenName: "Set_Tab_Content_Weapon"
            labelName: "Set_Lang_Equipment_Inventory_UI_Tab_Weapon"
            sample: "Weapons"
        },
        KitIconTab {
            objectName: "Tab_Button_Armor"
            icon: "Items/Item_Armor_14"
            chosenName: "Set_Tab_Content_Armor"
            labelName: "Set_Lang_Equipment_Inventory_UI_Tab_Armor"
            sample: "Armor"
        },
        KitIconTab {
            objectName: "Tab_Button_Glove"
            icon: "Items/Item_Glove_14"
            chosenName: "Set_Tab_Content_Glove"
            labelName: "Set_Lang_Equipment_Inventory_UI_Tab_Glove"
            sample: "Gloves"
        },
        KitIconTab {
            objectName: "Tab_Button_Helmet"
            icon: "Items/Item_Helmet_14"
            chosenName: "Set_Tab_Content_Helmet"
            labelName: "Set_Lang_Equipment_Inventory_UI_Tab_Helmet"
            sample: "Helmets"
        },
        KitIconTab {
            objectName: "Tab_Button_Skin"
            icon: "Menu/Skin"
            chosenName: "Set_Tab_Content_Skin"
            labelName: "Set_Lang_Equipment_Inventory_UI_Tab_Skin"
            sample: "Costumes"
        },
        KitIconTab {
            objectName: "Tab_Button_Inventory"
            icon: "Items/Item_Treasure_box_Tier5"
            chosenName: "Set_Tab_Content_Inventory"
            labelName: "Set_Lang_Equipment_Inventory_UI_Tab_Inventory"
            sample: "Bag"
        }
    ]
    footer: [
        ListButtons {
            visible: weapons.visible
            setsName: "Button_Collection_Weapon"
            setsLabelName: "Set_Lang_Equipment_Inventory_UI_Button_Collection_Weapon"
            mergeName: "Button_Batch_Merge_Weapon"
            mergeLabelName: "Set_Lang_Equipment_Inventory_UI_Button_Batch_Merge_0"
        },
        ListButtons {
            visible: armour.visible
            setsName: "Button_Collection_Armor"
            setsLabelName: "Set_Lang_Equipment_Inventory_UI_Button_Collection_Armor"
            mergeName: "Button_Batch_Merge_Armor"
            mergeLabelName: "Set_Lang_Equipment_Inventory_UI_Button_Batch_Merge_1"
        },
        ListButtons {
            visible: gloves.visible
            setsName: "Button_Collection_Glove"
            setsLabelName: "Set_Lang_Equipment_Inventory_UI_Button_Collection_Glove"
            mergeName: "Button_Batch_Merge_Glove"
            mergeLabelName: "Set_Lang_Equipment_Inventory_UI_Button_Batch_Merge_2"
        },
        ListButtons {
            visible: helmets.visible
            setsName: "Button_Collection_Helmet"
            setsLabelName: "Set_Lang_Equipment_Inventory_UI_Button_Collection_Helmet"
            mergeName: "Button_Batch_Merge_Helmet"
            mergeLabelName: "Set_Lang_Equipment_Inventory_UI_Button_Batch_Merge_3"
        }
    ]

    Pieces { id: weapons; objectName: "Tab_Content_Weapon"; visible: true; listName: "Slot_Content_Weapon" }
    Pieces { id: armour; objectName: "Tab_Content_Armor"; listName: "Slot_Content_Armor" }
    Pieces { id: gloves; objectName: "Tab_Content_Glove"; listName: "Slot_Content_Glove" }
    Pieces { id: helmets; objectName: "Tab_Content_Helmet"; listName: "Slot_Content_Helmet" }
    Item { objectName: "Tab_Content_Skin"; visible: false; anchors.fill: parent }
    Item { objectName: "Tab_Content_Inventory"; visible: false; anchors.fill: parent }
}
