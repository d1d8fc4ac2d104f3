import QtQuick
import Larkspire

Item {
    width: 1080
    height: parent ? parent.height : 1920

    KitBlackWall { objectName: "BlackWall" }
    KitPopup {
        objectName: "Window_Main"
        width: 960
        height: slider.visible ? 1180 : 700
        isLow: true
        titleName: "Set_Item_Name"
        titleSample: "Oak Treasure Chest"
        closeName: "Close_Button"

        KitShowcase {
            width: parent.width
            height: 400
            groundName: "Set_Item_Ground"
            figureName: "Set_Item_Icon"
            figure: "Items/Item_Treasure_box_Tier5"
            figureSize: 230
            floor: 320

            KitGlass {
                x: 20
                y: 20
                width: 210
                height: 116

                Label { objectName: "Set_Lang_Comsume_Item_Popup_UI_Have_Amount"; x: 10; y: 8; width: 190; height: 40; align: Qt.AlignCenter; shrink: true; size: 27; color: "#d6ccff"; sample: "You have" }
                Label { objectName: "Set_Item_Amount"; x: 10; y: 46; width: 190; height: 62; align: Qt.AlignCenter; shrink: true; size: 48; sample: "1.5K" }
            }
        }
        KitText {
            objectName: "Set_Drop_Item_List"
            sample: "A chest of good oak. Whatever rattles inside may be yours: weapons, armour, gems."
            x: 20
            y: 416
            width: parent.width - 40
            height: 130
            align: Qt.AlignCenter
            wrap: true
            shrink: true
            size: 34
        }
        KitWell {
            id: slider

            objectName: "Get_Slider_Panel"
            y: 560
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
                text: "Max"
            }
        }
        ButtonArea {
            objectName: "Button_Auto_Consume"
            y: 790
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
            y: parent.height - height
            width: parent.width
            height: 156
            colour: "Yellow"
            size: 58
        }
    }
}
