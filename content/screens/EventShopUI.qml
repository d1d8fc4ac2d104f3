import QtQuick
import Larkspire

Item {
    width: 1080
    height: parent ? parent.height : 1920

    KitBlackWall { objectName: "BlackWall" }
    KitPopup {
        width: 1056
        height: 1400
        isLow: true
        titleName: "Set_Lang_Event_Shop_UI_Tab_Button_Time_Event"
        titleSample: "Festival stall"
        closeName: "Button_Close"

        KitScroll {
            x: (parent.width - width) / 2
            width: 1000
            height: parent.height + 20  // reaches the frame, so that a cut entry shows that the list continues

            SlotParent { objectName: "Slot_Content_List"; width: 984; height: implicitHeight; columns: 1; spacing: 22; padding: 8 }
        }
    }
}
