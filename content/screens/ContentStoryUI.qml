import QtQuick
import Larkspire

// Ibby's journal, with Ibby looking over its upper edge. The next episode is at the lower end, near the thumb.
KitScene {
    id: screen

    readonly property real bookEdge: 480

    map: "Map/Map_Fishing_04"
    calmFrom: bookEdge

    KitRibbon { x: 16; y: 34; widest: 640; labelName: "Set_Main_Title"; sample: "Ibby's Journal" }
    KitButton { objectName: "Button_Guide"; x: 866; y: 40; width: 84; height: 88; colour: "Blue"; text: "?" }
    KitCloseButton { objectName: "Button_Close"; x: 966; y: 34 }
    Picture { x: -20; y: screen.bookEdge + 60 - height; width: 400; height: 400; picture: "Speaker/Guide_Laughing" }
    KitPanel {
        x: 360
        y: 174
        width: 690
        height: 260

        KitText {
            objectName: "Set_Note"
            sample: "Strictly speaking, we weren't lost. The road was."
            x: 44
            y: 30
            width: 602
            height: 196
            align: Qt.AlignLeft | Qt.AlignVCenter
            wrap: true
            shrink: true
            size: 42
        }
    }
    KitPanel {
        x: 12
        y: screen.bookEdge
        width: 1056
        height: screen.height - y - 24

        Item {
            objectName: "Window_Episode"
            anchors.fill: parent

            KitScroll {
                objectName: "Get_Episode_Scroll"
                x: 34
                y: 34
                width: 996
                height: next.y - 44

                SlotParent { objectName: "Slot_Content_Episode"; width: 984; height: implicitHeight; columns: 3; spacing: 12; padding: 6 }
            }
        }
        Item {
            id: next

            objectName: "Window_Map"
            y: parent.height - 30 - height
            width: parent.width
            height: turnPage.visible ? 460 : 300  // after the last episode, there is no button

            Picture { x: 34; width: 436; height: 300; picture: "Journal/Page_01"; objectName: "Set_Next_Picture" }
            Label {
                objectName: "Set_Chapter_Level"
                sample: "Episode 7"
                x: 500
                y: 6
                width: 510
                height: 50
                align: Qt.AlignLeft | Qt.AlignVCenter
                shrink: true
                size: 36
                body: true
                color: "#7a4fd6"
            }
            KitText {
                objectName: "Set_Next_Name"
                sample: "Captain Without a Ship"
                x: 500
                y: 60
                width: 510
                height: 150
                align: Qt.AlignLeft | Qt.AlignVCenter
                wrap: true
                shrink: true
                size: 58
            }
            KitText {
                objectName: "Set_Next_Stage"
                sample: "As hard as stage 2-16"
                x: 500
                y: 222
                width: 510
                height: 60
                align: Qt.AlignLeft | Qt.AlignVCenter
                shrink: true
                size: 32
            }
            KitButton {
                id: turnPage

                objectName: "Button_Continue"
                x: 34
                y: 316
                width: parent.width - 68
                height: 144
                colour: "Yellow"
                labelName: "Set_Lang_Story_Button_Continue"
                sample: "Turn the page"
                size: 60
            }
        }
    }
}
