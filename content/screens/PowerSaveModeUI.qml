// A nearly black screen on which only a counter changes: the time since the screen was opened.
import QtQuick
import Larkspire

Item {
    readonly property real coversFrom: 0

    width: 1080
    height: parent ? parent.height : 1920

    KitBlackWall { colour: "#07040e" }
    Picture {
        anchors.horizontalCenter: parent.horizontalCenter
        y: parent.height * .5 - 560
        width: 150
        height: 150
        opacity: .45
        picture: "Menu/Power_Save"
    }
    Label {
        objectName: "Set_Title"
        sample: "Power save"
        y: parent.height * .5 - 380
        width: parent.width
        align: Qt.AlignHCenter
        size: 44
        color: "#8f80c4"
        contour: 0
    }
    Label {
        objectName: "Set_Timer"
        sample: "01:24:09"
        y: parent.height * .5 - 310
        width: parent.width
        align: Qt.AlignHCenter
        size: 130
        color: "#c9bdf2"
        contour: 0
    }
    KitText {
        objectName: "Set_Lang_Power_Save_Mode_UI_Desc"
        sample: "Slide to wake up"
        anchors.horizontalCenter: parent.horizontalCenter
        y: parent.height - 490
        width: 760
        align: Qt.AlignHCenter
        wrap: true
        size: 34
        color: "#8f80c4"
    }

    SliderArea {
        id: slider

        objectName: "Get_Slider"
        anchors.horizontalCenter: parent.horizontalCenter
        y: parent.height - 420
        width: 780
        height: 132
        knobWidth: 132
        byKnobOnly: true

        Rectangle { anchors.fill: parent; radius: height / 2; color: "#1c1430"; border { width: 4; color: "#3b2d63" } }
        Repeater {
            model: 3

            Picture {
                x: slider.width / 2 - 90 + index * 64
                anchors.verticalCenter: parent.verticalCenter
                width: 56
                height: 56
                opacity: Math.max(0, .2 + index * .15 - slider.share)
                picture: "Menu/Next"
            }
        }
        Picture {
            x: slider.width - 118
            anchors.verticalCenter: parent.verticalCenter
            width: 84
            height: 84
            opacity: .5
            picture: "Kit/Padlock"
        }
        Rectangle {
            x: 10 + slider.share * (slider.width - slider.knobWidth)
            y: 10
            width: 112
            height: 112
            radius: 56
            color: "#6c55b8"

            Picture { anchors.centerIn: parent; width: 68; height: 68; picture: "Menu/Next" }
        }
    }
}
