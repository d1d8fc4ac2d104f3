import QtQuick
import Larkspire

Item {
    width: 1080
    height: parent ? parent.height : 1920

    // The hidden gift. The code makes it hop across the screen, from beyond one edge to beyond the other.
    Item {
        objectName: "Window_Box"
        anchors.horizontalCenter: parent.horizontalCenter
        y: parent.height * .58
        width: 240
        height: 260

        Picture { x: 20; y: 226; width: 200; height: 52; stretched: true; picture: "Effect/Shadow" }
        Picture { x: -40; y: -40; width: 320; height: 320; opacity: .8; picture: "Effect/Glow/Gold" }
        Picture { objectName: "Set_Gift"; width: 240; height: 240; picture: "Gift/Hidden_Stand" }
        ButtonArea { objectName: "Button_Get"; anchors.fill: parent; anchors.margins: -20 }
    }
    Item {
        objectName: "Window_Popup"
        visible: false
        anchors.fill: parent

        KitBlackWall {}
        KitPopup {
            isLow: true
            width: 960
            height: 940
            titleName: "Set_Lang_Buff_Hidden_UI_Title"
            titleSample: "You caught a gift!"

            KitShowcase {
                width: parent.width
                height: 440
                ground: "Kit/Stage_5"
                figureName: "Set_Item_Icon"
                figure: "Items/Item_Diamond"
                figureSize: 230
                floor: 320

                Label {
                    objectName: "Set_Item_Amount"
                    sample: "300"
                    y: 330
                    width: parent.width
                    height: 100
                    align: Qt.AlignCenter
                    size: 84
                    color: "#fff6b0"
                    lowerColor: "#ffb01f"
                }
            }
            KitText {
                objectName: "Set_Lang_Buff_Hidden_UI_Desc"
                sample: "Watch an ad and it's yours. It has finally stopped hopping."
                x: 10
                y: 456
                width: parent.width - 20
                height: 130
                align: Qt.AlignCenter
                wrap: true
                shrink: true
                size: 38
            }
            KitButton {
                objectName: "Button_Cancel"
                labelName: "Set_Lang_Buff_Hidden_UI_Button_Cancel"
                sample: "No, thanks"
                colour: "Blue"
                y: 604
                width: 320
                height: 180
                size: 42
            }
            KitButton {
                id: accept

                objectName: "Button_Accept"
                colour: "Yellow"
                x: 336
                y: 604
                width: parent.width - x
                height: 180

                Picture { anchors.horizontalCenter: parent.horizontalCenter; y: accept.pressed ? 26 : 18; width: 130; height: 130; picture: "Menu/Ad" }
            }
        }
    }
}
