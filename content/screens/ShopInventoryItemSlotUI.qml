import QtQuick
import Larkspire

KitWare {
    groundName: "Set_Background"
    iconName: "Set_Item_Icon"
    icon: "Shop/Diamond_2"
    iconTop: 26  // below the mileage
    nameName: "Set_Item_Desc"
    nameSample: "Pocketful"
    amountName: "Set_Item_Amount"
    amountSample: "5,250"
    limitName: "Set_Limit"
    limitSample: "This month: 1/5"
    priceName: "Set_Price"
    priceSample: "$4.99"

    KitMileage { objectName: "Get_Mileage_Panel"; x: 8; y: 8; amountName: "Set_Mileage_Amount" }

    ButtonArea { objectName: "Button_Info"; anchors.fill: parent }
}
