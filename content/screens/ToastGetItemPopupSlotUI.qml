import QtQuick
import Larkspire

Item {
    width: 184
    height: 184

    Repeater {
        model: [ground.picture, icon.picture, stars.picture]  // loads the pictures before the items land
        Picture { x: 92; y: 92; width: 1; height: 1; picture: modelData }
    }
    Picture {
        objectName: "Get_Particle_Panel"
        anchors.centerIn: parent
        width: 250
        height: 250
        picture: "Effect/Burst/Gold"

        onVisibleChanged: if (visible) bursting.restart()
        NumberAnimation on scale { id: bursting; running: false; from: .2; to: 1.1; duration: 260; easing.type: Easing.OutCubic }
    }
    Item {
        objectName: "Get_Item_Panel"
        anchors.fill: parent

        onVisibleChanged: if (visible) landing.restart()
        NumberAnimation on scale { id: landing; running: false; from: 1.35; to: 1; duration: 200; easing.type: Easing.OutBack }

        Picture { id: ground; objectName: "Set_Item_Class_Background"; anchors.fill: parent; picture: "Slot/Grade_0" }
        Picture { id: icon; objectName: "Set_Item_Icon"; anchors.fill: parent; anchors.margins: 16 }
        Picture { id: stars; objectName: "Set_Star_Grade"; x: 18; y: 142; width: 148; height: 35 }
    }
    Item {
        objectName: "Get_Amount_Panel"
        anchors.fill: parent

        Label {
            objectName: "Set_Item_Amount"
            sample: "84.2K"
            x: 14
            y: 132
            width: 156
            height: 44
            align: Qt.AlignRight | Qt.AlignVCenter
            shrink: true
            size: 36
        }
    }
}
