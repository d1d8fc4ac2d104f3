// A popup with a host who looks over its upper edge. Children are placed on the popup's panel.
import QtQuick
import Larkspire

Item {
    id: hosted

    property alias host: face.picture
    property alias hostName: face.pictureName
    property alias titleName: paper.titleName
    property alias titleSample: paper.titleSample
    property alias closeName: paper.closeName
    default property alias content: paper.content
    property real paperHeight: 600

    readonly property real faceSize: 440
    readonly property real highest: parent.height - faceSize - 30  // largest `paperHeight` that fits on the screen

    anchors.centerIn: parent
    width: 780
    height: 600

    KitFigure {
        id: face

        anchors.horizontalCenter: parent.horizontalCenter
        width: hosted.faceSize
        height: hosted.faceSize
        tone: "Violet"

        onVisibleChanged: if (visible) rising.restart()
        NumberAnimation { id: rising; target: face; property: "lift"; from: 0; to: 1; duration: 300; easing.type: Easing.OutBack }

        property real lift: 1
        y: paper.y + 40 - height * lift
    }
    KitPopup {
        id: paper

        anchors.verticalCenterOffset: hosted.faceSize / 2 - 30
        width: hosted.width
        height: hosted.paperHeight
    }
}
