import QtQuick
import Larkspire

Item {
    width: 176
    height: 164

    KitSlot {
        objectName: "Button_Item_Info"
        x: 24
        width: 128
        groundName: "Set_Item_Background"
        iconName: "Set_Item_Icon"
        icon: "Items/Item_MonsterA_Drop_018"
    }
    Picture { y: 122; width: 176; height: 40; picture: "Kit/Gauge" }
    Label { objectName: "Set_Need_Amount"; sample: "1.2K/300"; x: 2; y: 122; width: 172; height: 38; align: Qt.AlignCenter; shrink: true; size: 29 }
}
