// The standard button. Usually green is for upgrades, purchases, claiming and confirming, blue is neutral, yellow marks
// the main action, purple is for summons, enchantments and doing many at once, red for leaving and removing, grey for
// minor actions.
import QtQuick
import Larkspire

ButtonArea {
    id: button

    property string colour: "Green"
    property alias text: label.text
    property alias sample: label.sample
    property alias labelName: label.objectName  // if set, the code can change the label
    property alias size: label.size
    property alias wrap: label.wrap
    property string icon
    property alias iconName: picture.objectName
    property real iconSize: 60
    // A second line, such as a price.
    property alias note: noteLabel.text
    property alias noteSample: noteLabel.sample
    property alias noteName: noteLabel.objectName
    property string noteIcon
    property alias noteIconName: notePicture.objectName
    readonly property string noteShown: notePicture.picture
    property real noteSize: 28
    property bool isNoteRed: isNoteMissed
    property bool held: false  // looks pressed
    property alias hasFace: face.visible  // false hides the texts and icons, so that children can replace them
    readonly property bool isDown: (pressed && interactable) || held
    readonly property bool hasNote: noteLabel.implicitHeight > 0 || noteName !== ""

    width: 300
    height: 112

    // A button whose press would be refused (`isPoor`) is grey, but can still be pressed. The press usually shows what
    // is missing.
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
            color: button.isNoteRed ? "#ffb0a0" : "#fff6c8"
        }
    }
}
