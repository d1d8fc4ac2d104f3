import QtQuick
import Larkspire

// As high as the row that it stands in.
KitSlot {
    width: parent ? parent.height : 120
    groundName: "Set_Item_Background"
    iconName: "Set_Item_Icon"
    amountName: "Set_Item_Amount"
    amountSample: "12K"
}
