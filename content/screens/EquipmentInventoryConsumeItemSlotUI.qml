import QtQuick
import Larkspire

Item {
    width: 313
    height: 290

    KitTile {
        objectName: "Button_Info"
        width: parent.width
        iconSize: 170
        groundName: "Set_Item_Background"
        iconName: "Set_Item_Icon"
        icon: "Items/Item_Treasure_box_Tier5"
        levelName: "Set_Item_Amount"
        levelSample: "1.5K"
        nameName: "Set_Item_Name"
        nameSample: "Oak Chest"
        newName: "Get_New_Icon"

        Label { objectName: "Set_Grade"; sample: "Epic"; x: 16; y: 10; width: 200; height: 36; align: Qt.AlignLeft | Qt.AlignVCenter; shrink: true; size: 25; color: "#e8dcff" }
    }
}
