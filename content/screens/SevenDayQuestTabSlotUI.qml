import QtQuick
import Larkspire

Item {
    width: 146
    height: 92

    KitTab {
        objectName: "Button_Tab"
        width: 146
        size: 32
        chosenName: "Get_Active"
        labelName: "Set_Day"
        sample: "Day 1"
    }
    // Padlock for a day that hasn't come yet.
    Picture { objectName: "Get_Closed"; visible: false; x: 100; y: -8; width: 46; height: 46; picture: "Kit/Padlock" }
}
