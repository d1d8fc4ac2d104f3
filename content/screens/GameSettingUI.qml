import QtQuick
import Larkspire

Item {
    width: 1080
    height: parent ? parent.height : 1920

    KitBlackWall { objectName: "BlackWall" }
    KitPopup {
        width: 960
        height: 1560
        titleName: "Set_Lang_Game_Setting_UI_Title"
        titleSample: "Settings"
        closeName: "Close_Button"

        KitScroll {
            id: list

            width: parent.width
            height: parent.height - 146

            Column {
                width: list.width - 22
                spacing: 14

                Heading { objectName: "Set_Lang_Game_Setting_UI_Sound_Panel"; sample: "Sound" }
                KitCard {
                    width: parent.width
                    height: 214

                    VolumeSetting { y: 8; words: "Set_Lang_Game_Setting_UI_Sound_Panel_BGM"; sample: "Music"; knob: "Get_BGM_Slider" }
                    VolumeSetting { y: 102; words: "Set_Lang_Game_Setting_UI_Sound_Panel_SFX"; sample: "Sounds"; knob: "Get_SFX_Slider" }
                }

                Heading { objectName: "Set_Lang_Game_Setting_UI_Screen_Panel"; sample: "Screen" }
                Choice {
                    objectName: "Button_Screen_Damage"
                    mark: "Get_Screen_Damage"
                    words: "Set_Lang_Game_Setting_UI_Screen_Damage"
                    sample: "Show damage numbers"
                }
                Choice {
                    objectName: "Button_Screen_Get_Item"
                    mark: "Get_Screen_Get_Item"
                    words: "Set_Lang_Game_Setting_UI_Screen_Get_Item"
                    sample: "Show collected items"
                }
                Item {
                    objectName: "Get_Push_Panel"
                    width: parent.width
                    height: 100

                    Choice {
                        objectName: "Button_Push_Agree"
                        mark: "Get_Push_Agree"
                        words: "Set_Lang_Game_Setting_UI_Push_Panel"
                        sample: "Notifications"
                    }
                }

                SlotParent {
                    width: parent.width
                    height: implicitHeight
                    columns: 2
                    spacing: 14

                    ActionButton { objectName: "Button_Power_Save"; icon: "Menu/Power_Save"; labelName: "Set_Lang_Game_Setting_UI_Button_Power_Save"; sample: "Power save" }
                    ActionButton { objectName: "Button_Language"; icon: "Menu/World_Map"; labelName: "Set_Lang_Game_Setting_UI_Button_Language"; sample: "Language" }
                    ActionButton { objectName: "Button_Attendance"; icon: "Menu/Attendance_Month"; labelName: "Set_Lang_Game_Setting_UI_Button_Attendance"; sample: "Daily gifts" }
                    ActionButton { objectName: "Button_News"; icon: "Menu/Bell"; labelName: "Set_Lang_Game_Setting_UI_Button_News"; sample: "News" }
                    ActionButton { objectName: "Button_CS"; icon: "Menu/Chat"; labelName: "Set_Lang_Game_Setting_UI_Button_CS"; sample: "Contact us" }
                    ActionButton { id: connect; objectName: "Button_Account_Connect"; icon: "Menu/Check"; labelName: "Set_Lang_Game_Setting_UI_Button_Account_Connect"; sample: "Link account"; colour: "Green" }
                    ActionButton { objectName: "Button_Private_Policy"; labelName: "Set_Lang_Game_Setting_UI_Button_Private_Policy"; sample: "Privacy policy" }
                    ActionButton {
                        objectName: "Button_Term"
                        labelName: "Set_Lang_Game_Setting_UI_Button_Term"
                        sample: "Terms of service"
                        // Without the button to link an account, this one is alone in the last row and fills it.
                        width: connect.visible ? (parent.width - 14) / 2 : parent.width
                    }
                }

                Item {
                    objectName: "Get_Recommend_Panel"
                    visible: false
                    width: parent.width
                    height: 108

                    ActionButton {
                        objectName: "Button_Game_Recommend"
                        icon: "Menu/Event_Dice_Marble"
                        iconName: "Set_Game_Recommend_Banner"
                        labelName: "Set_Lang_Game_Setting_UI_Game_Recommend"
                        sample: "More games"
                        width: parent.width
                    }
                }

                Item {
                    objectName: "Get_Coupon_Panel"
                    width: parent.width
                    height: 154

                    Heading { objectName: "Set_Lang_Game_Setting_UI_Coupon_Panel"; sample: "Coupon" }
                    KitInput {
                        y: 56
                        width: parent.width - 254
                        height: 92
                        inputName: "Get_Input_Text"
                        placeholderName: "Set_Lang_Game_Setting_UI_Coupon_Placeholder"
                        placeholderSample: "Enter your code"
                    }
                    KitButton {
                        objectName: "Button_Use_Coupon"
                        x: parent.width - width
                        y: 54
                        width: 240
                        height: 100
                        labelName: "Set_Lang_Game_Setting_UI_Button_Use_Coupon"
                        sample: "Use"
                    }
                }

                KitCard {
                    width: parent.width
                    height: 268

                    KitText {
                        objectName: "Set_Lang_Game_Setting_UI_Server_Save_Desc"
                        sample: "Saves to the server and closes the game. Use it before you change devices."
                        x: 26
                        y: 14
                        width: parent.width - 52
                        height: 118
                        align: Qt.AlignCenter
                        wrap: true
                        shrink: true
                        size: 32
                    }
                    ActionButton {
                        objectName: "Button_Server_Save"
                        x: 26
                        y: 142
                        labelName: "Set_Lang_Game_Setting_UI_Button_Server_Save"
                        sample: "Save online"
                        width: (parent.width - 66) / 2
                    }
                    ActionButton {
                        objectName: "Button_Account_Remove"
                        x: parent.width - width - 26
                        y: 142
                        colour: "Red"
                        labelName: "Set_Lang_Game_Setting_UI_Button_Account_Remove"
                        sample: "Delete account"
                        width: (parent.width - 66) / 2
                    }
                }
            }
        }
        KitButton {
            objectName: "Button_Client_Save"
            labelName: "Set_Lang_Game_Setting_UI_Button_Client_Save"
            sample: "Save and quit"
            colour: "Red"
            anchors.horizontalCenter: parent.horizontalCenter
            y: parent.height - height
            width: 560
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

            Language { objectName: "Button_Lang_English"; language: "English"; sample: "English" }
            Language { objectName: "Button_Lang_Spanish"; language: "Spanish"; sample: "Español"; column: 1 }
            Language { objectName: "Button_Lang_Korean"; language: "Korean"; sample: "한국어"; row: 1 }
            Language { objectName: "Button_Lang_Japan"; language: "Japan"; sample: "日本語"; column: 1; row: 1 }
            Language { objectName: "Button_Lang_China_Traditional"; language: "China_TW"; sample: "繁體中文"; row: 2 }
            Language { objectName: "Button_Lang_China_Simplified"; language: "China_CN"; sample: "简体中文"; column: 1; row: 2 }
        }
    }
    Item {
        objectName: "Window_Account"
        visible: false
        anchors.fill: parent

        KitBlackWall { objectName: "Back_Window_Account_Close" }
        KitPopup {
            width: 900
            height: 690
            titleName: "Set_Account_Title"
            titleSample: "Link account"

            KitText {
                objectName: "Set_Lang_Game_Setting_UI_Win_Account_Notice"
                sample: "With a linked account your progress stays safe, even if you change devices or delete the game."
                width: parent.width
                height: 180
                align: Qt.AlignCenter
                wrap: true
                shrink: true
                size: 36
            }
            SlotParent {
                anchors.horizontalCenter: parent.horizontalCenter
                y: 206
                width: 820
                height: implicitHeight
                columns: 1
                spacing: 22

                KitSignInButton { objectName: "Button_Google_Connect"; colour: "Green"; sign: "G"; text: "Google Play" }
                KitSignInButton { objectName: "Button_Facebook_Connect"; colour: "Blue"; sign: "f"; text: "Facebook" }
                KitSignInButton { objectName: "Button_Apple_Connect"; colour: "Green"; sign: "A"; text: "Apple" }
                KitSignInButton { objectName: "Button_Game_Center_Connect"; colour: "Blue"; sign: "GC"; text: "Game Center" }
            }
        }
    }

    component Heading: KitText {
        width: parent.width
        height: 46
        align: Qt.AlignLeft | Qt.AlignBottom
        shrink: true
        size: 34
        color: "#7a4fd6"
    }

    component VolumeSetting: Item {
        property alias words: words.objectName
        property alias sample: words.sample
        property alias knob: slider.objectName

        x: 28
        width: parent.width - 56
        height: 104

        KitText {
            id: words
            width: 240
            height: parent.height
            align: Qt.AlignLeft | Qt.AlignVCenter
            shrink: true
            size: 36
        }
        KitSlider { id: slider; x: 260; y: 19; width: parent.width - 260; byKnobOnly: true }
    }

    // A setting to switch on or off.
    component Choice: ButtonArea {
        property alias words: words.objectName
        property alias sample: words.sample
        property alias mark: mark.objectName

        width: parent.width
        height: 100

        KitCard { anchors.fill: parent }
        Picture { x: 24; y: 14; width: 72; height: 72; picture: "Kit/Well" }
        Picture { id: mark; x: 24; y: 10; width: 72; height: 72; picture: "Kit/Check" }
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

    component ActionButton: KitButton {
        colour: "Blue"
        width: (parent.width - 14) / 2
        height: 108
        size: 36
    }

    // A button for a language, with the language's own name for itself.
    component Language: KitButton {
        property string language
        property int column: 0
        property int row: 0

        labelName: "Set_Lang_Game_Setting_UI_Button_Lang_" + language
        colour: "Blue"
        x: column * (parent.width / 2 + 12)
        y: row * 136
        width: parent.width / 2 - 12
        size: 40
    }
}
