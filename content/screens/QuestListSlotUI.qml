import QtQuick
import Larkspire

Item {
    width: 984
    height: 168

    KitTask {
        groundName: "Set_Reward_Ground"
        iconName: "Set_Reward_Item_Icon"
        amountName: "Set_Reward_Amount"
        amountSample: "50"
        nameName: "Set_Quest_Name"
        nameSample: "Beat 300 monsters"
        levelName: "Set_Quest_Level"
        gaugeName: "Set_Progress_Gauge"
        countName: "Set_Progress_Count"
        countSample: "120 / 300"
        buttonName: "Claim_Button"
        button.labelName: "Set_Lang_Seven_Day_Quest_List_Slot_UI_Claim_Button"
        button.sample: "Claim"
        takenName: "Set_Layer_Claimed"
        hasButton: isReady || again.visible
    }
    // Claims a second reward, for watching an advertisement.
    KitButton {
        id: again

        objectName: "Ad_Button"
        visible: false
        x: 700
        y: 20
        width: 262
        height: 128
        colour: "Blue"

        Row {
            y: again.pressed ? 8 : 0
            height: parent.height - 14
            anchors.horizontalCenter: parent.horizontalCenter
            spacing: 6

            Picture { anchors.verticalCenter: parent.verticalCenter; width: 72; height: 72; picture: "Menu/Ad" }
            Picture { objectName: "Set_Ad_Reward_Item_Icon"; anchors.verticalCenter: parent.verticalCenter; width: 64; height: 64; picture: "Items/Item_Diamond" }
            Label { objectName: "Set_Ad_Reward_Amount"; sample: "50"; height: parent.height; align: Qt.AlignVCenter; size: 42 }
        }
    }
}
