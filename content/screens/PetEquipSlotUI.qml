import QtQuick
import Larkspire

Item {
    width: 140
    height: 140

    Picture { objectName: "Get_None_Equip"; width: 140; height: 140; opacity: .7; picture: "Slot/Grade_0"

        Picture { anchors.centerIn: parent; width: 64; height: 64; opacity: .6; picture: "Menu/Plus" }
    }
    ButtonArea {
        id: place

        objectName: "Button_Un_Equip"
        visible: false
        width: 140
        height: 140

        Picture { width: 140; height: 140; picture: "Slot/Grade_2" }
    }
    Picture { objectName: "Set_Pet_Icon"; visible: false; x: 12; y: 12; width: 116; height: 116; picture: "Pet/Item_Pet_01/Class_1/Icon" }
    Picture { visible: place.visible; x: 88; y: -18; width: 68; height: 68; picture: place.pressed ? "Kit/Close_Pressed" : "Kit/Close" }
}
