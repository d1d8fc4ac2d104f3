import QtQuick
import Larkspire

Item {
    width: 1080
    height: parent ? parent.height : 1920

    Item {
        objectName: "Window_Main"
        anchors.fill: parent

        KitMenuButton {
            objectName: "Button_Play"
            x: 12
            y: 350
            icon: "Menu/Gift"
            labelName: "Set_Lang_Quick_Idle_Reward_UI_Button_Play"
            sample: "Quick loot"
        }
    }
    Item {
        objectName: "Window_Use"
        visible: false
        anchors.fill: parent

        KitBlackWall { objectName: "BlackWall" }
        KitPopup {
            height: 660
            titleName: "Set_Lang_Quick_Idle_Reward_UI_Title"
            titleSample: "Quick loot"

            KitCard {
                width: parent.width
                height: 250

                KitText {
                    objectName: "Set_Description"
                    sample: "Collect what your hero earns in 120 minutes, right now!"
                    anchors.fill: parent
                    anchors.margins: 24
                    align: Qt.AlignCenter
                    wrap: true
                    shrink: true
                    size: 38
                }
            }
            KitText {
                objectName: "Set_Remain_Count"
                sample: "Left today: 3"
                y: 264
                width: parent.width
                height: 50
                align: Qt.AlignCenter
                shrink: true
                size: 32
            }
            Row {
                anchors.horizontalCenter: parent.horizontalCenter
                y: 324
                spacing: 10

                Picture { objectName: "Set_Need_Item_Icon"; width: 64; height: 64 }
                Label {
                    objectName: "Set_Need_Item_Amount"
                    sample: "100"
                    height: 64
                    align: Qt.AlignVCenter
                    size: 44
                }
            }
            KitButton {
                objectName: "Button_Close"
                labelName: "Set_Lang_Quick_Idle_Reward_UI_Button_Close"
                sample: "Close"
                colour: "Blue"
                y: parent.height - height
                width: parent.width / 2 - 12
            }
            KitButton {
                objectName: "Button_Use"
                labelName: "Set_Lang_Quick_Idle_Reward_UI_Button_Use"
                sample: "Collect"
                x: parent.width / 2 + 12
                y: parent.height - height
                width: parent.width / 2 - 12
            }
        }
    }
}
