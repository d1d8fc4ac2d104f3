// A lit stage for one thing, such as an item, a skill or an offer. The number at the end of `ground` is the grade,
// which decides the colour of the light. Children are painted in front.
import QtQuick
import Larkspire
import "KitTones.js" as KitTones

Item {
    id: stage

    property alias ground: ground.picture      // "Kit/Stage_1" to "Kit/Stage_7"
    property alias groundName: ground.objectName
    property alias figure: figure.picture
    property alias figureName: figure.objectName
    property real figureSize: height * .66
    property real floor: height * .8           // y of the shadow
    property real centre: width / 2
    property bool floating: true
    property bool turning: true                // whether the rays turn; usually not in lists
    default property alias content: front.data

    width: 960
    height: 560

    Picture { id: ground; anchors.fill: parent; picture: "Kit/Stage_5" }
    Item {
        anchors.fill: parent
        anchors.margins: 6
        clip: true

        Item {
            x: stage.centre - 6
            y: stage.floor - 6

            Picture {
                x: -width / 2
                y: -stage.figureSize * .55 - height / 2
                width: stage.height * 1.9
                height: width
                opacity: .34
                picture: "Effect/Rays/White"

                RotationAnimation on rotation { from: 0; to: 360; duration: 40000; loops: Animation.Infinite; running: stage.turning && stage.visible }
            }
            Picture {
                x: -width / 2
                y: -stage.figureSize * .5 - height / 2
                width: stage.figureSize * 1.9
                height: width
                opacity: .8
                picture: KitTones.glowOf(ground.picture)
            }
            Picture {
                x: -width / 2
                y: -height / 2
                width: stage.figureSize * 1.5
                height: width * .41
                stretched: true
                opacity: .9
                picture: KitTones.circleOf(ground.picture)
            }
            Picture {
                x: -width / 2
                y: -height / 2
                width: stage.figureSize * .8
                height: width * .26
                stretched: true
                picture: "Effect/Shadow"
            }
        }
    }
    Item {
        x: stage.centre - width / 2
        y: stage.floor - height - (stage.floating ? 14 : -6)
        width: stage.figureSize
        height: width

        Picture { id: figure; anchors.fill: parent }
        transform: Translate {
            KitSway on y { running: stage.floating && stage.visible; from: 0; to: -14; time: 1400 }
        }
    }
    Item { id: front; anchors.fill: parent }
}
