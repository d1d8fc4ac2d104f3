import QtQuick
import Larkspire

Item {
    width: 850
    height: 66

    Rectangle { y: 63; width: parent.width; height: 3; color: "#e2d2bb" }
    KitText {
        objectName: "Set_Stat_Name"
        sample: "Critical damage"
        x: 16
        width: 520
        height: 62
        align: Qt.AlignLeft | Qt.AlignVCenter
        shrink: true
        size: 34
    }
    KitText {
        objectName: "Set_Stat_Value"
        sample: "4.82M"
        x: 540
        width: parent.width - 556
        height: 62
        align: Qt.AlignRight | Qt.AlignVCenter
        shrink: true
        size: 38
        color: "#2a173d"
    }
}
