import QtQuick
import Larkspire

Item {
    width: 1080
    height: parent ? parent.height : 1920

    ButtonArea {
        objectName: "Button_Start"
        anchors.fill: parent

        Label {
            objectName: "Set_Lang_Server_Select_UI_Start"
            sample: "Tap to start"
            y: parent.height - 500
            width: parent.width
            align: Qt.AlignCenter
            size: 64
            color: "#fff8d0"
            lowerColor: "#ffc23a"
        }
    }
    ButtonArea {
        objectName: "Button_List"
        anchors.horizontalCenter: parent.horizontalCenter
        y: parent.height - 660
        width: 620
        height: 110
        scale: pressed ? .97 : 1

        Picture { anchors.fill: parent; picture: "Kit/Glass" }
        Picture { x: 22; y: 13; width: 84; height: 84; picture: "Menu/World_Map" }
        Item {
            objectName: "Window_Select"
            x: 112
            width: parent.width - 224
            height: parent.height

            Label {
                objectName: "Set_Recommend_Server"
                sample: "Greenglade"
                anchors.fill: parent
                align: Qt.AlignCenter
                shrink: true
                size: 46
            }
        }
        Picture { x: parent.width - 92; y: 23; width: 64; height: 64; rotation: 90; picture: "Menu/Next" }
    }
    Item {
        objectName: "Window_List"
        anchors.fill: parent

        KitBlackWall { objectName: "Button_Back_Wall_Close" }
        KitPopup {
            width: 880
            height: Math.min(1300, Math.max(560, list.height + 190))
            titleName: "Set_Lang_Server_Select_UI_Title"
            titleSample: "Servers"

            KitScroll {
                anchors.fill: parent
                anchors.rightMargin: -16  // room for the scroll bar

                SlotParent {
                    id: list
                    objectName: "Slot_Content_List"
                    width: 808
                    height: implicitHeight
                    columns: 1
                    spacing: 14
                }
            }
        }
    }
}
