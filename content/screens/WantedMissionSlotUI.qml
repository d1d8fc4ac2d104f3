// A mission of a castle, shown as a poster. Completed missions are marked.
import QtQuick
import Larkspire

Item {
    width: 192
    height: 218

    ButtonArea {
        id: slot

        objectName: "Button_Select"
        anchors.fill: parent

        Item {
            anchors.fill: parent
            scale: slot.pressed ? .94 : 1

            Picture { objectName: "Get_Selected"; visible: false; x: -2; y: -10; width: 196; height: 230; stretched: true; picture: "Kit/Slot_Ring" }
            Picture { objectName: "Set_Castle_Icon"; x: 26; y: 4; width: 140; height: 140; opacity: settled.visible ? .45 : 1; picture: "Wanted/Mission_1" }
            Label {
                objectName: "Set_Castle_Sub_Name"
                sample: "Otto Halfpair"
                x: 8
                y: 146
                width: parent.width - 16
                height: 62
                align: Qt.AlignCenter
                wrap: true
                shrink: true
                size: 27
            }
            Item {
                id: settled

                objectName: "Get_Lock"
                visible: false
                x: 10
                y: 52
                width: 172
                height: 50
                rotation: -12

                Picture { anchors.fill: parent; picture: "Kit/Plaque_3" }
                Label { objectName: "Set_Remain_Count"; sample: "Settled"; x: 10; width: 152; height: 50; align: Qt.AlignCenter; shrink: true; size: 32 }
            }
        }
    }
}
