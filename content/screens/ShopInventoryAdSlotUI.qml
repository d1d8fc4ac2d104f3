import QtQuick
import Larkspire

KitShopItem {
    groundName: "Set_Background"
    iconName: "Set_Get_Item_Icon"
    icon: "Items/Item_Dungeon_Ticket_Mithril"
    nameName: "Set_Package_Name"
    nameSample: "Mithril Mine Ticket"
    amountName: "Set_Get_Item_Desc"
    amountSample: "×1"
    limitName: "Set_Limit"
    limitSample: "Today: 0/1"
    priceName: "Set_Lang_Shop_Inventory_Ad_Slot_Ad"
    priceSample: "Watch"
    priceIcon: "Menu/Ad"
    colour: "Blue"

    ButtonArea { objectName: "Button_Info"; anchors.fill: parent }
}
