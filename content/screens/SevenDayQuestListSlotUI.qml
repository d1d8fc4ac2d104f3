import Larkspire

KitTask {
    groundName: "Set_Reward_Ground"
    iconName: "Set_Reward_Item_Icon"
    amountName: "Set_Reward_Amount"
    amountSample: "400"
    nameName: "Set_Quest_Name"
    nameSample: "Reach stage 2-1"
    gaugeName: "Set_Progress_Gauge"
    countName: "Set_Progress_Count"
    countSample: "44/51"
    buttonName: "Claim_Button"
    button.labelName: "Set_Lang_Seven_Day_Quest_List_Slot_UI_Claim_Button"
    button.sample: "Claim"
    takenName: "Get_Layer_Claimed"
}
