import QtQuick
import Larkspire

Item {
    width: 192
    height: 84

    KitTab {
        objectName: "Button_Tab"
        anchors.fill: parent
        size: 32
        chosenName: "Get_Active"
        labelName: "Set_Tab_Name"
        sample: "to 200"
    }
}
