// The game's button. Green spends or grows, blue is neutral, yellow is the best choice (one a screen), purple is
// magic, red leaves, grey refuses.
import QtQuick
import Larkspire

ButtonArea {
    id: button

    property string colour: "Green"
    property alias text: label.text
    property alias sample: label.sample
    property alias labelName: label.objectName  // gives the label an object of its own
    property alias size: label.size
    property alias wrap: label.wrap
    property string icon
    property alias iconName: picture.objectName
    property real iconSize: 60
    // A second, smaller line: a price, for example.
    property alias note: noteLabel.text
    property alias noteSample: noteLabel.sample
    property alias noteName: noteLabel.objectName
    property string noteIcon
    property alias noteIconName: notePicture.objectName
    readonly property string noteShown: notePicture.picture
    property real noteSize: 28
    // While a press can't go through (`isPoor`) the button is grey, and can still be pressed to hear what is missing.
    property bool held: false  // stays down by itself
    property alias hasFace: face.visible  // its own words and pictures, unless something else stands there
    readonly property bool isDown: (pressed && interactable) || held
    readonly property bool hasNote: noteLabel.implicitHeight > 0 || noteName !== ""

    width: 300
    height: 112

    Picture {
        anchors.fill: parent
        picture: "Kit/Button_" + (button.isPoor ? "Grey" : button.colour)
                 + (!button.interactable ? "_Disabled" : button.isDown ? "_Pressed" : "")
    }
    Item {
        id: face
        width: parent.width
        height: parent.height - 14
        y: button.isDown ? 8 : 0

        Picture {
            id: picture
            visible: button.icon !== "" || objectName !== ""
            picture: button.icon
            width: button.iconSize
            height: button.iconSize
            anchors.verticalCenter: label.verticalCenter
            x: (face.width - width - 8 - label.width) / 2
        }
        Label {
            id: label
            x: picture.visible ? picture.x + picture.width + 8 : 20
            width: picture.visible ? Math.min(implicitWidth, face.width - button.iconSize - 40) : face.width - 40
            height: button.hasNote ? face.height * .58 : face.height
            y: button.hasNote ? 6 : 0
            align: Qt.AlignCenter
            shrink: true
            size: 38
            color: button.interactable ? "white" : "#e6e6ee"
        }
        Picture {
            id: notePicture
            visible: button.noteIcon !== "" || objectName !== ""
            picture: button.noteIcon
            width: button.noteSize * 1.35
            height: width
            anchors.verticalCenter: noteLabel.verticalCenter
            x: noteLabel.x - width - 2
        }
        Label {
            id: noteLabel
            x: (face.width - implicitWidth + (notePicture.visible ? notePicture.width + 2 : 0)) / 2
            y: face.height * .58
            size: button.noteSize
            color: button.isNoteMissed ? "#ffb0a0" : "#fff6c8"
        }
    }
}
