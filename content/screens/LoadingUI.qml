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
    Repeater {
        // The neighbours from the first meadows, by the point they stand on; the near ones last.
        model: [
            { name: "Duskwing", x: 800, y: 860, size: .8, shadow: 120 },
            { name: "CragGolem", x: 600, y: 1010, size: 1.1, shadow: 330 },
            { name: "Mossling", x: 290, y: 1060, size: 1, shadow: 230 },
            { name: "Buttoncap", x: 800, y: 1340, size: 1.4, shadow: 230 },
            { name: "Dewdrop", x: 360, y: 1450, size: 1.6, shadow: 380 }
        ]
        Item {
            id: monster
            required property var modelData
            x: modelData.x
            y: modelData.y

            Rectangle {
                x: -width / 2
                y: -width / 2 - 4
                width: monster.modelData.shadow
                height: width
                radius: width / 2
                color: "#402a173d"
                transform: Scale { yScale: .24; origin.y: monster.modelData.shadow / 2 }
            }
            Picture {
                x: -270 * monster.modelData.size
                y: -460 * monster.modelData.size
                width: 540 * monster.modelData.size
                height: 490 * monster.modelData.size
                picture: "Monster/" + monster.modelData.name
            }
        }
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
