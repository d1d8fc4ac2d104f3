import QtQuick
import Larkspire

Item {
    id: slot

    readonly property bool isOwn: own.visible

    width: 984
    height: Math.max(158, bubble.y + bubble.height)

    Item { id: own; objectName: "Get_Own"; visible: false }

    ButtonArea {
        objectName: "Button_Ban_Window"
        x: slot.isOwn ? 834 : 0
        width: 150
        height: 150
        scale: pressed ? .94 : 1

        Picture { anchors.fill: parent; picture: "Kit/Well" }
        Picture { objectName: "Set_Profile_Icon"; x: 5; y: 5; width: 140; height: 140; picture: "Portrait/Item_Skin_Player_Default" }
        Picture { objectName: "Set_Tier_Icon"; x: -6; y: 92; width: 62; height: 62; picture: "RankingUI/icon_tier_1" }
    }
    Row {
        x: slot.isOwn ? 820 - width : 168
        height: 44
        spacing: 10

        Label { objectName: "Set_Rank"; sample: "<color=#ffc93c>[No. 1]</color>"; height: 44; align: Qt.AlignVCenter; size: 30 }
        KitText { objectName: "Set_Nickname"; sample: "Robin"; plain: true; height: 44; align: Qt.AlignVCenter; size: 32 }
    }
    Picture {
        id: bubble

        x: slot.isOwn ? 826 - width : 158
        y: 46
        width: Math.max(130, message.implicitWidth + 84)
        height: Math.max(104, message.implicitHeight + 44)
        picture: slot.isOwn ? "Kit/Message_Own" : "Kit/Message"

        KitText {
            id: message

            objectName: "Set_Message_Legacy"
            sample: "just passed stage 100, finally"
            plain: true
            x: slot.isOwn ? 32 : 52
            width: 730
            height: parent.height - 6
            align: Qt.AlignLeft | Qt.AlignVCenter
            wrap: true
            size: 38
            color: "#2a173d"
        }
    }
}
