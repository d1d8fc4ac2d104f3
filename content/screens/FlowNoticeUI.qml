import QtQuick
import Larkspire

// A short notice near the lower edge. The game moves it up if there are buttons at the lower edge (game/signs.cpp).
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
