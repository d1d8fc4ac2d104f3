import QtQuick
import Larkspire

Item {
    width: 1080
    height: parent ? parent.height : 1920

    component Falling: Picture { width: 1; height: 1 }

    Falling { objectName: "Set_Falling_1" }
    Falling { objectName: "Set_Falling_2" }
    Falling { objectName: "Set_Falling_3" }
    Falling { objectName: "Set_Falling_4" }
    Falling { objectName: "Set_Falling_5" }
    Falling { objectName: "Set_Falling_6" }
    Falling { objectName: "Set_Falling_7" }
    Falling { objectName: "Set_Falling_8" }
    // Grows upwards from the bar with the guide's goal, to the right of the main screen's icons.
    SlotParent {
        objectName: "Slot_Content_Item_List"
        x: 136
        y: parent.height - 562 - height
        width: 420
        height: implicitHeight
        columns: 2
        spacing: 2
    }
}
