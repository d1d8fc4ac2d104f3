import QtQuick
import Larkspire

KitCalendar {
    host: "Speaker/Serafin"
    titleName: "Set_Lang_Rotation_Attendance_UI_Title"
    titleSample: "A gift for every day"
    daysName: "Slot_Content_Days"
    daysSpacing: 10
    buttonName: "Accept_Button"
    buttonLabelName: "Set_Lang_Rotation_Attendance_UI_Accept"
    buttonSample: "Take it!"
}
