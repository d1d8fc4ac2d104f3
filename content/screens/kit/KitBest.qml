// The player's best result, in large letters.
import QtQuick
import Larkspire

Label {
    height: parent.height
    align: Qt.AlignRight | Qt.AlignVCenter
    shrink: true
    size: 92
    color: "#fff6b0"
    lowerColor: "#ffb01f"
}
