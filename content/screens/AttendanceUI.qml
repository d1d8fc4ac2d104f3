import QtQuick
import Larkspire

KitCalendar {
    host: "Speaker/Serafin"
    titleName: "Set_Title"
    titleSample: "A month of gifts"
    daysName: "Slot_Content_Days"
    daysSpacing: 10
    buttonName: "Accept_Button"
    buttonLabelName: "Set_Lang_Attendance_UI_Accept"
    buttonSample: "Take it!"
}
