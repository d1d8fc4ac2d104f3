// The HP bar of the current boss. The lighter part shows the HP that the boss has just lost.
import QtQuick
import Larkspire

Item {
    width: 1080
    height: parent ? parent.height : 1920

    Item {
        objectName: "Window_Life"
        x: 180
        y: 397
        width: 760
        height: 46

        Rectangle { anchors.fill: parent; radius: 23; color: "#2a173d" }
        Item {
            id: track

            readonly property real room: width - height  // difference in width between a full and an almost empty bar

            anchors.fill: parent
            anchors.margins: 6

            Rectangle { anchors.fill: parent; radius: height / 2; color: "#45214d" }
            SliderArea {
                id: lost
                objectName: "Get_Lost_Slider"
                enabled: false
                anchors.fill: parent
                Rectangle {
                    visible: lost.share > 0
                    width: parent.height + track.room * lost.share
                    height: parent.height
                    radius: height / 2
                    color: "#ffedb2"
                }
            }
            SliderArea {
                id: life
                objectName: "Get_Life_Slider"
                enabled: false
                anchors.fill: parent
                Rectangle {
                    visible: life.share > 0
                    width: parent.height + track.room * life.share
                    height: parent.height
                    radius: height / 2
                    color: "#ed3342"
                    Rectangle { x: 12; y: 6; width: parent.width - 24; height: 8; radius: 4; color: "white"; opacity: .35 }
                }
            }
            Rectangle { objectName: "Get_Hit"; opacity: 0; anchors.fill: parent; radius: height / 2; color: "white" }
        }
        Label {
            objectName: "Set_Boss_Name"
            sample: "Judge Jackgrin"
            y: -38
            width: parent.width
            height: 56
            align: Qt.AlignCenter
            shrink: true
            size: 50
        }
    }
}
