import QtQuick
import Larkspire

KitShopItem {
    groundName: "Set_Background"
    iconName: "Set_Get_Item_Icon"
    icon: "Items/Item_Dungeon_Ticket_Mithril"
    nameName: "Set_Get_Item_Desc"
    nameSample: "Mithril Mine Ticket"
    amountName: "Set_Package_Name"
    amountSample: "×1"
    limitName: "Set_Limit"
    limitSample: "Today: 0/1"
    priceName: "Set_Need_Item_Amount"
    priceSample: "300"
    priceIconName: "Set_Need_Item_Icon"
    priceIcon: "Items/Item_Mileage"
    colour: "Purple"

    ButtonArea { objectName: "Button_Info"; anchors.fill: parent }
}
