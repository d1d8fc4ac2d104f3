import QtQuick
import Larkspire

KitLadder {
    wallName: "BackWall"
    closeName: "Button_Close"

    header: KitTab {
        x: 44
        y: 156
        width: 370
        size: 42
        chosen: true
        labelName: "Set_Lang_Post_Box_UI_Title"
        sample: "Mail"
    }

    KitTaskList {
        edge: 98
        listName: "Slot_Content_Post_List"
        buttonName: "Button_All_Claim"
        labelName: "Set_Lang_Post_Box_UI_Button_All_Claim"
        sample: "Claim all"
    }
    KitText {
        objectName: "Set_Lang_Post_Box_UI_Alert"
        sample: "Mail leaves when its time is up"
        x: 60
        y: 30
        width: 936
        height: 56
        align: Qt.AlignCenter
        shrink: true
        color: "#7a6a8e"
    }
    // Whoever carries the mail hasn't come yet.
    KitEmpty {
        objectName: "Get_Empty"
        visible: false
        width: parent.width
        height: parent.height - 180
        picture: "Speaker/Guide"
        labelName: "Set_Lang_Post_Box_UI_Notice_Empty"
        sample: "No mail.\nStrictly speaking, the pigeon took a shortcut."
    }
}
