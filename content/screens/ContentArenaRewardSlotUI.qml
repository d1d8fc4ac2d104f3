import QtQuick
import Larkspire

Item {
    width: 860
    height: 116

    KitCard { anchors.fill: parent }
    KitText {
        objectName: "Set_Reward_Desc"
        sample: "Ranks 4–5"
        x: 30
        width: 480
        height: parent.height
        align: Qt.AlignLeft | Qt.AlignVCenter
        shrink: true
        size: 40
    }
    Picture { x: 526; y: 10; width: 96; height: 96; picture: "Slot/Grade_3" }
    Picture { objectName: "Set_Reward_Icon"; x: 534; y: 18; width: 80; height: 80; picture: "Items/Item_Diamond" }
    Label {
        objectName: "Set_Reward_Amount"
        sample: "1,500"
        x: 634
        width: 200
        height: parent.height
        align: Qt.AlignRight | Qt.AlignVCenter
        shrink: true
        size: 46
        color: "#fff8d0"
        lowerColor: "#ffb01f"
    }
}
