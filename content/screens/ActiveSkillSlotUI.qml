import QtQuick
import Larkspire

Item {
    width: 158
    height: 158

    ButtonArea {
        objectName: "Add_Button"
        anchors.fill: parent
        scale: pressed ? .93 : 1

        Picture { anchors.fill: parent; picture: "Kit/Slot_Empty" }
        Item {
            anchors.fill: parent
            visible: !lock.visible

            Picture { objectName: "Set_Add_Icon"; anchors.centerIn: parent; width: 56; height: 56; picture: "Kit/Plus" }
        }
    }
    Item {
        id: skill

        anchors.fill: parent
        opacity: cast.pressed ? .8 : 1

        Picture { id: icon; objectName: "Set_Skill_Icon"; anchors.fill: parent; anchors.margins: -7 }
        Picture {
            objectName: "Set_Skill_Cool_Time_Gauge"
            visible: false
            anchors.fill: parent
            anchors.margins: 8
            picture: "Kit/Slot_Veil"
            fillWay: Picture.Radial
        }
        Label {
            objectName: "Set_Skill_Cool_Time_Count"
            visible: false
            sample: "9.3"
            anchors.fill: parent
            align: Qt.AlignCenter
            size: 48
        }
    }
    ButtonArea {
        id: cast

        objectName: "Active_Button"
        visible: false
        anchors.fill: parent

        // Flashes when the skill is ready again, so that players notice it while they watch the fight.
        onVisibleChanged: if (visible) ready.restart()
        Picture {
            id: gleam
            anchors.fill: parent
            anchors.margins: -5
            opacity: 0
            picture: "Kit/Slot_Ring"
        }
        ParallelAnimation {
            id: ready
            NumberAnimation { target: skill; property: "scale"; from: 1.16; to: 1; duration: 260; easing.type: Easing.OutBack }
            NumberAnimation { target: gleam; property: "opacity"; from: 1; to: 0; duration: 420 }
        }
    }

    // The ring shows that the player has tapped the skill and that it waits to be cast. During a cast, all equipped
    // skills have a ring.
    Item {
        objectName: "Get_Wait_Panel"
        visible: false
        anchors.fill: parent
        anchors.margins: -5

        Picture {
            id: ring

            anchors.fill: parent
            visible: icon.visible
            picture: "Kit/Slot_Ring"

            KitSway on scale { running: ring.visible; from: 1; to: 1.07; time: 260 }
        }
    }
    Picture {
        id: lock

        objectName: "Get_Lock_Panel"
        visible: false
        anchors.fill: parent
        picture: "Kit/Slot_Veil"

        ButtonArea { anchors.fill: parent }
        Picture { anchors.horizontalCenter: parent.horizontalCenter; y: 20; width: 68; height: 68; picture: "Kit/Padlock" }
        Label {
            objectName: "Set_Lock_Open_Level"
            sample: "Stage 1-20"
            x: 8
            y: 92
            width: parent.width - 16
            height: 50
            align: Qt.AlignCenter
            shrink: true
            size: 30
        }
    }
    Picture {
        objectName: "Get_Stop_Panel"
        visible: false
        anchors.fill: parent
        anchors.margins: 4
        picture: "Kit/Slot_Veil"

        Picture { anchors.centerIn: parent; width: 64; height: 64; picture: "Kit/Cross" }
    }
}
