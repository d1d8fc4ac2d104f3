import QtQuick
import Larkspire

Item {
    width: 1080
    height: parent ? parent.height : 1920

    KitBlackWall { objectName: "BlackWall" }
    KitPopup {
        isLow: true
        width: 920
        height: 1040
        titleName: "Set_Lang_Stage_List_UI_Title"
        titleSample: "Choose a stage"
        closeName: "Close_Button"

        KitWell {
            width: parent.width
            height: 508

            SlotParent {
                objectName: "Slot_Content_Stage_Items"
                x: 20
                y: 20
                width: parent.width - 40
                height: implicitHeight
                columns: 4
                spacing: 16
            }
        }
        Label {
            objectName: "Set_Select_Stage_Number"
            sample: "3-17"
            y: 520
            width: parent.width
            height: 84
            align: Qt.AlignCenter
            size: 64
            color: "#fffbd6"
            lowerColor: "#ffc23a"
        }

        component StepButton: ButtonArea {
            id: step

            property alias sign: sign.picture

            width: 100
            height: 100

            Picture { anchors.fill: parent; picture: step.pressed ? "Kit/Button_Blue_Pressed" : "Kit/Button_Blue" }
            Picture { id: sign; x: 22; y: step.pressed ? 24 : 16; width: 56; height: 56 }
        }
        StepButton { objectName: "Left_Button"; y: 612; sign: "Kit/Arrow_Left" }
        KitSlider { objectName: "Get_Stage_Number_Slider"; x: 124; y: 626; width: parent.width - 248; wholeSteps: true }
        StepButton { objectName: "Right_Button"; x: parent.width - 100; y: 612; sign: "Kit/Arrow_Right" }

        KitButton {
            objectName: "Button_Stage_Move"
            y: 738
            width: parent.width
            height: 160
            colour: "Yellow"
            labelName: "Set_Lang_Stage_List_UI_Move"
            sample: "Go there"
            size: 56
        }
    }
}
