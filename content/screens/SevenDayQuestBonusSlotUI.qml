import QtQuick
import Larkspire

Item {
    id: chest

    width: 127
    height: 214

    Item {
        id: ready

        objectName: "Get_Particle"
        visible: false
        x: 63
        y: 84

        Picture { x: -120; y: -120; width: 240; height: 240; picture: "Effect/Glow/Gold" }
        Picture { x: -110; y: -110; width: 220; height: 220; picture: "Effect/Rays/White"; opacity: .7 }
    }
    KitSlot {
        objectName: "Button_Claim"
        x: 5
        y: 26
        width: 116
        groundName: "Set_Ground"
        iconName: "Set_Item_Icon"
        amountName: "Set_Item_Amount"
        amountSample: "2,000"
        doneName: "Get_Claimed_Layer"
        transform: Translate { id: hop }

        // The reward hops while it can be claimed.
        SequentialAnimation {
            running: ready.visible && chest.visible
            loops: Animation.Infinite
            onStopped: hop.y = 0
            PauseAnimation { duration: 2000 }
            SequentialAnimation {
                loops: 2
                NumberAnimation { target: hop; property: "y"; from: 0; to: -22; duration: 110; easing.type: Easing.OutQuad }
                NumberAnimation { target: hop; property: "y"; from: -22; to: 0; duration: 110; easing.type: Easing.InQuad }
            }
        }
    }
    Label { objectName: "Set_Bonus_Point"; sample: "10"; y: 158; width: parent.width; height: 50; align: Qt.AlignCenter; size: 38 }
}
