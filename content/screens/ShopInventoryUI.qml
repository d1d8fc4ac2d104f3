import QtQuick
import Larkspire

KitSheet {
    id: sheet

    component Tab: KitIconTab {
        property string subject

        objectName: "Tab_Button_" + subject
        width: 200
        chosenName: "Get_Active_Tab_Content_" + subject
        labelName: "Set_Lang_Shop_Inventory_UI_Tab_Button_" + subject
    }
    component Shelf: Item {
        property alias listName: list.objectName
        property alias columns: list.columns
        property bool hasNote: false

        anchors.fill: parent

        KitScroll {
            x: -6
            width: 1000
            height: parent.height + (parent.hasNote ? -74 : 6)  // cuts the last row, to show that the list scrolls

            SlotParent { id: list; width: 984; height: implicitHeight; columns: 1; spacing: 14; lineSpacing: 22; padding: 8 }
        }
    }
    component Note: KitText {
        y: parent.height - 66
        width: parent.width
        height: 84
        align: Qt.AlignCenter
        wrap: true
        shrink: true
        size: 25
        color: "#756280"
    }

    edge: 250
    closeName: "Button_Close"
    tabs: [
        Tab { subject: "Package"; icon: "Shop/Package_1"; sample: "Packs" },
        Tab { subject: "Diamond"; icon: "Items/Item_Diamond"; sample: "Diamonds" },
        Tab { subject: "Monthly"; icon: "Menu/Attendance_Month"; sample: "Monthly" },
        Tab { subject: "Ad"; icon: "Menu/Ad"; sample: "Free" },
        Tab { subject: "Mileage"; icon: "Items/Item_Mileage"; sample: "Mileage" }
    ]

    Shelf { id: packages; objectName: "Tab_Content_Package"; listName: "Slot_Content_Package"; hasNote: true }
    Shelf { id: diamonds; objectName: "Tab_Content_Diamond"; visible: false; listName: "Slot_Content_Item"; columns: 0; hasNote: true }
    Shelf {
        objectName: "Tab_Content_Monthly"
        visible: false
        listName: "Slot_Content_Monthly"
        hasNote: true

        Note { objectName: "Set_Lang_Shop_Inventory_UI_Warning_Monthly"; sample: "Days you miss arrive by mail." }
    }
    Shelf { objectName: "Tab_Content_Ad"; visible: false; listName: "Slot_Content_Ad"; columns: 3 }
    Shelf { objectName: "Tab_Content_Mileage"; visible: false; listName: "Slot_Content_Mileage"; columns: 3 }
    Note {
        visible: packages.visible || diamonds.visible
        objectName: "Set_Lang_Shop_Inventory_UI_Warning"
        sample: "Purchases wait in your mailbox."
    }

    KitPill {
        parent: sheet
        x: 50
        y: 168
        width: 270
        icon: "Items/Item_Mileage"
        labelName: "Set_Mileage_Amount"
        sample: "1,180"
    }
}
