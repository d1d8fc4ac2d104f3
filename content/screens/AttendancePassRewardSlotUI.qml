// A day of the attendance pass: the free reward on the left, the paid one on the right, and the number of the day
// between them. While a reward can be claimed, the button for it is below the number.
import QtQuick
import Larkspire

Item {
    width: 984
    height: 148

    component Gift: ButtonArea {
        id: gift

        property string side

        objectName: "Button_" + side + "_Info"
        width: 400
        height: 148

        Item {
            anchors.fill: parent
            scale: gift.pressed ? .97 : 1

            KitCard { anchors.fill: parent; chosen: claim.interactable && !taken.visible; off: taken.visible }
            Picture { objectName: "Set_" + gift.side + "_Reward_Ground"; x: 14; y: 12; width: 124; height: 124; picture: "Slot/Grade_3" }
            Picture { objectName: "Set_" + gift.side + "_Reward_Icon"; x: 26; y: 24; width: 100; height: 100; picture: "Items/Item_Diamond" }
            Label {
                objectName: "Set_" + gift.side + "_Reward_Amount"
                sample: "400"
                x: 150
                width: 234
                height: 144
                align: Qt.AlignCenter
                shrink: true
                size: 54
                opacity: taken.visible ? .6 : 1
                color: "#fff8d0"
                lowerColor: "#ffb01f"
            }
            Picture { id: taken; objectName: "Get_" + gift.side + "_Claim"; visible: false; x: 14; y: 12; width: 124; height: 124; picture: "Kit/Slot_Done" }
        }
    }
    component Lock: Item {
        y: 12

        Picture { width: 124; height: 124; picture: "Kit/Slot_Veil" }
        Picture { x: 72; y: 70; width: 60; height: 60; picture: "Kit/Padlock" }
    }

    KitVisibleOnly {
        Rectangle { x: 484; y: -12; width: 16; height: 172; color: claim.interactable ? "#ffc022" : "#cdb492" }
        Item {
            objectName: "Get_Particle_Slot"
            visible: false
            x: 660
            y: 74

            Picture { x: -150; y: -150; width: 300; height: 300; picture: "Effect/Glow/Gold" }
        }
        Gift { side: "Free" }
        Gift { x: 584; side: "Paid" }
        Lock { objectName: "Get_Not_Open"; x: 14 }
        Lock { objectName: "Get_Paid_Lock"; x: 598 }
        Picture { x: 414; y: claim.interactable ? 4 : 34; width: 156; height: claim.interactable ? 54 : 80; picture: claim.interactable ? "Kit/Plaque_5" : "Kit/Place" }
        Label { objectName: "Set_Day"; sample: "12"; x: 422; y: claim.interactable ? 4 : 34; width: 140; height: claim.interactable ? 52 : 78; align: Qt.AlignCenter; size: claim.interactable ? 34 : 46 }
        Item {
            opacity: claim.interactable ? 1 : 0
            x: 400
            y: 54
            width: 184
            height: 94

            KitButton { id: claim; objectName: "Button_Claim"; anchors.fill: parent; labelName: "Set_Button_Claim"; sample: "Claim"; size: 38 }
        }
    }
}
