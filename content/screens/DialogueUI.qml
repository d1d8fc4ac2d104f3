import QtQuick
import Larkspire

Item {
    id: screen

    width: 1080
    height: parent ? parent.height : 1920

    // Arrow that shows that a tap continues.
    component Onward: Picture {
        id: onward

        property real restY

        width: 64
        height: 64
        rotation: 90
        picture: "Menu/Next"

        KitSway on y { running: onward.visible; from: onward.restY; to: onward.restY + 14; time: 380 }
    }

    Picture { objectName: "Set_Next_Face"; width: 1; height: 1 }

    // A dialogue of the story, with a large face. A tap anywhere continues; the only other button skips the dialogue.
    Item {
        objectName: "Window_Talk"
        anchors.fill: parent

        Rectangle {
            anchors.fill: parent
            gradient: Gradient {
                GradientStop { position: 0; color: "#301d1440" }
                GradientStop { position: .5; color: "#701d1440" }
                GradientStop { position: 1; color: "#f01d1440" }
            }
        }
        Picture {
            id: face

            objectName: "Set_Avatar_Image"
            x: -60
            y: screen.height - 1290
            width: 940
            height: 940
            tight: true  // without transparent margins, which differ between characters

            onPictureChanged: arriving.restart()
            NumberAnimation { id: arriving; target: face; property: "x"; from: -200; to: -60; duration: 260; easing.type: Easing.OutCubic }
        }
        ButtonArea {
            objectName: "Button_Next"
            anchors.fill: parent

            KitPanel {
                x: 24
                y: screen.height - 450
                width: 1032
                height: 400

                KitRibbon {
                    visible: face.visible
                    x: 30
                    y: -52
                    labelName: "Set_Avatar_Name"
                    sample: "Rubina"
                    size: 48
                }
                KitText {
                    objectName: "Set_Talk"
                    sample: "A pumpkin is following me. It says it only wants to talk. Pumpkins never only want to talk!"
                    x: 52
                    y: 68
                    width: 928
                    height: 290
                    wrap: true
                    shrink: true
                    size: 54
                    color: "#2a173d"
                }
                Onward { x: parent.width - 110; restY: 290 }
            }
        }
        KitButton {
            objectName: "Button_Skip"
            x: 850
            y: 290  // lower than the button that leaves the fight, which a second tap would otherwise press
            width: 200
            height: 100
            colour: "Grey"
            labelName: "Set_Lang_Dialogue_UI_Button_Skip"
            sample: "Skip"
        }
    }

    // The guide's speech, in a panel above the fight. While a menu is open, the panel is wider and flatter.
    Item {
        objectName: "Window_Guide"
        visible: false
        anchors.fill: parent

        Item { id: aboveSheet; objectName: "Window_Above_Sheet"; visible: false }
        ButtonArea {
            id: guide

            readonly property bool isFlat: aboveSheet.visible  // keeps the fight above the menu visible

            objectName: "Button_Guide_Next"
            x: isFlat ? 66 : 24
            y: isFlat ? 156 : 168
            width: isFlat ? 1000 : 774  // 774 ends before "Advance!"
            height: isFlat ? 124 : 162  // 162 covers the stage's name and the number of kills
            scale: pressed ? .98 : 1

            NumberAnimation on scale { running: guide.visible; from: .6; to: 1; duration: 260; easing.type: Easing.OutBack }
            // Fades in, so that players don't notice a speech that is hidden at once because a window opens.
            NumberAnimation on opacity { running: guide.visible; from: 0; to: 1; duration: 260; easing.type: Easing.InQuad }

            KitPanel { anchors.fill: parent }
            Picture {
                objectName: "Set_Guide_Profile"
                x: guide.isFlat ? -62 : -12
                y: guide.isFlat ? -14 : -18
                width: 176
                height: 176
                scale: guide.isFlat ? .85 : 1  // not resized, because a new width could need a new texture
                transformOrigin: Item.TopLeft
            }
            KitText {
                objectName: "Set_Guide_Talk"
                sample: "There's only one road, so nobody gets lost. I've managed it only twice."
                x: guide.isFlat ? 100 : 190
                y: 16
                width: guide.width - x - 68
                height: guide.height - 34
                align: Qt.AlignLeft | Qt.AlignVCenter
                wrap: true
                shrink: true
                size: 35
                color: "#2a173d"
            }
            Item {
                x: guide.width - 62
                y: guide.height - 76

                Onward { restY: 0; width: 48; height: 48 }
            }
        }
    }
}
