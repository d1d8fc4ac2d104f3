import QtQuick
import Larkspire

// A package on a lit stage, with its contents beside it.
Item {
    width: 966
    height: 400

    component Content: Item {
        property int place

        objectName: "Get_Item_Panel_" + place
        x: 338 + place * 122
        y: 92
        width: 116
        height: 116

        Picture { objectName: "Set_Item_Frame_" + parent.place; anchors.fill: parent; picture: "Slot/Grade_3" }
        Picture { objectName: "Set_Item_Icon_" + parent.place; x: 12; y: 8; width: 92; height: 92; picture: "Items/Item_Diamond" }
        Label {
            objectName: "Set_Item_Desc_" + parent.place
            sample: "3,000"
            x: 4
            y: 78
            width: 108
            height: 36
            align: Qt.AlignCenter
            shrink: true
            size: 30
        }
        ButtonArea { objectName: "Button_Info_" + parent.place; anchors.fill: parent }
    }

    KitVisibleOnly {
        KitShowcase {
            objectName: "Get_Ware"
            // The package's picture decides the colour of its stage.
            ground: "Kit/Stage_" + ([2, 3, 4, 6, 5, 7, 2, 4][parseInt(figure.slice(-1)) - 1] ?? 4)
            figureName: "Set_Product_Icon"
            figure: "Shop/Package_4"
            anchors.fill: parent
            figureSize: 280
            centre: 170
            floor: 356
            floating: false
            turning: false

            Label {
                objectName: "Set_Package_Name"
                sample: "Dragon's breakfast"
                x: 338
                y: 14
                width: 600
                height: 74
                align: Qt.AlignLeft | Qt.AlignVCenter
                shrink: true
                size: 52
                color: "#fffbe0"
                lowerColor: "#ffd45e"
            }
            Content { place: 0 }
            Content { place: 1 }
            Content { place: 2 }
            Content { place: 3 }
            Content { place: 4 }
            Label {
                objectName: "Set_Limit"
                sample: "This week: 0/1"
                x: 338
                y: 232
                width: 240
                height: 60
                align: Qt.AlignLeft | Qt.AlignVCenter
                shrink: true
                size: 32
                color: "#f0e6ff"
            }
            KitMileage { id: mileage; objectName: "Get_Mileage_Panel"; x: 338; y: 300; amountName: "Set_Mileage_Amount" }
            KitButton {
                objectName: "Button_Purchase"
                // Only goods that cost money give mileage.
                colour: mileage.visible ? "Green" : "Blue"
                x: 584
                y: 236
                width: 358
                height: 136
                labelName: "Set_Price"
                sample: "$4.99"
                size: 56
            }
        }
    }
}
