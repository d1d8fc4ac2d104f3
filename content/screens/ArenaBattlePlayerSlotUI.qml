// A fighter: portrait, name, level and remaining HP. Arena duels don't show the level. The player's own card has a
// golden ring.
import QtQuick
import Larkspire

KitGlass {
    width: 388
    height: 88

    Picture { x: 8; y: 6; width: 76; height: 76; picture: "Slot/Grade_2" }
    Picture { objectName: "Set_Profile_Icon"; x: 14; y: 12; width: 64; height: 64 }
    Picture { objectName: "Get_Owner"; x: 5; y: 3; width: 82; height: 82; picture: "Kit/Slot_Ring" }
    Label {
        objectName: "Set_Nickname"
        sample: "Dawn Squire"
        plain: true
        x: 96
        y: 4
        width: 272 - level.implicitWidth
        height: 42
        align: Qt.AlignLeft | Qt.AlignVCenter
        shrink: true
        size: 30
    }
    Label {
        id: level

        objectName: "Set_Rank"
        sample: "Lv.87"
        x: 270
        y: 4
        width: 106
        height: 42
        align: Qt.AlignRight | Qt.AlignVCenter
        shrink: true
        size: 30
        color: "#fff6b0"
    }
    Picture {
        id: track

        readonly property real room: width - height

        x: 94
        y: 50
        width: 282
        height: 28
        picture: "Kit/Gauge"

        SliderArea {
            id: lost
            objectName: "Get_Gauge_Slider_White"
            enabled: false
            anchors.fill: parent
            anchors.margins: 4
            Rectangle { visible: lost.share > 0; width: height + track.room * lost.share; height: parent.height; radius: height / 2; color: "#ffedb2" }
        }
        SliderArea {
            id: life
            objectName: "Get_Gauge_Slider"
            enabled: false
            anchors.fill: parent
            anchors.margins: 4
            Picture { visible: life.share > 0; width: height + track.room * life.share; height: parent.height; picture: "Kit/Gauge_Green" }
        }
    }
}
