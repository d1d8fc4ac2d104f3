import QtQuick
import Larkspire

KitCalendar {
    host: "Speaker/Serafin_Weeping"
    titleName: "Set_Lang_Attendance_UI_Title"
    titleSample: "Seven days of gifts"
    daysName: "Slot_Content_Days"
    buttonName: "Accept_Button"
    buttonLabelName: "Set_Lang_Attendance_UI_Accept"
    buttonSample: "Take it!"
}
