// An item in a shop: its picture on the colour of its grade, its name and amount, and a button with the price. Three
// fit into a row. With `isGrand`, for the most valuable items, it fills a row and shows its picture on a lit stage.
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

    width: 312
    height: 432

    states: State {
        when: ware.isGrand

        PropertyChanges { target: ware; width: 964 }
        PropertyChanges { target: ground; visible: false }
        PropertyChanges { target: icon; visible: false }  // the stage shows it instead
        PropertyChanges { target: name; x: 400; y: ware.height / 2 - 150; width: 540; align: Qt.AlignLeft | Qt.AlignVCenter; size: 48 }
        PropertyChanges { target: amount; y: name.y + 66; height: 90; size: 76 }
        PropertyChanges { target: limit; y: price.y + 70; width: 210 }
        PropertyChanges { target: face; height: ware.height }
        PropertyChanges { target: price; x: 620; y: name.y + 166; width: 320; height: 130; size: 54 }
    }

    KitVisibleOnly {
        id: sight

        Picture { id: ground; width: 312; height: 312; picture: "Kit/Tile_4" }
        Picture { id: icon; x: 156 - width / 2; y: 6; width: 148; height: width }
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
        Label { id: name; x: 12; y: 152; width: 288; height: 70; align: Qt.AlignCenter; wrap: true; shrink: true; size: 28 }
        Label { id: amount; x: name.x; y: 222; width: name.width; height: 44; align: name.align; shrink: true; size: 36; color: "#fff8d0"; lowerColor: "#ffb01f" }
        Label { id: limit; x: name.x; y: 264; width: name.width; height: 36; align: name.align; shrink: true; size: 26; color: "#e4dcff" }
        Item { id: face; width: ware.width; height: 312 }
        KitButton { id: price; objectName: "Button_Purchase"; y: 318; width: 312; height: 106; size: 42; iconSize: 52 }
    }
}
