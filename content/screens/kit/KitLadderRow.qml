// An entry of a ranking: the place, the name and the score. `own` paints it in gold, for the player's own entry.
import QtQuick
import Larkspire

Item {
    id: row

    property bool own: false
    property alias placeSample: place.sample
    property alias placeName: place.objectName
    property alias face: face.picture
    property alias faceName: face.objectName
    property alias name: name.text
    property alias nameSample: name.sample
    property alias nameName: name.objectName
    property alias scoreSample: score.sample
    property alias scoreName: score.objectName
    readonly property bool hasFace: face.picture !== "" || face.objectName !== ""
    readonly property real lip: own ? 12 : 0

    width: 984
    height: 112

    Picture { anchors.fill: parent; picture: row.own ? "Kit/Button_Yellow" : "Kit/Card" }
    Item {
        width: parent.width
        height: parent.height - row.lip

        Picture { visible: !row.own; x: 22; y: 17; width: 126; height: parent.height - 34; picture: "Kit/Place" }
        Label {
            id: place
            x: 30
            width: row.own ? 180 : 110
            height: parent.height
            align: Qt.AlignCenter
            shrink: true
            size: 50
        }
        Picture { id: face; x: row.own ? 218 : 164; anchors.verticalCenter: parent.verticalCenter; width: 96; height: 96 }
        Label {
            id: name
            x: (row.own ? 226 : 176) + (row.hasFace ? 104 : 0)
            width: score.x - x - 16
            height: parent.height
            align: Qt.AlignLeft | Qt.AlignVCenter
            body: !row.own
            shrink: true
            plain: true
            size: row.own ? 42 : 38
            color: row.own ? "white" : "#4a3566"
        }
        Label {
            id: score
            x: row.width - 290
            width: 262
            height: parent.height
            align: Qt.AlignRight | Qt.AlignVCenter
            shrink: true
            size: 50
            color: "#fff8d0"
            lowerColor: "#ffb01f"
        }
    }
}
