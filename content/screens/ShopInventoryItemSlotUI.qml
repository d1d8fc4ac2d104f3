import QtQuick
import Larkspire

// An amount of diamonds. The first one is free for an advertisement. The two largest amounts fill the space below the
// others.
KitShopItem {
    id: heap

    readonly property int worth: parseInt(icon.slice(-1))

    isGrand: worth > 3
    stage: "Kit/Stage_" + worth  // used only for the two largest amounts: violet and gold
    height: isGrand ? (shelf - 492) * (worth === 4 ? .45 : .55) : 432
    groundName: "Set_Background"
    iconName: "Set_Item_Icon"
    icon: "Shop/Diamond_2"
    iconTop: 40  // leaves room for the mileage above
    iconSize: 128
    nameName: "Set_Item_Desc"
    nameSample: "Pocketful"
    amountName: "Set_Item_Amount"
    amountSample: "5,250"
    limitName: "Set_Limit"
    limitSample: "This month: 1/5"
    priceName: "Set_Price"
    priceSample: "$4.99"
    priceIcon: worth === 1 ? "Menu/Ad" : ""
    colour: worth === 1 ? "Blue" : "Green"

    KitMileage { objectName: "Get_Mileage_Panel"; x: heap.isGrand ? 400 : 8; y: heap.isGrand ? heap.height / 2 + 30 : 8; amountName: "Set_Mileage_Amount" }
}
