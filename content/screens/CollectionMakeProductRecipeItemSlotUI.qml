import QtQuick
import Larkspire

Item {
    width: 172
    height: 232

    KitSlot {
        objectName: "Button_Item_Info"
        x: 8
        width: 156
        groundName: "Set_Item_Background"
        iconName: "Set_Icon"
        icon: "Items/Item_Making_001"
        frameName: "Set_Item_Frame"
        amountName: "Set_Amount"
        amountSample: "12/40"
    }
    KitText {
        objectName: "Set_Item_Name"
        sample: "Logs"
        y: 162
        width: parent.width
        height: 66
        align: Qt.AlignHCenter | Qt.AlignTop
        wrap: true
        shrink: true
        size: 27
    }
}
