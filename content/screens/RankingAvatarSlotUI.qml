import QtQuick
import Larkspire

KitChampion {
    id: champion

    height: parent ? parent.height : 640
    // The entries are created in the order of the places. This moves the first place to the middle.
    transform: Translate { x: [355, -355, 0][champion.place - 1] }
    figureName: "Get_Avatar"
    wreathName: "Set_Ranking"
    nameName: "Set_Nickname"
    nameSample: "Kingfisher"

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
