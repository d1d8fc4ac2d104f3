import QtQuick
import Larkspire

Item {
    id: screen

    width: 1080
    height: parent ? parent.height : 1920

    KitBlackWall { objectName: "BackWall" }
    Row {
        x: 60
        y: card.y - 84
        spacing: 6

        Repeater {
            model: 3
            KitTab {
                required property int index
                objectName: "Tab_Button_Preset_" + (index + 1)
                chosenName: "Get_Active_Tab_Button_Preset_" + (index + 1)
                width: 170
                size: 46
                text: index + 1
            }
        }
    }
    KitPanel {
        id: card

        x: 12
        y: screen.height - height - 40
        width: 1056
        height: Math.min(screen.height - 420, 482 + skills.implicitHeight)

        ButtonArea { anchors.fill: parent }  // taps on the panel don't close the screen, unlike taps beside the panel

        Item {
            objectName: "Tab_Content_Equip"
            anchors.fill: parent

            Picture { x: 26; y: 26; width: 1004; height: 330; picture: "Kit/Stage_4" }
            Label {
                objectName: "Set_Lang_Skill_Equip_UI_Title"
                sample: "Equip skills"
                x: 60
                y: 38
                width: 936
                height: 76
                align: Qt.AlignCenter
                shrink: true
                size: 50
                color: "#fffbe0"
                lowerColor: "#ffc23a"
            }
            SlotParent { objectName: "Slot_Content_Equip_Skill"; x: 60; y: 136; width: 936; height: 176; columns: 5; spacing: 14 }
            KitText {
                objectName: "Set_Equip_Notice"
                sample: "Choose a skill to equip."
                x: 40
                y: 368
                width: 976
                height: 62
                align: Qt.AlignCenter
                shrink: true
                size: 34
            }
            KitScroll {
                x: 34
                y: 436
                width: 996
                height: parent.height - y - 34

                SlotParent { id: skills; objectName: "Slot_Content_Skill"; width: 984; height: implicitHeight; columns: 3; spacing: 20; padding: 13 }
            }
        }
    }
    KitCloseButton { objectName: "Button_Close"; x: 982; y: card.y - 50 }
}
