import QtQuick
import Larkspire

Item {
    width: 1080
    height: parent ? parent.height : 1920

    KitBlackWall { objectName: "BlackWall" }
    KitPopup {
        width: 920
        height: 980
        titleName: "Set_Lang_Game_Setting_UI_Title"
        titleSample: "Settings"
        closeName: "Close_Button"

        KitCard {
            width: parent.width
            height: 252

            Level { y: 18; words: "Set_Lang_Game_Setting_UI_Sound_Panel_BGM"; sample: "Music"; knob: "Get_BGM_Slider" }
            Level { y: 126; words: "Set_Lang_Game_Setting_UI_Sound_Panel_SFX"; sample: "Sounds"; knob: "Get_SFX_Slider"; colour: "Yellow" }
        }
        Choice {
            y: 276
            objectName: "Button_Screen_Damage"
            mark: "Get_Screen_Damage"
            words: "Set_Lang_Game_Setting_UI_Screen_Damage"
            sample: "Show damage numbers"
        }
        Choice {
            y: 402
            objectName: "Button_Screen_Get_Item"
            mark: "Get_Screen_Get_Item"
            words: "Set_Lang_Game_Setting_UI_Screen_Get_Item"
            sample: "Show collected items"
        }
        KitButton {
            objectName: "Button_Language"
            labelName: "Set_Lang_Game_Setting_UI_Button_Language"
            sample: "Language"
            colour: "Blue"
            y: 552
            width: parent.width / 2 - 12
        }
        KitButton {
            objectName: "Button_News"
            labelName: "Set_Lang_Game_Setting_UI_Button_News"
            sample: "News"
            colour: "Blue"
            x: parent.width / 2 + 12
            y: 552
            width: parent.width / 2 - 12
        }
        KitButton {
            objectName: "Button_Client_Save"
            labelName: "Set_Lang_Game_Setting_UI_Button_Client_Save"
            sample: "Save and leave"
            anchors.horizontalCenter: parent.horizontalCenter
            y: parent.height - height - 16
            width: 520
            height: 124
            size: 44
        }
    }

    Item {
        objectName: "Window_Language"
        visible: false
        anchors.fill: parent

        KitBlackWall { objectName: "Back_Window_Language_Close" }
        KitPopup {
            width: 860
            height: 536
            titleName: "Set_Language_Title"
            titleSample: "Language"

            Language { objectName: "Button_Lang_English"; text: "English" }
            Language { objectName: "Button_Lang_Spanish"; text: "Español"; column: 1 }
            Language { objectName: "Button_Lang_Korean"; text: "한국어"; row: 1 }
            Language { objectName: "Button_Lang_Japan"; text: "日本語"; column: 1; row: 1 }
            Language { objectName: "Button_Lang_China_Traditional"; text: "繁體中文"; row: 2 }
            Language { objectName: "Button_Lang_China_Simplified"; text: "简体中文"; column: 1; row: 2 }
        }
    }

    // How loud something is.
    component Level: Item {
        id: level
        property alias words: words.objectName
        property alias sample: words.sample
        property alias knob: slider.objectName
        property alias colour: slider.colour

        x: 28
        width: parent.width - 56
        height: 108

        KitText {
            id: words
            width: 240
            height: parent.height
            align: Qt.AlignLeft | Qt.AlignVCenter
            shrink: true
            size: 36
        }
        KitSlider { id: slider; x: 260; y: 21; width: parent.width - 260 }
    }

    // Something to show or not.
    component Choice: ButtonArea {
        id: choice
        property alias words: words.objectName
        property alias sample: words.sample
        property alias mark: mark.objectName

        width: parent.width
        height: 110

        KitCard { anchors.fill: parent }
        Picture { x: 24; y: 19; width: 72; height: 72; picture: "Kit/Well" }
        Picture { id: mark; x: 24; y: 15; width: 72; height: 72; picture: "Kit/Check" }
        KitText {
            id: words
            x: 122
            width: parent.width - 146
            height: parent.height
            align: Qt.AlignLeft | Qt.AlignVCenter
            shrink: true
            size: 36
        }
    }

    // Each language is written in its own letters, whatever language is in use.
    component Language: KitButton {
        property int column: 0
        property int row: 0

        colour: "Blue"
        x: column * (parent.width / 2 + 12)
        y: row * 136
        width: parent.width / 2 - 12
        size: 40
    }
}
