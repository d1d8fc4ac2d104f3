// The best that somebody has done, in large letters; quiet words while there is nothing yet.
import QtQuick
import Larkspire

Label {
    id: best

    height: parent.height
    align: Qt.AlignRight | Qt.AlignVCenter
    shrink: true
    size: 92
    color: "#fff6b0"
    lowerColor: "#ffb01f"

    KitText {
        objectName: "Set_Lang_Default_None_Yet"
        visible: best.text === ""
        anchors.fill: parent
        align: best.align
        shrink: true
        size: 42
        color: "#8a7396"
    }
}
