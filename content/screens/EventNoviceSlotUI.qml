// A mission: its reward, goal and progress. Three missions fill a row. The last mission fills the rest of its row.
import QtQuick
import Larkspire

Item {
    id: mission

    readonly property int place: parent ? Array.prototype.indexOf.call(parent.children, mission) : 0
    readonly property int count: parent ? parent.visibleChildren.length : 5
    readonly property bool isLast: count > 1 && place === count - 1
    readonly property bool isReady: claim.interactable && !taken.visible
    readonly property real middle: (height - 250) / 2  // y of the middle of the reward

    width: isLast ? 984 - place % 3 * 333 : 318
    height: parent?.doorHeight ?? 640

    KitVisibleOnly {
        width: mission.width
        height: mission.height

        Picture {
            anchors.fill: parent
            picture: taken.visible ? "Kit/Card_Off" : "Kit/Stage_" + (mission.isLast ? 5 : 2 + Math.floor(mission.place * 3 / Math.max(1, mission.count - 1)))
        }
        Item {
            visible: !taken.visible
            anchors.fill: parent
            anchors.margins: 6
            clip: true

            Picture { x: parent.width / 2 - 330; y: mission.middle - 336; width: 660; height: 660; opacity: .3; picture: "Effect/Rays/White" }
            Picture { x: parent.width / 2 - 230; y: mission.middle - 236; width: 460; height: 460; opacity: .8; picture: "Effect/Glow/" + (mission.isReady || mission.isLast ? "Gold" : "White") }
        }
        SlotParent {
            objectName: "Slot_Content_Reward"
            x: (mission.width - implicitWidth) / 2
            y: mission.middle - height / 2
            width: Math.max(150, implicitWidth)
            height: implicitHeight
            scale: Math.min(1.4, (mission.width - 40) / width)
            columns: 4
            spacing: 10
        }
        Label {
            objectName: "Set_Title"
            sample: "Reach level 40"
            x: 18
            y: mission.height - 248
            width: mission.width - 36
            height: 130
            opacity: taken.visible ? .7 : 1
            align: Qt.AlignCenter
            wrap: true
            shrink: true
            size: mission.isLast ? 52 : 42
        }
        KitGauge { visible: !taken.visible; opacity: mission.isReady ? 0 : 1; x: 20; y: mission.height - 82; width: mission.width - 40; height: 52; size: mission.isLast ? 36 : 30; goldWhenFull: true; fillName: "Set_Progress_Gauge"; labelName: "Set_Progress_Count"; sample: "28/40" }
        Item {
            opacity: mission.isReady ? 1 : 0
            x: 16
            y: mission.height - 122
            width: mission.width - 32
            height: 108

            KitButton { id: claim; objectName: "Button_Claim"; anchors.fill: parent; size: 46; labelName: "Set_Lang_Event_Novice_Slot_UI_Button_Claim"; sample: "Claim" }
        }
        Picture { visible: mission.isReady; anchors.fill: parent; anchors.margins: -2; picture: "Kit/Slot_Ring" }
        Item {
            id: taken

            objectName: "Get_Claim_Layer"
            visible: false

            Picture { x: mission.width / 2 - 105; y: mission.middle - 105; width: 210; height: 210; picture: "Kit/Slot_Done" }
        }
    }
}
