import QtQuick
import Larkspire

KitLadder {
    wallName: "BlackWall"
    closeName: "Button_Close"
    closeX: 974
    closeY: 32

    header: [
        KitRibbon {
            x: 20
            y: 34
            widest: 620
            labelName: "Set_Lang_Seven_Day_Quest_UI_Title"
            sample: "Seven days of tasks"
        },
        Label {
            objectName: "Set_Remain_Time"
            sample: "29d 23:15 left"
            x: 650
            y: 40
            width: 310
            height: 76
            align: Qt.AlignRight | Qt.AlignVCenter
            shrink: true
            size: 32
            color: "#ffe9a0"
        },
        SlotParent { objectName: "Slot_Content_Days"; x: 26; y: 156; width: 1034; height: 92; columns: 7; spacing: 1 }
    ]

    // Progress of the week: every claimed task moves the gauge towards the next gift.
    Picture { x: 26; y: 26; width: 1004; height: 300; picture: "Kit/Stage_5" }
    SliderArea {
        id: points

        objectName: "Get_Bonus_Slider"
        enabled: false  // read-only
        x: 56
        y: 208
        width: 890
        height: 50

        KitGauge { anchors.fill: parent; colour: "Yellow"; value: points.share }
    }
    SlotParent { objectName: "Slot_Content_Bonus"; x: 120; y: 46; width: 890; height: implicitHeight; columns: 7; spacing: 0 }
    Label {
        objectName: "Set_Quest_Clear_Point"
        sample: "24/70"
        x: 60
        y: 264
        width: 936
        height: 50
        align: Qt.AlignCenter
        size: 34
        color: "#ffe9a0"
    }
    KitTaskList {
        edge: 346
        scrollName: "Get_Quest_Scroll_View"
        listName: "Slot_Content_Quest_List"
        buttonName: "Button_All_Claim"
        labelName: "Set_Lang_Seven_Day_Quest_UI_Button_All_Claim"
        sample: "Claim all"
    }
}
