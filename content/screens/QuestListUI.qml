import QtQuick
import Larkspire

KitLadder {
    wallName: "BlackWall"
    closeName: "Button_Close"

    header: Row {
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

    Item {
        objectName: "Tab_Content_Daily"
        anchors.fill: parent

        // Progress of the day: every claimed task moves the gauge towards the next chest.
        Picture { x: 26; y: 26; width: 1004; height: 300; picture: "Kit/Stage_4" }
        KitGauge { x: 74; y: 208; width: 860; height: 50; colour: "Yellow"; fillName: "Set_Daily_Point_Gauge" }
        SlotParent { objectName: "Slot_Content_Daily_Bonus"; x: 160; y: 46; width: 860; height: implicitHeight; columns: 5; spacing: 0 }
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
        KitTaskList {
            edge: 346
            scrollName: "Get_Daily_Scroll_View"
            listName: "Slot_Content_Daily"
            buttonName: "Button_Daily_All_Claim"
            labelName: "Set_Lang_Quest_List_UI_Button_All_Claim"
            sample: "Claim all"
        }
    }
    Item {
        objectName: "Tab_Content_Achieve"
        visible: false
        anchors.fill: parent

        KitTaskList {
            scrollName: "Get_Achieve_Scroll_View"
            listName: "Slot_Content_Achieve"
            buttonName: "Button_Achieve_All_Claim"
            labelName: "Set_Lang_Quest_List_UI_Button_All_Claim_2"
            sample: "Claim all"
        }
    }
}
