import QtQuick
import Larkspire

Item {
    readonly property real coversFrom: 0

    width: 1080
    height: parent ? parent.height : 1920

    ButtonArea { anchors.fill: parent }  // taps don't reach the fight behind
    // On screens that are taller than the picture, these colours continue its sky and its sea.
    Rectangle { width: 1080; height: parent.height / 2; color: "#4695f1" }
    Rectangle { y: parent.height / 2; width: 1080; height: parent.height / 2; color: "#2270c8" }
    Picture {
        y: (parent.height - height) / 2
        width: 1080
        height: 1920
        picture: "World/Map"

        Item { objectName: "Get_Map_Panel"; anchors.fill: parent }
    }

    KitRibbon { x: 16; y: 26; labelName: "Set_Title"; sample: "World map"; widest: 640 }
    KitButton { objectName: "Button_Guide"; x: 866; y: 34; width: 84; height: 88; colour: "Blue"; text: "?" }
    KitCloseButton { objectName: "Button_Close"; x: 966; y: 28 }

    KitButton {
        objectName: "Button_Treasure"
        x: 24
        y: parent.height - 150
        width: 244
        height: 116
        colour: "Blue"
        icon: "World/MainCastle"
        labelName: "Set_Lang_World_Map_UI_Button_Treasure"
        sample: "Castle"
    }
    KitButton {
        objectName: "Button_Occupy"
        x: 276
        y: parent.height - 150
        width: 244
        height: 116
        colour: "Grey"
        icon: "World/Stage"
        labelName: "Set_Lang_World_Map_UI_Button_Occupy"
        sample: "Occupy"
    }
    KitButton {
        objectName: "Button_Battle"
        x: 640
        y: parent.height - 150
        width: 400
        height: 116
        colour: "Yellow"
        icon: "Menu/Gold_King"
        iconSize: 84
        labelName: "Set_Lang_World_Map_UI_Button_Battle"
        sample: "Lucky spin"
    }

    Item {
        objectName: "Window_Castle"
        visible: false
        anchors.fill: parent

        KitBlackWall {}
        KitPopup {
            width: 860
            height: 900
            titleName: "Set_Castle_Title"
            titleSample: "Castle"
            closeName: "Button_Castle_Close"

            KitShowcase { width: parent.width; height: 460; ground: "Kit/Stage_6"; figure: "World/MainCastle"; figureSize: 240; floating: false }
            KitText {
                objectName: "Set_Lang_World_Map_UI_Castle"
                sample: "Nobody is at home. The key lies under the third flowerpot. There are four hundred."
                y: 480
                width: parent.width
                height: parent.height - y
                align: Qt.AlignCenter
                wrap: true
                shrink: true
                size: 40
            }
        }
    }
}
