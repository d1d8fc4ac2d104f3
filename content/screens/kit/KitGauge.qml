// A bar that fills from the left. `colour` is "Red", "Green", "Blue", "Yellow" or "Purple". The code sets the fill of
// the object named `fillName`.
import QtQuick
import Larkspire

Picture {
    id: gauge

    property string colour: "Blue"
    property alias fillName: bar.objectName
    property alias value: bar.fill
    property alias text: label.text
    property alias sample: label.sample
    property alias labelName: label.objectName
    property alias size: label.size
    property bool goldWhenFull: false

    picture: "Kit/Gauge"
    width: 300
    height: 32

    Picture {
        id: bar
        anchors.fill: parent
        anchors.margins: 4
        fill: 0
        picture: "Kit/Gauge_" + gauge.colour
    }
    Picture {
        visible: gauge.goldWhenFull && bar.fill >= 1
        anchors.fill: bar
        picture: "Kit/Gauge_Yellow"
    }
    Label {
        id: label
        anchors.fill: parent
        z: 1  // above items that a screen adds to the bar
        align: Qt.AlignCenter
        size: gauge.height * .72
    }
}
