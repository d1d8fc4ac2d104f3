import QtQuick
import Larkspire

Item {
    width: 860
    height: 116

    KitCard { anchors.fill: parent }
    Picture { objectName: "Set_Reward_Background"; x: 16; y: 10; width: 96; height: 96; picture: "Slot/Grade_3" }
    Picture { objectName: "Set_Reward_Icon"; x: 24; y: 18; width: 80; height: 80; picture: "Items/Item_Diamond" }
    KitText {
        objectName: "Set_Stage_Info"
        sample: "Tier B, place ~10"
        x: 134
        width: 480
        height: parent.height
        align: Qt.AlignLeft | Qt.AlignVCenter
        shrink: true
        size: 36
    }
    Label {
        objectName: "Set_Reward_Amount"
        sample: "1,500"
        x: 620
        width: 214
        height: parent.height
        align: Qt.AlignRight | Qt.AlignVCenter
        shrink: true
        size: 46
        color: "#fff8d0"
        lowerColor: "#ffb01f"
    }
}
