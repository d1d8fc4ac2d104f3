import QtQuick
import Larkspire

Item {
    width: 1080
    height: parent ? parent.height : 1920

    readonly property real coversFrom: bar.y + 4

    component MenuButton: KitMenuButton {
        property alias lightName: light.objectName
        readonly property bool isOpen: light.visible

        width: 133
        height: 178
        iconSize: 108
        size: 28

        Rectangle {
            id: light
            visible: false
            z: -1
            x: 4
            y: -8
            width: parent.width - 8
            height: parent.height
            radius: 18
            gradient: Gradient {
                GradientStop { position: 0; color: "#d0ffd45e" }
                GradientStop { position: 1; color: "#20ffd45e" }
            }
        }
    }

    Picture {
        id: bar
        y: parent.height - height
        width: 1080
        height: 190
        picture: "Kit/Menu_Bar"

        ButtonArea { anchors.fill: parent }  // taps between the buttons don't reach what is behind

        Row {
            x: 8
            y: 24

            MenuButton {
                objectName: "AbilityUI_Button"
                lightName: "Get_Active_AbilityUI_Button"
                icon: "Menu/Ability"
                labelName: "Set_Lang_Ui_Global_Menu_Ability"
                sample: "Hero"
            }
            MenuButton {
                objectName: "EquipmentUI_Button"
                lightName: "Get_Active_EquipmentUI_Button"
                icon: "Menu/Equipment"
                labelName: "Set_Lang_Ui_Global_Menu_Weapon"
                sample: "Gear"
            }
            MenuButton {
                objectName: "Shop_Button"
                lightName: "Get_Active_Shop_Button"
                icon: "Menu/Shop"
                labelName: "Set_Lang_Global_Menu_UI_Shop_Button"
                sample: "Shop"
            }
            MenuButton {
                objectName: "SkillUI_Button"
                lightName: "Get_Active_SkillUI_Button"
                icon: "Menu/Skill"
                labelName: "Set_Lang_Ui_Global_Menu_Skill"
                sample: "Skills"
            }
            MenuButton {
                objectName: "Pet_Button"
                lightName: "Get_Active_Pet_Button"
                icon: "Menu/Fairy"
                labelName: "Set_Lang_Global_Menu_UI_Pet_Button"
                sample: "Fairies"
            }
            MenuButton {
                objectName: "GachaUI_Button"
                lightName: "Get_Active_GachaUI_Button"
                icon: "Menu/Gacha"
                labelName: "Set_Lang_Ui_Global_Menu_Gacha"
                sample: "Summon"
            }
            MenuButton {
                objectName: "CollectionUI_Button"
                lightName: "Get_Active_CollectionUI_Button"
                icon: "Menu/Collection"
                labelName: "Set_Lang_Ui_Global_Menu_Collection"
                sample: "Album"
            }
            MenuButton {
                objectName: "ContentsUI_Button"
                lightName: "Get_Active_ContentsUI_Button"
                icon: "Menu/Contents"
                labelName: "Set_Lang_Ui_Global_Menu_Contents"
                sample: "Dungeon"
            }
        }
    }
    // Loads the pictures of the black wall, which hides the change between two fights, and of a defeat. Otherwise they
    // would appear too late.
    Repeater {
        model: ["Effect/Glow/Violet", "Menu/Battle_Field", "Speaker/Serafin_Weeping"]
        Picture { width: 1; height: 1; picture: modelData }
    }
}
