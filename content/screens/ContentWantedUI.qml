import QtQuick
import Larkspire

Item {
    readonly property real coversFrom: 0

    width: 1080
    height: parent ? parent.height : 1920

    ButtonArea { anchors.fill: parent }  // taps don't reach the fight behind
    // Continue the planks of the picture's table on taller screens.
    Rectangle { anchors.fill: parent; color: "#25122d" }
    Repeater {
        model: 6
        Rectangle { x: 180 * index + 5; width: 175; height: parent.height; color: index % 2 ? "#644356" : "#4c2a45" }
    }
    Picture {
        y: (parent.height - height) / 2
        width: 1080
        height: 1920
        picture: "Wanted/Map"

        Item { objectName: "Slot_Content_Castle"; anchors.fill: parent }
    }
    KitRibbon { x: 16; y: 26; widest: 640; labelName: "Set_Lang_Content_Wanted_UI_Title"; sample: "Wanted" }
    KitButton { objectName: "Button_Guide"; x: 866; y: 34; width: 84; height: 88; colour: "Blue"; text: "?" }
    KitCloseButton { objectName: "Button_Close"; x: 966; y: 28 }

    Item {
        id: area

        objectName: "Window_Area"
        visible: false
        anchors.fill: parent

        // Lower end of the poster, which fills the height above the list.
        readonly property real posterEnd: height - 700

        KitBlackWall { colour: "#f2281a5c" }
        ButtonArea { objectName: "BackWall_Win_Area"; anchors.fill: parent }
        KitRibbon { x: 16; y: 26; widest: 900; labelName: "Set_Area_Name"; sample: "Castle Oddsock" }
        KitCloseButton { objectName: "Button_Cancel"; x: 966; y: 28 }

        Picture {
            x: 70
            y: 150
            width: 940
            height: area.posterEnd - y
            picture: "Kit/Poster"

            ButtonArea { anchors.fill: parent }
            Label {
                objectName: "Set_Lang_Content_Wanted_UI_Info_Title"
                sample: "Wanted"
                x: 110
                y: 24
                width: 720
                height: 110
                align: Qt.AlignCenter
                shrink: true
                body: true
                color: "#9a3a2a"
                size: 96
            }
            // The portrait of the wanted boss.
            Item {
                x: 60
                y: 142
                width: 820
                height: parent.height - 142 - 462

                Rectangle { anchors.fill: parent; radius: 14; color: "#d9b077"; border.color: "#8a5434"; border.width: 5 }
                Picture { anchors.centerIn: parent; width: parent.height * 1.5; height: width; opacity: .55; picture: "Effect/Glow/Gold" }
                Picture { objectName: "Set_Boss"; anchors.fill: parent; anchors.margins: 14; tight: true; picture: "Monster/Nipfang/Grown" }
            }
            Label {
                objectName: "Set_Win_Castle_Boss_Name"
                sample: "Otto Halfpair"
                x: 50
                y: parent.height - 454
                width: 840
                height: 84
                align: Qt.AlignCenter
                shrink: true
                size: 68
            }
            KitText {
                objectName: "Set_Win_Castle_Name"
                sample: "Chewing Left Socks"
                x: 50
                y: parent.height - 366
                width: 840
                height: 54
                align: Qt.AlignCenter
                shrink: true
                color: "#9a3a2a"
                size: 42
            }
            KitText {
                objectName: "Set_Win_Castle_Desc"
                sample: "Says the right ones have no taste."
                x: 50
                y: parent.height - 312
                width: 840
                height: 54
                align: Qt.AlignCenter
                shrink: true
                size: 36
            }
            KitText {
                objectName: "Set_Win_Castle_Stage"
                sample: "About as hard as stage 1-50"
                x: 50
                y: parent.height - 258
                width: 840
                height: 54
                align: Qt.AlignCenter
                shrink: true
                color: "#9a3a2a"
                size: 38
            }
            KitText {
                objectName: "Set_Lang_Content_Wanted_UI_Info_Reward"
                sample: "Reward"
                x: 70
                y: parent.height - 194
                width: 380
                height: 150
                align: Qt.AlignRight | Qt.AlignVCenter
                shrink: true
                size: 44
            }
            KitSlot {
                x: 480
                y: parent.height - 194
                width: 150
                groundName: "Set_First_Reward_Ground"
                iconName: "Set_First_Reward_Icon"
                amountName: "Set_First_Reward_Amount"
                amountSample: "500"
            }
            KitSlot {
                x: 650
                y: parent.height - 194
                width: 150
                groundName: "Set_Second_Reward_Ground"
                iconName: "Set_Second_Reward_Icon"
                amountName: "Set_Second_Reward_Amount"
                amountSample: "50"
            }
        }
        SlotParent {
            objectName: "Slot_Content_Mission"
            x: 44
            y: area.posterEnd + 24
            width: 992
            height: 450
            columns: 5
            spacing: 8
        }
        KitButton {
            objectName: "Button_Attack"
            x: 110
            y: parent.height - 206
            width: 860
            height: 170
            colour: "Yellow"
            labelName: "Set_Lang_Content_Wanted_UI_Button_Attack"
            sample: "Fight!"
            size: 72
        }
    }
}
