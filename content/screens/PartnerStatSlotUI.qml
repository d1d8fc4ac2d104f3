import QtQuick
import Larkspire

Item {
    width: 496
    height: 44

    Label {
        objectName: "Set_Stat_Name"
        sample: "Critical damage"
        width: 236
        height: 42
        align: Qt.AlignLeft | Qt.AlignVCenter
        shrink: true
        size: 30
        color: "#e8dcff"
    }
    Label {
        objectName: "Set_Stat_Value"
        sample: "15% → <color=#c4ff8e>17%</color>"
        x: 240
        width: 256
        height: 42
        align: Qt.AlignRight | Qt.AlignVCenter
        shrink: true
        size: 32
    }
}
