import QtQuick
import Larkspire

KitLadder {
    wallName: "Tap_Close"
    closeName: "Button_Close"

    header: [
        KitRibbon {
            x: 20
            y: 34
            widest: 700
            labelName: "Set_Lang_Attendance_Pass_UI_Title"
            sample: "Daily pass"
        },
        Label {
            objectName: "Set_Lang_Attendance_Pass_UI_Notice_Term"
            sample: "Each day you come opens one more row, until the month ends. Serafin tied the ribbons; a few are still damp."
            x: 44
            y: 136
            width: 920
            height: 92
            align: Qt.AlignLeft | Qt.AlignVCenter
            wrap: true
            shrink: true
            size: 32
            color: "#e4dcff"
        }
    ]

    component Head: KitPlaque {
        property real centre

        x: centre - width / 2
        y: 276
        height: 54
        widest: 250
        size: 32
    }

    Picture { objectName: "Set_Banner"; x: 26; y: 26; width: 1004; height: 236; picture: "EventUI/ui_banner_event_attendance_pass" }
    KitButton {
        objectName: "Button_Pass_Purchase"
        x: 60
        y: 72
        width: 400
        height: 140
        labelName: "Set_Button_Purchase"
        sample: "$4.99"
        size: 60
    }
    Head { centre: 104; picture: "Kit/Plaque_4"; labelName: "Set_Lang_Attendance_Pass_UI_Col_Day"; sample: "Day" }
    Head { centre: 308; picture: "Kit/Plaque_2"; labelName: "Set_Lang_Attendance_Pass_UI_Col_Default_Reward"; sample: "For everybody" }
    Head { centre: 576; picture: "Kit/Plaque_5"; labelName: "Set_Lang_Attendance_Pass_UI_Col_Super_Reward"; sample: "With the pass" }
    Head { centre: 864; picture: "Kit/Plaque_4"; labelName: "Set_Lang_Attendance_Pass_UI_Col_Claim"; sample: "Claim" }
    KitTaskList {
        edge: 344
        scrollName: "Get_Scroll_Rect"
        listName: "Slot_Content_Reward"
        buttonName: "Button_All_Claim"
        labelName: "Set_Lang_Attendance_Pass_UI_Button_All_Claim"
        sample: "Claim all"
    }
}
