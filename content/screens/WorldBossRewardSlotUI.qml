// The rewards for one or more ranks. A tap on an item shows its details.
import QtQuick
import Larkspire

Item {
    width: 984
    height: 156

    component Reward: KitSlot { y: 12; width: 132 }

    KitCard { anchors.fill: parent }
    Picture { x: 24; anchors.verticalCenter: parent.verticalCenter; width: 88; height: 88; picture: "Menu/Ranking" }
    Label {
        objectName: "Set_Rank_Explain"
        sample: "21~30"
        x: 124
        width: 500
        height: parent.height
        align: Qt.AlignLeft | Qt.AlignVCenter
        shrink: true
        size: 60
    }
    Reward {
        objectName: "Button_Item_Info"
        x: 666
        groundName: "Set_Reward_Background"
        iconName: "Set_Reward_Icon"
        amountName: "Set_Reward_Amount"
        amountSample: "3,000"
    }
    Reward {
        objectName: "Button_Item_Info_2"
        x: 822
        groundName: "Set_Reward_Background_2"
        iconName: "Set_Reward_Icon_2"
        amountName: "Set_Reward_Amount_2"
        amountSample: "24"
    }
}
