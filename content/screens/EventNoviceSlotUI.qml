import Larkspire

KitTask {
    groundName: "Set_Reward_Ground"
    iconName: "Set_Reward_Item_Icon"
    amountName: "Set_Reward_Amount"
    amountSample: "400"
    nameName: "Set_Title"
    nameSample: "Reach level 40"
    gaugeName: "Set_Progress_Gauge"
    countName: "Set_Progress_Count"
    countSample: "28/40"
    buttonName: "Button_Claim"
    button.labelName: "Set_Lang_Event_Novice_Slot_UI_Button_Claim"
    button.sample: "Claim"
    takenName: "Get_Claim_Layer"
}
