import QtQuick
import Larkspire

Item {
    width: label.implicitWidth + 72
    height: 76

    Picture { objectName: "Set_Icon"; y: 10; width: 56; height: 56; picture: "Menu/Bell" }
    Label {
        id: label
        objectName: "Set_Notice"
        sample: "The servers rest from 03:00 to 04:00 (UTC)."
        x: 68
        height: 76
        align: Qt.AlignVCenter
        size: 36
        color: "#fff6b0"
    }
}
