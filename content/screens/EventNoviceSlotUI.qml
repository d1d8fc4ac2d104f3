import QtQuick
import Larkspire

KitTask {
    height: Math.max(168, rewards.implicitHeight * rewards.scale + 28)
    moreRewards: Math.max(0, rewards.implicitWidth * rewards.scale - 140)
    nameName: "Set_Title"
    nameSample: "Reach level 40"
    gaugeName: "Set_Progress_Gauge"
    countName: "Set_Progress_Count"
    countSample: "28/40"
    buttonName: "Button_Claim"
    button.labelName: "Set_Lang_Event_Novice_Slot_UI_Button_Claim"
    button.sample: "Claim"
    takenName: "Get_Claim_Layer"

    SlotParent {
        id: rewards
        objectName: "Slot_Content_Reward"
        x: 14
        y: 14
        width: 310
        height: implicitHeight
        columns: 2
        spacing: 10
        scale: 140 / 150
        transformOrigin: Item.TopLeft
    }
}
