import QtQuick
import Larkspire

Item {
    width: 1080
    height: parent ? parent.height : 1920

    KitBlackWall {}
    KitPopup {
        width: 860
        height: 660
        titleName: "Set_Lang_Nickname_Change_UI_Title"
        titleSample: "Your name"
        closeName: "Close_Button"

        KitText {
            objectName: "Set_Notice"
            sample: "What shall we call you, hero?\nThe first name is free!"
            width: parent.width
            height: 130
            align: Qt.AlignCenter
            wrap: true
            shrink: true
            size: 36
        }
        Label {
            objectName: "Set_Current_Nickname"
            sample: "Robin"
            y: 134
            width: parent.width
            height: 70
            align: Qt.AlignCenter
            size: 50
            color: "#fff8d0"
            lowerColor: "#ffc23a"
        }
        KitInput {
            anchors.horizontalCenter: parent.horizontalCenter
            y: 220
            width: 640
            height: 96
            inputName: "Get_Nickname_Input"
            placeholderName: "Set_Lang_Nickname_Change_UI_Placeholder"
            placeholderSample: "Up to 12 letters, no spaces"
        }
        KitButton {
            objectName: "Enter_Button"
            labelName: "Set_Lang_Default_UI_Enter_Button"
            sample: "OK"
            colour: "Yellow"
            anchors.horizontalCenter: parent.horizontalCenter
            y: parent.height - height - 6
            width: 420
            height: 124
            size: 44
        }
    }
}
