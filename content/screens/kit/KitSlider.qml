// A gauge with a knob to drag.
import QtQuick
import Larkspire

SliderArea {
    id: slider

    property string colour: "Green"

    width: 400
    height: 66
    knobWidth: 64

    KitGauge {
        anchors.verticalCenter: parent.verticalCenter
        width: parent.width
        colour: slider.colour
        value: slider.share
    }
    Picture {
        x: slider.share * (slider.width - width)
        width: 64
        height: 66
        picture: "Kit/Slider_Knob"
    }
}
