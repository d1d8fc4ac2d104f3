// A step of a pass: the free reward on the left, the paid one on the right, and the condition between them.
import QtQuick
import Larkspire

Item {
    width: 984
    height: 148

    component Reward: ButtonArea {
        id: reward

        property string side

        objectName: "Button_" + side + "_Reward"
        width: 400
        height: 148

        Item {
            anchors.fill: parent
            scale: reward.pressed && reward.interactable && !taken.visible ? .97 : 1

            KitCard { anchors.fill: parent; chosen: reward.interactable && !taken.visible; off: taken.visible }
            Picture { objectName: "Set_" + reward.side + "_Item_Ground"; x: 14; y: 12; width: 124; height: 124; picture: "Slot/Grade_3" }
            Picture { objectName: "Set_" + reward.side + "_Item_Icon"; x: 26; y: 24; width: 100; height: 100; picture: "Items/Item_Diamond" }
            Label {
                objectName: "Set_" + reward.side + "_Item_Amount"
                sample: "1,000"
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
            Item {
                objectName: "Get_" + reward.side + "_Lock"
                x: 14
                y: 12

                Picture { width: 124; height: 124; picture: "Kit/Slot_Veil" }
                Picture { x: 72; y: 70; width: 60; height: 60; picture: "Kit/Padlock" }
            }
            Picture { id: taken; objectName: "Get_" + reward.side + "_Item_Complete"; visible: false; x: 14; y: 12; width: 124; height: 124; picture: "Kit/Slot_Done" }
        }
    }

    KitVisibleOnly {
        Rectangle { x: 484; y: -12; width: 16; height: 172; color: free.interactable ? "#ffc022" : "#cdb492" }
        Reward { id: free; side: "Free" }
        Reward { x: 584; side: "Paid" }
        Picture { x: 414; y: 34; width: 156; height: 80; picture: free.interactable ? "Kit/Plaque_5" : "Kit/Place" }
        Label {
            objectName: "Set_Condition"
            sample: "1-10"
            x: 422
            y: 34
            width: 140
            height: 78
            align: Qt.AlignCenter
            shrink: true
            size: 42
        }
    }
}
