import QtQuick
import Larkspire

Item {
    id: slot

    width: 158
    height: 158

    ButtonArea {
        objectName: "Add_Button"
        anchors.fill: parent
        scale: pressed ? .93 : 1

        Picture { anchors.fill: parent; picture: "Kit/Slot_Empty" }
        Picture { anchors.centerIn: parent; width: 56; height: 56; opacity: .8; picture: "Kit/Plus" }
    }
    Item {
        objectName: "Get_Skill"
        anchors.fill: parent
        scale: cast.pressed ? .93 : 1

        Picture { objectName: "Set_Skill_Icon"; anchors.fill: parent; anchors.margins: -7 }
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
    ButtonArea { id: cast; objectName: "Active_Button"; visible: false; anchors.fill: parent }

    // Chosen for the next blow.
    Picture {
        objectName: "Get_Wait_Panel"
        visible: false
        anchors.fill: parent
        anchors.margins: -5
        picture: "Kit/Slot_Ring"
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
