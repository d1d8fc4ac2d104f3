import QtQuick
import Larkspire

Item {
    id: screen

    width: 1080
    height: parent ? parent.height : 1920

    KitBlackWall { objectName: "Back_Wall" }
    KitPanel {
        id: card

        objectName: "Window_Main"
        x: 30
        y: screen.height - height - 60
        width: 1020
        height: 1360

        ButtonArea { anchors.fill: parent }  // taps on the panel don't close the screen, unlike taps beside the panel

        KitAvatar {
            x: 30
            y: 50
            groundName: "Set_Grade_Ground"
            avatarName: "Get_Avatar"
            nameName: "Set_Skin_Name"
            nameSample: "Little Chef"

            KitButton { objectName: "Button_Guide"; x: 24; y: 62; width: 84; height: 88; colour: "Blue"; text: "?" }
            Label { objectName: "Set_Level_Condition"; x: parent.width - 330; y: 62; width: 300; height: 60; align: Qt.AlignRight | Qt.AlignVCenter; size: 46; sample: "Lv.200" }
        }
        KitText {
            objectName: "Set_Skin_Desc"
            sample: "Stirs with the sword."
            x: 50
            y: 698
            width: 920
            height: 80
            align: Qt.AlignCenter
            wrap: true
            shrink: true
            size: 36
        }
        KitText { objectName: "Set_Lang_Skin_Maker_UI_Recipe"; x: 40; y: 784; width: 900; height: 46; align: Qt.AlignLeft | Qt.AlignVCenter; size: 30; color: "#756280"; sample: "What it takes" }
        SlotParent { objectName: "Slot_Content_Recipe"; x: 30; y: 832; width: 960; height: 290; columns: 1; spacing: 7; padding: 0 }
        KitButton {
            objectName: "Button_Make"
            x: 30
            y: 1144
            width: 960
            height: 180
            colour: "Yellow"
            size: 58
            labelName: "Set_Lang_Skin_Maker_UI_Button_Make"
            sample: "Make it"
        }
    }
    KitRibbon { x: (1080 - width) / 2; y: card.y - 34; labelName: "Set_Lang_Skin_Maker_UI_Title"; sample: "Tailor's Shop" }
    KitCloseButton { objectName: "Button_Close"; x: card.x + card.width - 78; y: card.y - 34 }
}
