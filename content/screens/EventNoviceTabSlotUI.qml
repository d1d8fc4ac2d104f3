import QtQuick
import Larkspire

Item {
    width: 146
    height: 116

    KitIconTab {
        objectName: "Button_Go"
        width: 144
        iconName: "Set_Icon"
        icon: "Menu/Up"
        labelName: "Set_Name"
        sample: "Level"
        chosenName: "Get_Active"
    }
}
