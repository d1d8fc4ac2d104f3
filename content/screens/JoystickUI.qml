// The joystick appears where the finger touches the screen.
import QtQuick
import Larkspire

Item {
    width: 1080
    height: parent ? parent.height : 1920

    ButtonArea {
        objectName: "Button_Touch_Area"
        y: 330
        width: 1080
        height: parent.height - 330 - 190  // ends above the menu; buttons in front of this area still work

        Item {
            objectName: "Get_Background"
            anchors.centerIn: parent
            width: 260
            height: 260

            Rectangle {
                anchors.fill: parent
                radius: 130
                color: "#661d1440"
                border { width: 5; color: "#b0a99aff" }
            }
            Rectangle {
                anchors.centerIn: parent
                width: 150
                height: 150
                radius: 75
                color: "transparent"
                border { width: 3; color: "#40ffffff" }
            }
            Item {
                objectName: "Get_Handle"
                anchors.centerIn: parent
                width: 116
                height: 116

                Picture { anchors.fill: parent; picture: "Kit/Slider_Knob" }
            }
        }
    }
}
