import QtQuick
import Larkspire

// A title in the list of news. The selected one is disabled and looks like an open tab.
Item {
    width: slot.width
    height: slot.height

    ButtonArea {
        id: slot
        objectName: "Button_Show"
        width: Math.min(800, Math.max(240, label.implicitWidth + 70))
        height: 96

        Picture { anchors.fill: parent; picture: slot.interactable ? "Kit/Tab_Off" : "Kit/Tab_On" }
        Label {
            id: label
            objectName: "Set_Title"
            sample: "Welcome!"
            x: 24
            width: parent.width - 48
            height: parent.height
            align: Qt.AlignCenter
            shrink: true
            size: 34
            color: slot.interactable ? "#d6ccff" : "white"
        }
    }
}
