// A limited-time offer for reaching a stage, a level or a class.
import QtQuick
import Larkspire

Item {
    width: 1080
    height: parent ? parent.height : 1920

    KitBlackWall { objectName: "BlackWall" }
    KitPopup {
        isLow: true
        width: 960
        height: 1080
        titleName: "Set_Lang_Shop_Target_UI_Notice"
        titleSample: "Packed for you"
        closeName: "Button_Close"

        KitShowcase {
            width: parent.width
            height: 430
            ground: "Kit/Stage_5"
            figureName: "Set_Banner"
            figure: "Shop/Package_5"
            figureSize: 280
            floor: 400

            Label {
                objectName: "Set_Banner_Title"
                sample: "Verse two: dry socks"
                x: 20
                y: 14
                width: parent.width - 40
                height: 76
                align: Qt.AlignCenter
                shrink: true
                size: 54
                color: "#fffbe0"
                lowerColor: "#ffd45e"
            }
        }
        SlotParent { objectName: "Slot_Content_Reward"; y: 450; width: parent.width; height: 246; columns: 4; spacing: 14; centred: true }
        KitButton {
            objectName: "Button_Purchase"
            x: 120
            y: 716
            width: parent.width - 240
            height: 148
            labelName: "Set_Purchase_Name"
            sample: "$4.99"
            size: 60
        }
        KitText {
            objectName: "Set_Lang_Shop_Warning_Info"
            sample: "The offer ends when its time is up."
            y: 872
            width: parent.width
            height: 70
            align: Qt.AlignCenter
            wrap: true
            shrink: true
            size: 27
            color: "#756280"
        }
    }
}
