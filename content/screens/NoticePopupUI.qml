import QtQuick
import Larkspire

Item {
    width: 1080
    height: parent ? parent.height : 1920

    KitBlackWall { objectName: "BlackWall" }
    KitPopup {
        id: popup
        objectName: "Window_Main"
        titleName: "Set_Title"
        titleSample: "Notice"

        KitCard {
            width: parent.width
            height: parent.height - 136

            KitScroll {
                objectName: "Get_Scroll"
                anchors.fill: parent
                anchors.margins: 20

                KitText {
                    objectName: "Set_Description"
                    sample: "Your progress was saved.\nThe game goes on when the connection is back."
                    width: parent.width - 20
                    height: Math.max(implicitHeight, parent.parent.height)
                    align: Qt.AlignCenter
                    wrap: true
                    size: 40
                }
            }
        }
        KitButton {
            objectName: "Accept_Button"
            labelName: "Set_Accept_Button"
            sample: "Confirm"
            anchors.horizontalCenter: parent.horizontalCenter
            y: parent.height - height
            width: 340
        }
    }
}
