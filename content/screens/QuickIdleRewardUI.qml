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
            isLow: true
            width: 960
            height: 780
            titleName: "Set_Lang_Quick_Idle_Reward_UI_Title"
            titleSample: "Quick loot"

            KitShowcase {
                width: parent.width
                height: 400
                ground: "Kit/Stage_3"
                figure: "Items/Item_Treasure_box_Tier5"
                figureSize: 230
                centre: 190
                floor: 310

                Label {
                    objectName: "Set_Description"
                    sample: "Collect 120 minutes of offline loot, right now!"
                    x: 370
                    y: 30
                    width: parent.width - 400
                    height: 250
                    align: Qt.AlignLeft | Qt.AlignVCenter
                    wrap: true
                    shrink: true
                    size: 42
                }
                Label {
                    objectName: "Set_Remain_Count"
                    sample: "Left today: 3"
                    x: 370
                    y: 300
                    width: parent.width - 400
                    height: 64
                    align: Qt.AlignLeft | Qt.AlignVCenter
                    shrink: true
                    size: 36
                    color: "#ffe9a0"
                }
            }
            KitButton {
                objectName: "Button_Close"
                labelName: "Set_Lang_Quick_Idle_Reward_UI_Button_Close"
                sample: "Close"
                colour: "Blue"
                y: 430
                width: 300
                height: 190
                size: 46
            }
            KitButton {
                objectName: "Button_Use"
                labelName: "Set_Lang_Quick_Idle_Reward_UI_Button_Use"
                sample: "Collect"
                noteName: "Set_Need_Item_Amount"
                noteSample: "100"
                noteIconName: "Set_Need_Item_Icon"
                noteSize: 46
                x: 318
                y: 430
                width: parent.width - x
                height: 190
                size: 60
            }
        }
    }
}
