import QtQuick
import Larkspire

Item {
    width: 1080
    height: parent ? parent.height : 1920

    KitBlackWall {}
    KitHosted {
        anchors.verticalCenterOffset: -230  // leaves room for the phone's keyboard
        width: 860
        paperHeight: 640
        host: "Speaker/Guide"
        titleName: "Set_Lang_Nickname_Change_UI_Title"
        titleSample: "Your name"
        closeName: "Close_Button"

        KitText {
            objectName: "Set_Notice"
            sample: "Strictly speaking, I know everybody on this road.\nAnd you are…?"
            width: parent.width
            height: name.implicitHeight > 0 ? 124 : 194
            align: Qt.AlignCenter
            wrap: true
            shrink: true
            size: 44
        }
        Label {
            id: name

            objectName: "Set_Current_Nickname"
            sample: "Robin"
            y: 124
            width: parent.width
            height: 70
            align: Qt.AlignCenter
            size: 50
            color: "#fff8d0"
            lowerColor: "#ffc23a"
        }
        KitInput {
            anchors.horizontalCenter: parent.horizontalCenter
            y: 214
            width: 680
            height: 108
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
            width: 480
            height: 136
            size: 52
        }
    }
}
