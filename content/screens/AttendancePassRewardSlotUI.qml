// A day of the pass: its gift for everybody, the buyer's beside it, and one button for both.
import QtQuick
import Larkspire

Item {
    width: 984
    height: 152

    component Gift: ButtonArea {
        id: gift

        property string side

        objectName: "Button_" + side + "_Info"
        y: 12
        width: 256
        height: 128

        Picture { objectName: "Set_" + gift.side + "_Reward_Ground"; width: 124; height: 124; picture: "Slot/Grade_3" }
        Picture { objectName: "Set_" + gift.side + "_Reward_Icon"; x: 12; y: 12; width: 100; height: 100; picture: "Items/Item_Diamond" }
        Label {
            objectName: "Set_" + gift.side + "_Reward_Amount"
            sample: "400"
            x: 130
            width: 120
            height: 124
            align: Qt.AlignCenter
            shrink: true
            size: 48
            opacity: taken.visible ? .6 : 1
            color: "#fff8d0"
            lowerColor: "#ffb01f"
        }
        Picture { id: taken; objectName: "Get_" + gift.side + "_Claim"; visible: false; width: 124; height: 124; picture: "Kit/Slot_Done" }
    }

    KitInSight {
        KitCard { anchors.fill: parent; chosen: claim.interactable }
        Picture { x: 14; y: 32; width: 112; height: 84; picture: claim.interactable ? "Kit/Plaque_5" : "Kit/Place" }
        Label { objectName: "Set_Day"; sample: "12"; x: 20; y: 32; width: 100; height: 80; align: Qt.AlignCenter; size: 48 }
        Gift { x: 146; side: "Free" }
        Item {
            objectName: "Get_Particle_Slot"
            visible: false
            x: 476
            y: 74

            Picture { x: -110; y: -110; width: 220; height: 220; picture: "Effect/Glow/Gold" }
            Picture { x: -92; y: -92; width: 184; height: 184; picture: "Effect/Rays/White" }
        }
        Gift { x: 414; side: "Paid" }
        Item {
            objectName: "Get_Paid_Lock"
            x: 414
            y: 12

            Picture { width: 124; height: 124; picture: "Kit/Slot_Veil" }
            Picture { x: 72; y: 70; width: 60; height: 60; picture: "Kit/Padlock" }
        }
        Picture { objectName: "Get_Not_Open"; x: 796; y: 42; width: 68; height: 68; picture: "Kit/Padlock" }
        Item {
            opacity: claim.interactable ? 1 : 0
            x: 700
            y: 14
            width: 266
            height: 124

            KitButton { id: claim; objectName: "Button_Claim"; anchors.fill: parent; labelName: "Set_Button_Claim"; sample: "Claim"; size: 46 }
        }
    }
}
