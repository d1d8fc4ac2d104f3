import QtQuick
import Larkspire

Item {
    width: 306
    height: 116

    KitButton {
        objectName: "Button_Command"
        width: 306
        height: 116
        colour: "Blue"
        labelName: "Set_Button_Name"
        sample: "Tasks"
        size: 42
        wrap: true
    }
}
