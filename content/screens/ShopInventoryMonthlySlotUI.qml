import QtQuick
import Larkspire

// A monthly package: what it gives at once and every day, and the buttons to buy it and to claim a day's gift.
Item {
    width: 966
    height: 486

    component Gifts: Item {
        property alias labelName: label.objectName
        property alias sample: label.sample
        property alias listName: list.objectName

        x: 330
        width: 620
        height: 120

        Label {
            id: label
            width: 190
            height: parent.height
            align: Qt.AlignLeft | Qt.AlignVCenter
            shrink: true
            size: 34
            color: "#f0e6ff"
        }
        SlotParent { id: list; x: 200; width: 520; height: 150; columns: 3; spacing: 10; scale: .78; transformOrigin: Item.TopLeft }
    }

    KitVisibleOnly {
        KitShowcase {
            anchors.fill: parent
            groundName: "Set_Ground"
            figureName: "Set_Icon"
            figure: "Items/Item_Diamond"
            figureSize: 230
            centre: 164
            floor: 330
            floating: false
            turning: false

            Label {
                objectName: "Set_Monthly_Name"
                sample: "Thirty breakfasts"
                x: 330
                y: 14
                width: 610
                height: 74
                align: Qt.AlignLeft | Qt.AlignVCenter
                shrink: true
                size: 52
                color: "#fffbe0"
                lowerColor: "#ffd45e"
            }
            Gifts { y: 92; labelName: "Set_Lang_Shop_Inventory_Monthly_Slot_UI_Immediately"; sample: "At once"; listName: "Slot_Content_Immediately" }
            Gifts { y: 218; labelName: "Set_Lang_Shop_Inventory_Monthly_Slot_UI_Daily"; sample: "Every day"; listName: "Slot_Content_Daily" }
            Label {
                objectName: "Set_Total_Day"
                sample: "29 days left"
                x: 24
                y: 386
                width: 290
                height: 60
                align: Qt.AlignCenter
                shrink: true
                size: 36
                color: "#ffe9a0"
            }
            Row {
                x: 330
                y: 346
                width: 612
                spacing: 14
                layoutDirection: Qt.RightToLeft

                KitButton { objectName: "Button_Claim"; width: 299; height: 120; colour: "Yellow"; labelName: "Set_Button_Claim"; sample: "Claim"; size: 48 }
                KitButton { objectName: "Button_Purchase"; width: 299; height: 120; labelName: "Set_Price"; sample: "$4.99"; size: 48 }
            }
        }
    }
}
