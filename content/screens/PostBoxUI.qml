import QtQuick
import Larkspire

KitLadder {
    wallName: "BackWall"
    closeName: "Button_Close"
    needs: mails.implicitHeight + (empty.visible ? empty.height : 0)
    host: "Speaker/Guide"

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
        id: mails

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
        color: "#756280"
    }
    KitCard {
        id: empty

        objectName: "Get_Empty"
        visible: false
        x: 36
        y: 98
        width: 984
        height: 216

        KitText {
            objectName: "Set_Lang_Post_Box_UI_Notice_Empty"
            sample: "No mail.\nStrictly speaking, the pigeon took a shortcut."
            anchors.fill: parent
            anchors.margins: 24
            align: Qt.AlignCenter
            wrap: true
            shrink: true
            size: 40
        }
    }
}
