import QtQuick
import Larkspire

Item {
    width: 1080
    height: parent ? parent.height : 1920

    KitBlackWall { objectName: "BlackWall" }
    KitPopup {
        objectName: "Window_Main"
        width: 900
        height: 1010
        titleName: "Set_Item_Name"
        titleSample: "Oak Treasure Chest"
        closeName: "Close_Button"

        Picture {
            width: 230
            height: 230
            picture: "Slot/Grade_3"

            Picture { objectName: "Set_Item_Icon"; anchors.fill: parent; anchors.margins: 18 }
        }
        KitCard {
            x: 254
            width: parent.width - 254
            height: 230

            KitText {
                objectName: "Set_Drop_Item_List"
                sample: "A chest of good oak. Whatever rattles inside may be yours: weapons, armour, gems."
                anchors.fill: parent
                anchors.margins: 22
                align: Qt.AlignLeft | Qt.AlignVCenter
                wrap: true
                shrink: true
                size: 32
            }
        }
        KitCard {
            y: 254
            width: parent.width
            height: 78

            KitText {
                objectName: "Set_Lang_Comsume_Item_Popup_UI_Have_Amount"
                sample: "You have"
                x: 28
                width: 400
                height: parent.height
                align: Qt.AlignLeft | Qt.AlignVCenter
                shrink: true
            }
            KitText {
                objectName: "Set_Item_Amount"
                sample: "1.5K"
                x: parent.width - 328
                width: 300
                height: parent.height
                align: Qt.AlignRight | Qt.AlignVCenter
                size: 36
                color: "#2a173d"
            }
        }
        KitWell {
            objectName: "Get_Slider_Panel"
            y: 356
            width: parent.width
            height: 220

            Label {
                objectName: "Set_Consume_Amount"
                sample: "999"
                anchors.horizontalCenter: parent.horizontalCenter
                y: 16
                size: 56
                color: "#fff8d0"
                lowerColor: "#ffb01f"
            }
            KitButton {
                objectName: "Button_Amount_Down"
                x: 20
                y: 104
                width: 92
                height: 96
                colour: "Blue"
                text: "−"
                size: 60
            }
            KitSlider {
                objectName: "Get_Amount_Slider"
                x: 130
                y: 116
                width: parent.width - 410
                wholeSteps: true
                colour: "Yellow"
            }
            KitButton {
                objectName: "Button_Amount_Up"
                x: parent.width - 262
                y: 104
                width: 92
                height: 96
                colour: "Blue"
                text: "+"
                size: 60
            }
            KitButton {
                objectName: "Button_Amount_Full"
                x: parent.width - 160
                y: 104
                width: 140
                height: 96
                colour: "Blue"
                text: "MAX"
            }
        }
        ButtonArea {
            objectName: "Button_Auto_Consume"
            y: 600
            width: parent.width
            height: 92

            Picture { x: 8; y: 14; width: 64; height: 64; picture: "Kit/Well" }
            Picture {
                objectName: "Get_Auto_Consume_Check"
                visible: false
                x: 10
                y: 12
                width: 60
                height: 60
                picture: "Kit/Check"
            }
            KitText {
                objectName: "Set_Lang_Consume_Item_Popup_UI_Button_Auto_Consume"
                sample: "Keep opening"
                x: 92
                width: parent.width - 100
                height: parent.height
                align: Qt.AlignLeft | Qt.AlignVCenter
                shrink: true
                size: 34
            }
        }
        KitButton {
            objectName: "Button_Consume"
            labelName: "Set_Lang_Consume_Item_Popup_UI_Button_Consume"
            sample: "Open"
            anchors.horizontalCenter: parent.horizontalCenter
            y: parent.height - height
            width: 440
            height: 124
            colour: "Yellow"
            size: 44
        }
    }
}
