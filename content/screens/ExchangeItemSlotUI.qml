import Larkspire

KitShopItem {
    groundName: "Set_Reward_Ground"
    iconName: "Set_Reward_Item_Icon"
    icon: "Items/Item_Diamond"
    nameName: "Set_Reward_Item_Name"
    nameSample: "Diamond"
    amountName: "Set_Reward_Item_Amount"
    amountSample: "100"
    limitName: "Set_Limit"
    limitSample: "12/15 left"
    buttonName: "Button_Exchange"
    priceName: "Set_Need_Item_Amount"
    priceSample: "100"
    priceIconName: "Set_Need_Item_Icon"
    priceIcon: "Items/Item_Event_020"
}
