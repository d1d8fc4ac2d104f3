import QtQuick
import Larkspire

Item {
    width: 150
    height: 150

    ButtonArea {
        id: slot

        objectName: "Button_Info"
        anchors.fill: parent

        Item {
            anchors.fill: parent
            scale: slot.pressed ? .95 : 1

            Picture { objectName: "Set_Item_Class_Frame"; anchors.fill: parent; picture: "Slot/Grade_0" }
            Picture { objectName: "Set_Item_Icon"; anchors.fill: parent; anchors.margins: 14 }
            Picture { objectName: "Set_Star_Grade"; x: 15; y: 115; width: 120; height: 29 }
            Picture {
                objectName: "Set_Count_Panel"
                x: 8
                y: 104
                width: 134
                height: 40

                Label {
                    objectName: "Set_Item_Count"
                    sample: "120"
                    anchors.fill: parent
                    align: Qt.AlignRight | Qt.AlignVCenter
                    shrink: true
                    size: 30
                }
            }
        }
    }
}
