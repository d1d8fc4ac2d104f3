import QtQuick
import Larkspire

KitCard {
    width: 962
    height: 440

    ButtonArea {
        objectName: "Button_Product_Info"
        x: 20
        y: 20
        width: 300
        height: 396
        scale: pressed ? .96 : 1

        Picture { objectName: "Set_Ground"; anchors.fill: parent; picture: "Kit/Stage_5" }
        Picture { x: 40; y: 232; width: 220; height: 64; stretched: true; picture: "Effect/Shadow" }
        Picture { objectName: "Set_Product_Icon"; x: 50; y: 66; width: 200; height: 200; picture: "Items/Item_Collection_Product_001" }
        Label {
            objectName: "Set_Product_Level_Or_Amount"
            sample: "Lv.3"
            x: 18
            y: 14
            width: 264
            height: 50
            align: Qt.AlignLeft | Qt.AlignVCenter
            size: 40
            color: "#fff8d0"
            lowerColor: "#ffb01f"
        }
        Label {
            objectName: "Set_Product_Name"
            sample: "Guardian Totem"
            x: 16
            y: 292
            width: 268
            height: 94
            align: Qt.AlignCenter
            wrap: true
            shrink: true
            size: 36
        }
    }
    KitText {
        objectName: "Set_Product_Description"
        sample: "Attack 30% → 40%"
        x: 346
        y: 18
        width: 594
        height: 62
        align: Qt.AlignLeft | Qt.AlignVCenter
        shrink: true
        size: 34
        color: "#2a173d"
    }
    SlotParent { objectName: "Slot_Content_Recipe_List"; x: 336; y: 84; width: 560; height: 232; columns: 3; spacing: 12 }
    KitButton {
        objectName: "Button_Product_Make"
        x: 642
        y: 316
        width: 300
        height: 108
        size: 44
        labelName: "Set_Lang_Collection_Make_Product_Slot_UI_Button_Product_Make"
        sample: "Make"
    }
    Picture { objectName: "Get_New_Icon"; visible: false; x: 914; y: 302; width: 44; height: 44; picture: "Kit/Badge" }
}
