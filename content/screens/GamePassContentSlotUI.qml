// A pass: its total rewards and its price, above its steps.
import QtQuick
import Larkspire

Item {
    id: pass

    anchors.fill: parent

    component Head: KitPlaque {
        property real centre

        x: centre - width / 2
        y: 314
        height: 54
        size: 32
    }

    KitShowcase {
        groundName: "Set_Pass_Ground"
        figureName: "Set_Pass_Icon"
        figure: "Items/Item_Diamond"
        width: 1004
        height: 300
        figureSize: 210
        centre: 160
        floor: 262

        Label {
            objectName: "Set_Pass_Type_Name"
            sample: "Acorn Pass"
            x: 320
            y: 18
            width: 660
            height: 76
            align: Qt.AlignLeft | Qt.AlignVCenter
            shrink: true
            size: 56
            color: "#fffbe0"
            lowerColor: "#ffd45e"
        }
        Label {
            objectName: "Set_Desc"
            sample: "10.5K diamonds in all"
            x: 320
            y: 92
            width: 660
            height: 50
            align: Qt.AlignLeft | Qt.AlignVCenter
            shrink: true
            size: 34
            color: "#f0e6ff"
        }
        Picture { x: 320; y: 194; width: 60; height: 60; picture: "Items/Item_Mileage" }
        Label {
            objectName: "Set_Mileage_Amount"
            sample: "+590"
            x: 386
            y: 194
            width: 200
            height: 60
            align: Qt.AlignLeft | Qt.AlignVCenter
            shrink: true
            size: 38
            color: "#f0dcff"
        }
        KitButton {
            objectName: "Button_Purchase"
            x: 600
            y: 154
            width: 376
            height: 128
            labelName: "Set_Price"
            sample: "$4.99"
            size: 56
        }
    }
    Head { centre: 212; picture: "Kit/Plaque_2"; labelName: "Set_Lang_Game_Pass_Content_Slot_UI_Free_Pass"; sample: "For everybody" }
    Head { centre: 792; picture: "Kit/Plaque_5"; labelName: "Set_Lang_Game_Pass_Content_Slot_UI_Paid_Pass"; sample: "With the pass" }
    KitTaskList {
        x: -26
        width: 1056
        height: parent.height
        edge: 380
        scrollName: "Get_Scroll_Rect"
        listName: "Slot_Content_Pass_List"
        buttonName: "Button_All_Claim"
        labelName: "Set_Lang_Game_Pass_Content_Slot_UI_Button_All_Claim"
        sample: "Claim all"
    }
}
