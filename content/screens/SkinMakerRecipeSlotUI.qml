import Larkspire

KitTile {
    width: 306
    height: 290
    interactable: false
    groundName: "Set_Item_Background"
    iconName: "Set_Icon"
    icon: "Items/Item_Making_005"
    iconSize: 150
    nameName: "Set_Item_Name"
    nameSample: "Cloth"
    levelName: "Set_Need_Amount"
    levelSample: "24/60"
}
