import QtQuick
import Larkspire

KitLadder {
    closeName: "Button_Close"

    header: [
        Label {
            objectName: "Set_Lang_Game_Pass_UI_Notice"
            sample: "Each step pays more than the last. Buy a pass late, and everything you have passed opens at once."
            x: 44
            y: 34
            width: 992
            height: 104
            align: Qt.AlignLeft | Qt.AlignVCenter
            wrap: true
            shrink: true
            size: 32
            color: "#e4dcff"
        },
        Row {
            x: 44
            y: 156
            spacing: 6

            KitTab {
                objectName: "Tab_Button_Level"
                width: 370
                size: 42
                chosenName: "Get_Active_Tab_Button_Level"
                labelName: "Set_Lang_Game_Pass_UI_Tab_Button_Level"
                sample: "Level passes"
            }
            KitTab {
                objectName: "Tab_Button_Stage"
                width: 370
                size: 42
                chosenName: "Get_Active_Tab_Button_Stage"
                labelName: "Set_Lang_Game_Pass_UI_Tab_Button_Stage"
                sample: "Stage passes"
            }
        }
    ]

    SlotParent { objectName: "Slot_Content_Tab"; x: 36; y: 28; width: 984; height: 84; columns: 5; spacing: 6 }
    Item { objectName: "Slot_Content_Area"; x: 26; y: 104; width: 1004; height: parent.height - y }
}
