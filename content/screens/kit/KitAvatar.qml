// An animated character on a lit stage, with an optional name. Children are painted in front.
import QtQuick
import Larkspire

KitShowcase {
    id: stage

    property alias avatarName: figures.objectName
    property alias nameName: name.objectName
    property alias nameSample: name.sample
    property alias zoom: figures.zoom

    height: 640
    figureSize: 420
    floor: 500
    floating: false

    Figures { id: figures; x: stage.centre - width / 2; width: 600; height: stage.floor; zoom: 1.3 }
    Label {
        id: name

        x: 120
        y: stage.height - 100
        width: parent.width - 240
        height: 80
        align: Qt.AlignCenter
        shrink: true
        size: 58
        color: "#fffbe0"
        lowerColor: "#ffc23a"
    }
}
