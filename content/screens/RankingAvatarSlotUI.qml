// One of the first three on his step; the wreath with his place gives the step its metal and height.
import QtQuick
import Larkspire

Item {
    id: champion

    readonly property int place: Number(wreath.picture.slice(-1)) || 1
    readonly property real edge: height - [256, 222, 190][place - 1]

    width: 330
    height: parent ? parent.height : 640
    // Made in the order of their places, but the winner stands in the middle.
    transform: Translate { x: [355, -355, 0][champion.place - 1] }

    Picture {
        anchors.horizontalCenter: parent.horizontalCenter
        y: champion.edge - 330
        width: 440
        height: 440
        opacity: .7
        picture: champion.place === 1 ? "Effect/Glow/Gold" : "Effect/Glow/White"
    }
    Figures { objectName: "Get_Avatar"; x: -60; width: 450; height: champion.edge + 46; zoom: .86 }
    Picture { y: champion.edge; width: parent.width; height: parent.height - y + 30; picture: "Kit/Step_" + champion.place }
    Picture { id: wreath; objectName: "Set_Ranking"; x: 99; y: champion.edge - 52; width: 132; height: 112; picture: "RankingUI/icon_place_1" }
    Label {
        objectName: "Set_Nickname"
        sample: "Kingfisher"
        x: 12
        y: champion.edge + 56
        width: parent.width - 24
        height: 48
        align: Qt.AlignCenter
        shrink: true
        plain: true
        size: 34
    }
    Label {
        objectName: "Set_Point"
        sample: "10-3"
        x: 12
        y: champion.edge + 100
        width: parent.width - 24
        height: 60
        align: Qt.AlignCenter
        shrink: true
        size: 46
        color: "#fff8d0"
        lowerColor: "#ffe07a"
    }
}
