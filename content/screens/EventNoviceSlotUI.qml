// A mission as a door of a calendar: its prize, the goal, the way there. The last one of a group takes what is left of its row.
import QtQuick
import Larkspire

Item {
    id: mission

    readonly property int place: parent ? Array.prototype.indexOf.call(parent.children, mission) : 0
    readonly property int count: parent ? parent.visibleChildren.length : 10
    readonly property bool isLast: count > 1 && place === count - 1
    readonly property bool isReady: claim.interactable && !taken.visible

    width: isLast ? 984 - place % 3 * 333 : 318
    height: 314

    KitInSight {
        width: mission.width
        height: mission.height

        Picture { anchors.fill: parent; picture: taken.visible ? "Kit/Card_Off" : "Kit/Tile_" + (mission.isLast ? 5 : 2 + Math.floor(mission.place * 3 / Math.max(1, mission.count - 1))) }
        Picture { visible: mission.isReady || (mission.isLast && !taken.visible); x: mission.width / 2 - 190; y: -100; width: 380; height: 380; opacity: .8; picture: "Effect/Glow/Gold" }
        SlotParent { objectName: "Slot_Content_Reward"; x: (mission.width - implicitWidth) / 2; y: 14; width: Math.max(150, implicitWidth); height: implicitHeight; columns: 4; spacing: 10 }
        Label {
            objectName: "Set_Title"
            sample: "Reach level 40"
            x: 16
            y: 164
            width: mission.width - 32
            height: mission.isReady ? 60 : 78
            opacity: taken.visible ? .7 : 1
            align: Qt.AlignCenter
            wrap: true
            shrink: true
            size: mission.isLast ? 40 : 31
        }
        KitGauge { visible: !taken.visible; opacity: mission.isReady ? 0 : 1; x: 20; y: 246; width: mission.width - 40; height: 44; size: 30; goldWhenFull: true; fillName: "Set_Progress_Gauge"; labelName: "Set_Progress_Count"; sample: "28/40" }
        Item {
            opacity: mission.isReady ? 1 : 0
            x: 14
            y: 226
            width: mission.width - 28
            height: 84

            KitButton { id: claim; objectName: "Button_Claim"; anchors.fill: parent; size: 40; labelName: "Set_Lang_Event_Novice_Slot_UI_Button_Claim"; sample: "Claim" }
        }
        Picture { visible: mission.isReady; anchors.fill: parent; anchors.margins: -7; picture: "Kit/Slot_Ring" }
        Item {
            id: taken

            objectName: "Get_Claim_Layer"
            visible: false

            Picture { x: mission.width / 2 - 75; y: 14; width: 150; height: 150; picture: "Kit/Slot_Done" }
        }
    }
}
