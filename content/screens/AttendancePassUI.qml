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
        y: 282
        height: 54
        size: 32
    }

    Picture { objectName: "Set_Banner"; x: 26; y: 26; width: 1004; height: 236; picture: "EventUI/ui_banner_event_attendance_pass" }
    Label {
        objectName: "Set_Desc"
        sample: "Diamond: 6.4K in all"
        x: 60
        y: 44
        width: 480
        height: 58
        align: Qt.AlignLeft | Qt.AlignVCenter
        shrink: true
        size: 40
        color: "#fffbe0"
        lowerColor: "#ffd45e"
    }
    KitButton {
        objectName: "Button_Pass_Purchase"
        x: 56
        y: 110
        width: 400
        height: 128
        labelName: "Set_Button_Purchase"
        sample: "$4.99"
        size: 56
    }
    Head { centre: 236; picture: "Kit/Plaque_2"; labelName: "Set_Lang_Attendance_Pass_UI_Col_Default_Reward"; sample: "For everybody" }
    Head { centre: 528; y: 268; height: 40; size: 26; picture: "Kit/Plaque_4"; widest: 176; labelName: "Set_Lang_Attendance_Pass_UI_Col_Day"; sample: "Day" }
    Head { centre: 528; y: 309; height: 40; size: 26; picture: "Kit/Plaque_5"; widest: 176; labelName: "Set_Lang_Attendance_Pass_UI_Col_Claim"; sample: "Claim" }
    Head { centre: 820; picture: "Kit/Plaque_5"; labelName: "Set_Lang_Attendance_Pass_UI_Col_Super_Reward"; sample: "With the pass" }
    KitTaskList {
        edge: 350
        scrollName: "Get_Scroll_Rect"
        listName: "Slot_Content_Reward"
        buttonName: "Button_All_Claim"
        labelName: "Set_Lang_Attendance_Pass_UI_Button_All_Claim"
        sample: "Claim all"
    }
}
