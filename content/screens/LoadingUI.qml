import QtQuick
import Larkspire

Item {
    width: 1080
    height: parent ? parent.height : 1920

    Picture {
        anchors.fill: parent
        stretched: true
        picture: "Title/Scene"
    }
    Item {
        // Moves down with the landscape, which is stretched on taller screens.
        y: (parent.height - 1920) * .35
        width: 1080
        height: 1920

        Drifting { y: 330; size: 1; from: -420; seconds: 90; start: .75 }
        Drifting { y: 520; size: .6; from: -420; seconds: 140; start: .3 }
        Layer { picture: "Title/Dragon"; rise: 8; seconds: 2.6 }
        Layer { picture: "Title/Monsters" }
        Layer { picture: "Title/Partners" }
        Layer { picture: "Title/Hero"; rise: 16; seconds: 1.9 }
        Repeater {
            model: 18
            Mote { seed: index }
        }
        Logo { objectName: "Set_logo_Image_Korean"; picture: "Title/Logo_Korean" }
        Logo { objectName: "Set_logo_Image_Taiwan"; picture: "Title/Logo_Taiwan" }
        Logo { objectName: "Set_logo_Image_Japanese"; picture: "Title/Logo_Japanese" }
        Logo { objectName: "Set_logo_Image_English"; picture: "Title/Logo_English" }
    }
    Item {
        y: parent.height - 226
        width: 1080
        height: 108

        Label {
            objectName: "Set_Patch_Step"
            sample: "Waking the heroes ..."
            x: 90
            width: 700
            shrink: true
            size: 36
        }
        Label {
            objectName: "Set_Loading_Count"
            sample: "60%"
            x: 790
            width: 200
            align: Qt.AlignRight
            size: 36
        }
        KitGauge {
            fillName: "Set_Loading_Gauge"
            colour: "Yellow"
            x: 80
            y: 60
            width: 920
            height: 48
        }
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

    // Loads the pictures of the black wall that follows, so that it appears at once.
    Picture { width: 1; height: 1; picture: "Effect/Glow/Violet" }
    Picture { width: 1; height: 1; picture: "Menu/Battle_Field" }

    component Logo: Picture {
        x: 2
        y: 112
        width: 1087
        height: 439
    }
    // A layer of the scene; some layers float up and down.
    component Layer: Picture {
        id: layer
        property real rise: 0
        property real seconds: 1

        width: 1080
        height: 1920

        KitSway on y { running: layer.rise > 0; from: 0; to: -layer.rise; time: layer.seconds * 1000 }
    }
    // A spark that rises from the ground and fades.
    component Mote: Picture {
        id: mote
        property int seed: 0
        property real way: 0
        property real age: (way + seed * .618) % 1

        x: (seed * 397) % 1080 + Math.sin(age * 5 + seed) * 40
        y: 1240 - age * (500 + seed * 67 % 300)
        width: 20 + seed * 13 % 30
        height: width
        opacity: Math.sin(age * Math.PI)
        picture: "Title/Mote"

        NumberAnimation on way { from: 0; to: 1; duration: 9000 + mote.seed * 700; loops: Animation.Infinite }
    }
    component Drifting: Picture {
        id: cloud
        property real size: 1
        property real from: 0
        property real seconds: 60
        property real start: 0
        property real way: 0

        x: from + (1080 - from) * ((start + way) % 1)
        width: 480 * size
        height: 240 * size
        picture: "Title/Cloud"

        NumberAnimation on way { from: 0; to: 1; duration: cloud.seconds * 1000; loops: Animation.Infinite }
    }
}
