import QtQuick
import Larkspire

// A reward of a dungeon chapter. The slot is as high as its row.
KitSlot {
    width: parent ? parent.height : 120
    groundName: "Set_Item_Background"
    iconName: "Set_Item_Icon"
    amountName: "Set_Item_Amount"
    amountSample: "12K"
}
