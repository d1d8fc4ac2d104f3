// One of the top three players on a podium step. The name of the wreath's picture ends with the player's place, which
// decides the colour and the height of the step.
import QtQuick
import Larkspire

Item {
    id: champion

    property alias figureName: figures.objectName
    property alias zoom: figures.zoom
    property alias wreath: wreath.picture
    property alias wreathName: wreath.objectName
    property alias nameName: name.objectName
    property alias nameSample: name.sample
    property alias nameSize: name.size
    property bool isWhole: false         // the figure stands on top of the step, not behind it
    property var steps: [256, 222, 190]  // heights of the steps for the first, second and third place
    readonly property int place: Number(wreath.picture.slice(-1)) || 1
    readonly property real edge: height - steps[place - 1]

    width: 330
    height: 640

    Picture {
        anchors.horizontalCenter: parent.horizontalCenter
        y: champion.edge - height * .75
        width: 510 * champion.zoom
        height: width
        opacity: .7
        picture: champion.place === 1 ? "Effect/Glow/Gold" : "Effect/Glow/White"
    }
    Item {
        visible: champion.isWhole
        y: champion.edge - 56
        width: parent.width

        Picture { width: parent.width; height: 130; picture: "Kit/Step_" + champion.place }
        Rectangle { x: 5; y: 5; width: parent.width - 10; height: 120; radius: 22; color: "#70ffffff" }
        Picture { visible: figures.visible; x: 35; y: 2; width: parent.width - 70; height: 54; stretched: true; picture: "Effect/Shadow" }
    }
    Figures { id: figures; x: -60; width: parent.width + 120; height: champion.edge + (champion.isWhole ? -26 : 46); zoom: .86 }
    Picture { y: champion.edge; width: parent.width; height: parent.height - y + 30; picture: "Kit/Step_" + champion.place }
    Picture {
        id: wreath

        anchors.horizontalCenter: parent.horizontalCenter
        y: champion.edge + (champion.isWhole ? 30 : -52)
        width: champion.isWhole ? 210 : 132
        height: width * .85
        picture: "RankingUI/icon_place_1"
    }
    Label {
        id: name

        x: 12
        y: wreath.y + wreath.height - 4
        width: parent.width - 24
        height: size * 1.4
        align: Qt.AlignCenter
        shrink: true
        plain: true
        size: 34
    }
}
