// The tower. It stands on the panel with the button for the automatic climb.
import QtQuick
import Larkspire

KitScene {
    id: screen

    map: "Map/Map_10"
    calmFrom: height - 260

    // The tower continues above the list and gets narrower.
    Repeater {
        model: 2

        Picture {
            x: 540 - width / 2
            y: tower.y - (index === 0 ? height : 260 + height)
            width: index === 0 ? 832 : 640
            height: width * .3125
            stretched: true
            picture: "Content/Tower_Closed"
        }
    }
    KitRibbon { x: 16; y: 34; widest: 800; labelName: "Set_Lang_Content_Tower_UI_Title"; sample: "The Larkspire" }
    KitButton { objectName: "Button_Guide"; x: 866; y: 40; width: 84; height: 88; colour: "Blue"; text: "?" }
    KitCloseButton { objectName: "Button_Close"; x: 966; y: 34 }

    Item {
        id: tower

        objectName: "Tab_Content_List"
        x: 20
        y: screen.height - 1300 - 290
        width: 1040
        height: 1300

        SlotParent { objectName: "Slot_Content_List"; width: parent.width; height: implicitHeight; columns: 1 }
    }
    KitPanel {
        x: 12
        y: screen.height - 304
        width: 1056
        height: 280

        KitButton {
            objectName: "Button_Auto_Play"
            x: 34
            y: 36
            width: parent.width - 68
            height: 200
            colour: "Purple"
            icon: "Menu/Auto"
            iconSize: 96
            labelName: "Set_Lang_Content_Dungeon_UI_Button_Auto_Play"
            sample: "Auto climb"
            size: 66
        }
    }
}
