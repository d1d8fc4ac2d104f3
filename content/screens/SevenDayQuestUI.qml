import QtQuick
import Larkspire

Item {
    id: screen

    width: 1080
    height: parent ? parent.height : 1920

    KitBlackWall { objectName: "BlackWall" }
    KitRibbon {
        x: 20
        y: 34
        widest: 620
        labelName: "Set_Lang_Seven_Day_Quest_UI_Title"
        sample: "Seven days of tasks"
    }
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
    }
    SlotParent { objectName: "Slot_Content_Days"; x: 26; y: 156; width: 1034; height: 92; columns: 7; spacing: 1 }
    KitPanel {
        x: 12
        y: 240
        width: 1056
        height: screen.height - 270

        ButtonArea { anchors.fill: parent }  // taps on the paper don't fall through

        // The way through the week: every task taken moves the gauge on to the next gift.
        Picture { x: 26; y: 26; width: 1004; height: 300; picture: "Kit/Stage_5" }
        SliderArea {
            id: points

            objectName: "Get_Bonus_Slider"
            enabled: false  // shows, and can't be moved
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
        KitScroll {
            objectName: "Get_Quest_Scroll_View"
            x: 36
            y: 346
            width: 1002
            height: parent.height - 540

            SlotParent { objectName: "Slot_Content_Quest_List"; width: 984; height: implicitHeight; columns: 1; spacing: 12 }
        }
        KitButton {
            objectName: "Button_All_Claim"
            x: 34
            y: parent.height - 180
            width: 988
            height: 148
            colour: "Yellow"
            size: 60
            labelName: "Set_Lang_Seven_Day_Quest_UI_Button_All_Claim"
            sample: "Claim all"
        }
    }
    KitCloseButton { objectName: "Button_Close"; x: 974; y: 32 }
}
