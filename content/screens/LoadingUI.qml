import QtQuick
import Larkspire

Item {
    width: 1080
    height: parent ? parent.height : 1920

    Picture {
        anchors.fill: parent
        stretched: true
        picture: "Map/Map_01"
    }
    Picture {
        y: parent.height - height
        width: 1080
        height: 600
        stretched: true
        picture: "Kit/Dim_Bottom"
    }
    Picture {
        width: 1080
        height: 330
        stretched: true
        picture: "Kit/Dim_Top"
    }
    Label {
        anchors.horizontalCenter: parent.horizontalCenter
        y: 250
        rotation: -4
        text: "Larkspire"
        size: 170
        color: "#fff8d0"
        lowerColor: "#ffae26"
    }
    Label {
        objectName: "Set_Patch_Step"
        sample: "Waking the heroes ..."
        x: 90
        y: parent.height - 330
        width: 700
        shrink: true
        size: 36
    }
    Label {
        objectName: "Set_Loading_Count"
        sample: "60%"
        x: 790
        y: parent.height - 330
        width: 200
        align: Qt.AlignRight
        size: 36
    }
    KitGauge {
        fillName: "Set_Loading_Gauge"
        colour: "Yellow"
        x: 80
        y: parent.height - 270
        width: 920
        height: 48
    }
    Label {
        objectName: "Set_Copyright"
        text: "Larkspire"
        x: 80
        y: parent.height - 96
        size: 26
        color: "#d8ceff"
    }
    Label {
        objectName: "Set_Version"
        sample: "v.1.0.0"
        x: 600
        y: parent.height - 96
        width: 400
        align: Qt.AlignRight
        size: 26
        color: "#d8ceff"
    }
}
