import QtQuick
import Larkspire

// Rises from the lower edge, above the names of the menu's buttons, or in a content above the skills: there nothing is
// read, and no window has its buttons.
Item {
    width: 1080
    height: parent ? parent.height : 1920

    KitToast {
        id: line

        labelName: "Set_Notice"
        sample: "Battle power +1,204!"
        y: parent.height - height

        onTextChanged: rising.restart()
        onVisibleChanged: if (visible) rising.restart()
        transform: Translate { id: lift }
        NumberAnimation { id: rising; target: lift; property: "y"; from: line.height; to: 0; duration: 200; easing.type: Easing.OutBack }
    }
}
