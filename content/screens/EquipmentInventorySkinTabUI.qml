import QtQuick
import Larkspire

Item {
    anchors.fill: parent

    component Looks: KitScroll {
        property alias listName: list.objectName

        y: 108
        width: 996
        height: parent.height - y

        SlotParent { id: list; width: 984; height: implicitHeight; columns: 3; spacing: 16; padding: 6 }
    }

    Row {
        x: 6
        spacing: 12

        KitTab {
            objectName: "Button_Sub_Tab_Skin"
            width: 480
            chosenName: "Get_Active_Sub_Tab_Skin"
            labelName: "Set_Lang_Equipment_Inventory_UI_Button_Sub_Tab_Skin"
            sample: "Costumes"
        }
        KitTab {
            objectName: "Button_Sub_Tab_Skin_Weapon"
            width: 480
            chosenName: "Get_Active_Sub_Tab_Skin_Weapon"
            labelName: "Set_Lang_Equipment_Inventory_UI_Button_Sub_Tab_Skin_Weapon"
            sample: "Weapon looks"
        }
    }
    Looks { objectName: "Tab_Content_Skins"; listName: "Slot_Content_Skin" }
    Looks { objectName: "Tab_Content_Skin_Weapons"; visible: false; listName: "Slot_Content_Skin_Weapon" }
}
