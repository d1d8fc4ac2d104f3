// A small ware on a shelf: its picture on the colour of its grade, what it is, and below it the button with the price.
import QtQuick
import Larkspire

Item {
    id: ware

    property alias groundName: ground.objectName
    property alias ground: ground.picture
    property alias iconName: icon.objectName
    property alias icon: icon.picture
    property alias iconTop: icon.y
    property alias nameName: name.objectName
    property alias nameSample: name.sample
    property alias amountName: amount.objectName
    property alias amountSample: amount.sample
    property alias limitName: limit.objectName
    property alias limitSample: limit.sample
    property alias buttonName: price.objectName
    property alias priceName: price.labelName
    property alias priceSample: price.sample
    property alias priceIconName: price.iconName
    property alias priceIcon: price.icon
    property alias colour: price.colour
    default property alias content: face.data

    width: 312
    height: 432

    KitInSight {
        Picture { id: ground; width: 312; height: 312; picture: "Kit/Tile_4" }
        Picture { id: icon; x: 82; y: 6; width: 148; height: 148 }
        Label {
            id: name
            x: 12
            y: 152
            width: 288
            height: 70
            align: Qt.AlignCenter
            wrap: true
            shrink: true
            size: 28
        }
        Label {
            id: amount
            x: 12
            y: 222
            width: 288
            height: 44
            align: Qt.AlignCenter
            shrink: true
            size: 36
            color: "#fff8d0"
            lowerColor: "#ffb01f"
        }
        Label {
            id: limit
            x: 12
            y: 264
            width: 288
            height: 36
            align: Qt.AlignCenter
            shrink: true
            size: 26
            color: "#e4dcff"
        }
        Item { id: face; width: 312; height: 312 }
        KitButton {
            id: price
            objectName: "Button_Purchase"
            y: 318
            width: 312
            height: 106
            size: 42
            iconSize: 52
        }
    }
}
