import QtQuick
import Larkspire

Item {
    id: screen

    width: 1080
    height: parent ? parent.height : 1920

    component Tier: Column {
        id: tier

        property string name
        property int grade

        width: 950
        spacing: 8

        KitPlaque { picture: "Kit/Plaque_" + tier.grade; text: tier.name }
        SlotParent { objectName: "Slot_Content_" + tier.name; width: 950; height: implicitHeight; columns: 5; spacing: 12; padding: 6 }
    }
    component Arrow: ButtonArea {
        property alias picture: face.picture

        y: 460
        width: 110
        height: 160
        scale: pressed ? .9 : 1

        Picture { anchors.fill: parent; picture: "Kit/Glass" }
        Picture { id: face; anchors.centerIn: parent; width: 64; height: 64 }
    }

    KitBlackWall { objectName: "BlackWall" }
    KitPopup {
        width: 1040
        height: Math.min(screen.height - 200, 1400)
        titleName: "Set_Lang_Pet_Fairy_Collection_UI_Title"
        titleSample: "All fairies"
        closeName: "Button_Close"

        KitScroll {
            width: 968
            height: parent.height

            Column {
                width: 950
                height: implicitHeight
                spacing: 18

                Tier { name: "SR"; grade: 4 }
                Tier { name: "R"; grade: 3 }
                Tier { name: "N"; grade: 2 }
            }
        }
    }

    Item {
        objectName: "Window_Fairy_Info"
        visible: false
        width: 1080
        height: screen.height

        KitBlackWall { colour: "#f01a0f3a" }
        KitFigure { x: 220; y: 200; width: 640; height: 680; tone: "Violet"; pictureName: "Set_Full_Profile"; picture: "PetFairy/FullImage/pet_fairy_full_021" }
        Arrow { objectName: "Button_Left"; x: 40; picture: "Menu/Back" }
        Arrow { objectName: "Button_Right"; x: 930; picture: "Menu/Next" }
        Label { objectName: "Set_Fairy_Name"; sample: "Lotus"; x: 140; y: 910; width: 800; height: 110; align: Qt.AlignCenter; shrink: true; size: 84; color: "#fffbe0"; lowerColor: "#ffc23a" }
        KitGlass {
            x: 270
            y: 1040
            width: 540
            height: Math.min(effects.implicitHeight + 44, screen.height - y - 40)

            KitScroll {
                x: 30
                y: 22
                width: 486
                height: parent.height - 44

                SlotParent { id: effects; objectName: "Slot_Content_Effect"; width: 470; height: implicitHeight; columns: 1 }
            }
        }
        KitCloseButton { objectName: "Button_Win_Close"; x: 960; y: 24 }
    }
}
