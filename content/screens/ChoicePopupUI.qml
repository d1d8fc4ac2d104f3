import QtQuick
import Larkspire

Item {
    width: 1080
    height: parent ? parent.height : 1920

    KitBlackWall {}
    KitPopup {
        titleName: "Set_Title"
        titleSample: "Leave the game"

        KitCard {
            width: parent.width
            height: parent.height - 136

            KitText {
                objectName: "Set_Description"
                sample: "Save your progress and leave Larkspire?"
                anchors.fill: parent
                anchors.margins: 24
                align: Qt.AlignCenter
                wrap: true
                shrink: true
                size: 40
            }
        }
        KitButton {
            objectName: "Cancel_Button"
            labelName: "Set_Cancel_Button"
            sample: "Close"
            colour: "Blue"
            y: parent.height - height
            width: parent.width / 2 - 12
        }
        KitButton {
            objectName: "Accept_Button"
            labelName: "Set_Accept_Button"
            sample: "Confirm"
            x: parent.width / 2 + 12
            y: parent.height - height
            width: parent.width / 2 - 12
        }
    }
}
