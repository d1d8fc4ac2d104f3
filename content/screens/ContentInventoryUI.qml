import QtQuick
import Larkspire

KitSheet {
    component Doors: Item {
        property alias listName: list.objectName
        property alias entries: list

        anchors.fill: parent

        KitScroll {
            width: 996
            height: parent.height

            SlotParent { id: list; width: 984; height: implicitHeight; columns: 1; spacing: 18; padding: 4 }
        }
    }

    edge: Math.max(596, height - 1316)  // the sheet has room for four entries
    closeName: "Button_Close"
    tabs: [
        KitTab {
            objectName: "Tab_Button_First"
            width: 330
            chosenName: "Get_Acitve_Tab_Button_First"
            labelName: "Set_Lang_Content_Inventory_UI_Tab_Button_First"
            sample: "Adventures"
        },
        KitTab {
            objectName: "Tab_Button_Second"
            width: 330
            chosenName: "Get_Active_Tab_Button_Second"
            labelName: "Set_Lang_Content_Inventory_UI_Tab_Button_Second"
            sample: "Challenges"
        }
    ]

    Doors { objectName: "Tab_Content_First"; listName: "Slot_Content_First_List" }
    Doors {
        id: challenges

        objectName: "Tab_Content_Second"
        visible: false
        listName: "Slot_Content_Second_List"

        // Shows Nadir, the host of the duels, which are the first entry in this list.
        KitPageFiller {
            list: challenges.entries
            picture: "Speaker/Nadir"
            labelName: "Set_Lang_Content_Inventory_UI_Challenges_Desc"
            sample: "Two of us are waiting. Before six, if you please."
        }
    }
}
