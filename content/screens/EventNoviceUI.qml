import QtQuick
import Larkspire

KitLadder {
    closeName: "Button_Close"
    closeX: 974
    closeY: 14

    header: [
        KitRibbon { x: 20; y: 16; widest: 780; labelName: "Set_Event_Title"; sample: "Level" },
        SlotParent { objectName: "Slot_Content_Tab"; x: 26; y: 132; width: 1030; height: 116; columns: 7; spacing: 1 }
    ]

    Picture {
        objectName: "Set_Banner"
        x: 36
        y: 34
        width: 984
        height: 231
        picture: "EventUI/ui_banner_event_novice_level"

        Label {
            objectName: "Set_Current_Count"
            sample: "So far: 28"
            x: 44
            y: 0
            width: 470
            height: parent.height - 8
            align: Qt.AlignLeft | Qt.AlignVCenter
            wrap: true
            shrink: true
            size: 56
            color: "#fffbe0"
            lowerColor: "#ffc23a"
        }
    }
    KitScroll {
        id: page

        objectName: "Get_List_Scroll_View"
        x: 36
        y: 282
        width: 1002
        height: parent.height - y - 24

        SlotParent {
            readonly property int rows: Math.max(1, Math.ceil(visibleChildren.length / 3))
            readonly property real doorHeight: Math.max(420, (page.height - (rows - 1) * spacing) / rows)

            objectName: "Slot_Content_List"
            width: 984
            height: implicitHeight
            columns: 0
            spacing: 15
        }
    }
}
