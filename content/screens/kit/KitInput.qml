// A text field, grey while its input is hidden. `inputName` is the object name of the input, `placeholderName` that of
// the text shown while the field is empty.
import QtQuick
import Larkspire

Picture {
    property alias inputName: input.objectName
    property alias placeholderSample: placeholder.sample
    property alias placeholderName: placeholder.objectName

    picture: "Kit/Input"
    width: 600
    height: 88
    color: input.visible ? "white" : "#d2cbd8"

    TextInput {
        id: input
        anchors.fill: parent
        anchors.leftMargin: 28
        anchors.rightMargin: 28
        verticalAlignment: TextInput.AlignVCenter
        clip: true
        color: "#2a173d"
        selectionColor: "#8f78e6"
        selectByMouse: true
        font.pixelSize: 34
        onVisibleChanged: if (!visible) focus = false  // otherwise Enter would still send a message
    }
    KitText {
        id: placeholder
        opacity: input.visible && input.text === "" && input.preeditText === "" ? 1 : 0
        x: 28
        width: parent.width - 56
        height: parent.height
        align: Qt.AlignLeft | Qt.AlignVCenter
        shrink: true
        color: "#756280"
    }
}
