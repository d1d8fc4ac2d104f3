import QtQuick
import Larkspire

KitSheet {
    component Skills: Item {
        property alias listName: list.objectName
        property alias columns: list.columns
        property alias entries: list

        anchors.fill: parent

        KitScroll {
            width: 996
            height: parent.height

            SlotParent { id: list; width: 984; height: implicitHeight + 50; columns: 3; spacing: 20; padding: 13 }
        }
    }

    footerHeight: 124
    guideName: "Button_Guide"
    closeName: "Button_Close"
    tabs: [
        KitIconTab {
            objectName: "Tab_Button_Active_Skill"
            width: 250
            icon: "Items/Item_Skill_Active_02"
            chosenName: "Set_Tab_Content_Active_Skill"
            labelName: "Set_Lang_Skill_Inventory_UI_Tab_Button_Active_Skill"
            sample: "Attacks"
        },
        KitIconTab {
            objectName: "Tab_Button_Passive_Skill"
            width: 250
            icon: "Items/Item_Skill_Passive_01"
            chosenName: "Set_Tab_Content_Passive_Skill"
            labelName: "Set_Lang_Skill_Inventory_UI_Tab_Button_Passive_Skill"
            sample: "Talents"
        }
    ]
    footer: [
        KitButton {
            objectName: "Button_Collection"
            width: 390
            height: 124
            colour: "Blue"
            icon: "Menu/Collection"
            iconSize: 72
            size: 40
            labelName: "Set_Lang_Skill_Inventory_UI_Button_Collection"
            sample: "Sets"
        },
        KitButton {
            objectName: "Button_Equip"
            x: 410
            width: 590
            height: 124
            colour: "Yellow"
            size: 50
            labelName: "Set_Lang_Skill_Inventory_UI_Button_Equip"
            sample: "Choose five"
        }
    ]

    Skills { objectName: "Tab_Content_Active_Skill"; listName: "Slot_Content_Active_Skill" }
    Skills {
        id: passive

        objectName: "Tab_Content_Passive_Skill"
        visible: false
        listName: "Slot_Content_Passive_Skill"
        columns: 2

        KitPageFiller {
            list: passive.entries
            picture: "Speaker/Brunhild"
            labelName: "Set_Lang_Skill_Inventory_UI_Passive_Desc"
            sample: "These work without shouting!"
        }
    }
}
