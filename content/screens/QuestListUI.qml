import QtQuick
import Larkspire

Item {
    id: screen

    width: 1080
    height: parent ? parent.height : 1920

    KitBlackWall { objectName: "BlackWall" }
    Row {
        x: 44
        y: 156
        spacing: 6

        KitTab {
            objectName: "Tab_Daily"
            width: 370
            size: 42
            chosenName: "Get_Tab_Daily"
            labelName: "Set_Lang_Quest_List_UI_Tab_Daily"
            sample: "Daily"
        }
        KitTab {
            objectName: "Tab_Achieve"
            width: 370
            size: 42
            chosenName: "Get_Tab_Achieve"
            labelName: "Set_Lang_Quest_List_UI_Tab_Achieve"
            sample: "Achievements"
        }
    }
    KitPanel {
        x: 12
        y: 240
        width: 1056
        height: screen.height - 270

        ButtonArea { anchors.fill: parent }  // taps on the paper don't fall through

        Item {
            objectName: "Tab_Content_Daily"
            anchors.fill: parent

            // The day's way: every task taken moves the gauge on to the next chest.
            Picture { x: 26; y: 26; width: 1004; height: 300; picture: "Kit/Stage_4" }
            KitGauge { x: 74; y: 208; width: 890; height: 50; colour: "Yellow"; fillName: "Set_Daily_Point_Gauge" }
            SlotParent { objectName: "Slot_Content_Daily_Bonus"; x: 163; y: 46; width: 890; height: implicitHeight; columns: 5; spacing: 0 }
            Picture { objectName: "Set_Daily_Bonus_Total_Icon"; picture: "Menu/Quest"; x: 34; y: 190; width: 84; height: 84 }
            Label {
                objectName: "Set_Daily_Get_Point"
                sample: "56 points today"
                x: 60
                y: 264
                width: 936
                height: 50
                align: Qt.AlignCenter
                size: 34
                color: "#ffe9a0"
            }
            KitScroll {
                objectName: "Get_Daily_Scroll_View"
                x: 36
                y: 346
                width: 1002
                height: parent.height - 540

                SlotParent { objectName: "Slot_Content_Daily"; width: 984; height: implicitHeight; columns: 1; spacing: 12 }
            }
            KitButton {
                objectName: "Button_Daily_All_Claim"
                x: 34
                y: parent.height - 180
                width: 988
                height: 148
                colour: "Yellow"
                size: 60
                labelName: "Set_Lang_Quest_List_UI_Button_All_Claim"
                sample: "Claim all"
            }
        }
        Item {
            objectName: "Tab_Content_Achieve"
            visible: false
            anchors.fill: parent

            KitScroll {
                objectName: "Get_Achieve_Scroll_View"
                x: 36
                y: 32
                width: 1002
                height: parent.height - 226

                SlotParent { objectName: "Slot_Content_Achieve"; width: 984; height: implicitHeight; columns: 1; spacing: 12 }
            }
            KitButton {
                objectName: "Button_Achieve_All_Claim"
                x: 34
                y: parent.height - 180
                width: 988
                height: 148
                colour: "Yellow"
                size: 60
                labelName: "Set_Lang_Quest_List_UI_Button_All_Claim_2"
                sample: "Claim all"
            }
        }
    }
    KitCloseButton { objectName: "Button_Close"; x: 982; y: 190 }
}
