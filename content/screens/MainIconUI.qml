import QtQuick
import Larkspire

Item {
    width: 1080
    height: parent ? parent.height : 1920

    component SmallButton: ButtonArea {
        id: button

        property alias icon: icon.picture
        property alias labelName: label.objectName
        property alias sample: label.sample
        readonly property real dotMargin: 11  // moves the red dot from the button's edge to the icon

        width: 104
        height: 88

        Picture {
            id: icon
            anchors.horizontalCenter: parent.horizontalCenter
            y: 4
            width: 56
            height: 56
            scale: button.pressed ? .88 : 1
        }
        Label { id: label; y: 58; width: parent.width; height: 28; align: Qt.AlignCenter; shrink: true; size: 22 }
    }

    Item {
        objectName: "Window_Main"
        anchors.fill: parent

        Row {
            x: 650
            y: 80

            SmallButton {
                objectName: "Menu_Button"
                icon: "Menu/Menu"
                labelName: "Set_Lang_Main_Icon_UI_Menu_Button"
                sample: "Menu"
            }
            SmallButton {
                objectName: "Postbox_Button"
                icon: "Menu/Postbox"
                labelName: "Set_Lang_Main_Icon_UI_Postbox_Button"
                sample: "Mail"
            }
            SmallButton {
                objectName: "Quest_Button"
                icon: "Menu/Quest"
                labelName: "Set_Lang_Main_Icon_UI_Quest_Button"
                sample: "Tasks"
            }
            SmallButton {
                objectName: "Setting_Button"
                icon: "Menu/Setting"
                labelName: "Set_Lang_Main_Icon_UI_Setting_Button"
                sample: "Settings"
            }
        }
        // Icons of the shops and of limited events, at the left edge.
        Item {
            anchors.fill: parent

            SlotParent {
                x: 12
                y: 640
                width: 116
                height: implicitHeight
                columns: 1
                spacing: 8

                KitMenuButton {
                    objectName: "Shop_Button"
                    icon: "Menu/Shop"
                    labelName: "Set_Lang_Main_Icon_UI_Shop_Button"
                    sample: "Shop"
                }
                KitMenuButton {
                    objectName: "Button_Event_Shop"
                    icon: "Menu/Event_Shop"
                    labelName: "Set_Lang_Main_Icon_UI_Button_Event_Shop"
                    sample: "Event"
                }
                KitMenuButton {
                    objectName: "Seven_Day_Event_Button"
                    visible: false
                    icon: "Menu/Seven_Day_Event"
                    labelName: "Set_Lang_Main_Icon_UI_Seven_Day_Event_Button"
                    sample: "7 days"
                }
                KitMenuButton {
                    objectName: "Exchange_Event_Button"
                    visible: false
                    icon: "Menu/Exchange_Event"
                    labelName: "Set_Lang_Main_Icon_UI_Exchange_Event_Button"
                    sample: "Swap"
                }
                KitMenuButton {
                    objectName: "Button_Event_Dice_Marble"
                    visible: false
                    icon: "Menu/Event_Dice_Marble"
                    labelName: "Set_Lang_Main_Icon_UI_Button_Event_Dice_Marble"
                    sample: "Dice"
                }
                KitMenuButton {
                    objectName: "Roulette_Button"
                    visible: false
                    icon: "Menu/Roulette"
                    labelName: "Set_Lang_Main_Icon_UI_Roulette_Button"
                    sample: "Wheel"
                }
                KitMenuButton {
                    objectName: "Board_Roulette_Event_Button"
                    visible: false
                    icon: "Menu/Board_Roulette_Event"
                    labelName: "Set_Lang_Main_Icon_UI_Board_Roulette_Event_Button"
                    sample: "Board"
                }
                KitMenuButton {
                    objectName: "Attendance_Pass_Event_Button"
                    visible: false
                    icon: "Menu/Attendance_Pass_Event"
                    labelName: "Set_Lang_Main_Icon_UI_Attendance_Pass_Event_Button"
                    sample: "Daily"
                }
            }
        }
        Item {
            anchors.fill: parent

            SlotParent {
                x: 952
                y: 350
                width: 116
                height: implicitHeight
                columns: 1
                spacing: 8

                KitMenuButton {
                    objectName: "Button_Novice_Event"
                    visible: false
                    icon: "Menu/Novice_Event"
                    labelName: "Set_Lang_Main_Icon_UI_Button_Novice_Event"
                    sample: "Beginner"
                }
                KitMenuButton {
                    objectName: "Button_Seven_Day_Quest"
                    visible: false
                    icon: "Menu/Seven_Day_Quest"
                    labelName: "Set_Lang_Main_Icon_UI_Button_Seven_Day_Quest"
                    sample: "Week 1"
                }
                KitMenuButton {
                    objectName: "Pass_Button"
                    icon: "Menu/Pass"
                    labelName: "Set_Lang_Main_Icon_UI_Pass_Button"
                    sample: "Pass"
                }
                KitMenuButton {
                    objectName: "Ranking_Button"
                    icon: "Menu/Ranking"
                    labelName: "Set_Lang_Main_Icon_UI_Ranking_Button"
                    sample: "Ranks"
                }
                KitMenuButton {
                    objectName: "Gold_King_Button"
                    icon: "Menu/Gold_King"
                    labelName: "Set_Lang_Main_Icon_UI_Gold_King_Button"
                    sample: "Lucky spin"
                }
                KitMenuButton {
                    objectName: "Chat_Button"
                    icon: "Menu/Chat"
                    labelName: "Set_Lang_Main_Icon_UI_Chat_Button"
                    sample: "Chat"
                }
                KitMenuButton {
                    objectName: "Helper_Button"
                    visible: false
                    icon: "Menu/Helper"
                    labelName: "Set_Lang_Main_Icon_UI_Helper_Button"
                    sample: "Helper"

                    Label { objectName: "Set_Helper_Count"; x: 72; y: 44; size: 24 }
                    Label { objectName: "Set_Helper_Timer"; y: 112; width: parent.width; align: Qt.AlignHCenter; size: 22 }
                }
                KitMenuButton {
                    objectName: "Pet_Button"
                    icon: "Menu/Pet"
                    labelName: "Set_Lang_Main_Icon_UI_Pet_Button"
                    sample: "Pets"
                }
                KitMenuButton {
                    objectName: "Town_Button"
                    icon: "Menu/Town"
                    labelName: "Set_Lang_Main_Icon_UI_Town_Button"
                    sample: "Town"
                }
                KitMenuButton {
                    objectName: "Battle_Field_Button"
                    visible: false
                    icon: "Menu/Battle_Field"
                    labelName: "Set_Lang_Main_Icon_UI_Battle_Field_Button"
                    sample: "Battle"
                }
            }
        }
    }

    Item {
        objectName: "Window_Menu"
        visible: false
        anchors.fill: parent

        KitBlackWall {}
        KitPopup {
            isLow: true
            width: 960
            height: 860
            titleName: "Set_Lang_Main_Icon_UI_Menu_Window"
            titleSample: "Menu"
            closeName: "Button_Menu_Close"

            SlotParent {
                objectName: "Slot_Content_Menu"
                width: parent.width
                height: implicitHeight
                columns: 3
                spacing: 18
                centred: true
            }
        }
    }
}
