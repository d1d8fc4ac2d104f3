import QtQuick
import Larkspire

Item {
    width: 190
    height: 236

    KitSlot {
        objectName: "Button_Info"
        width: 184
        groundName: "Set_Item_Background"
        iconName: "Set_Item_Icon"
        icon: "Items/Item_Diamond"
        amountName: "Set_Item_Amount"
        amountSample: "3,000"
    }
    KitText {
        objectName: "Set_Item_Name"
        sample: "Diamond"
        y: 190
        width: 184
        height: 44
        align: Qt.AlignCenter
        shrink: true
        size: 28
    }
}
