// A ware on a shelf: its picture on the colour of its grade, what it is, and the button with the price. Small ones stand
// three in a row. What is worth most in its series is `isGrand`: it takes the row, in its own light, as a bundle does.
import QtQuick
import Larkspire
import "KitTones.js" as KitTones

Item {
    id: ware

    property alias groundName: ground.objectName
    property alias ground: ground.picture
    property alias iconName: icon.objectName
    property alias icon: icon.picture
    property alias iconTop: icon.y
    property alias iconSize: icon.width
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
    property bool isGrand: false
    property string stage: "Kit/Stage_" + KitTones.gradeOf(ground.picture)
    readonly property real shelf: sight.scroll ? sight.scroll.height : 1228
    default property alias content: face.data

    width: isGrand ? 964 : 312
    height: 432

    KitInSight {
        id: sight

        Picture { id: ground; visible: !ware.isGrand; width: 312; height: 312; picture: "Kit/Tile_4" }
        Picture { id: icon; visible: !ware.isGrand; x: 156 - width / 2; y: 6; width: 148; height: width }
        Loader {
            active: ware.isGrand
            anchors.fill: parent
            sourceComponent: KitShowcase {
                ground: ware.stage
                figure: ware.icon
                figureSize: Math.min(height * .76, 370)
                centre: 200
                floor: height * .9
                floating: false
                turning: false
            }
        }
        Label {
            id: name
            x: ware.isGrand ? 400 : 12
            y: ware.isGrand ? ware.height / 2 - 150 : 152
            width: ware.isGrand ? 540 : 288
            height: 70
            align: ware.isGrand ? Qt.AlignLeft | Qt.AlignVCenter : Qt.AlignCenter
            wrap: true
            shrink: true
            size: ware.isGrand ? 48 : 28
        }
        Label {
            id: amount
            x: name.x
            y: ware.isGrand ? name.y + 66 : 222
            width: name.width
            height: ware.isGrand ? 90 : 44
            align: name.align
            shrink: true
            size: ware.isGrand ? 76 : 36
            color: "#fff8d0"
            lowerColor: "#ffb01f"
        }
        Label {
            id: limit
            x: name.x
            y: ware.isGrand ? price.y + 70 : 264
            width: ware.isGrand ? 210 : 288
            height: 36
            align: name.align
            shrink: true
            size: 26
            color: "#e4dcff"
        }
        Item { id: face; width: parent.width; height: ware.isGrand ? parent.height : 312 }
        KitButton {
            id: price
            objectName: "Button_Purchase"
            x: ware.isGrand ? 620 : 0
            y: ware.isGrand ? name.y + 166 : 318
            width: ware.isGrand ? 320 : 312
            height: ware.isGrand ? 130 : 106
            size: ware.isGrand ? 54 : 42
            iconSize: 52
        }
    }
}
