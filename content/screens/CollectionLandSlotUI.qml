import QtQuick
import Larkspire

Item {
    width: 962
    height: 74

    Label {
        objectName: "Set_Land_Name"
        sample: "Yawning Meadow"
        x: 8
        width: 620
        height: parent.height
        align: Qt.AlignLeft | Qt.AlignVCenter
        shrink: true
        size: 42
        color: "#fff8d0"
        lowerColor: "#ffb01f"
    }
    KitGauge {
        x: parent.width - width - 8
        anchors.verticalCenter: parent.verticalCenter
        width: 300
        height: 40
        goldWhenFull: true
        fillName: "Set_Land_Fill"
        value: .7
        labelName: "Set_Land_Count"
        sample: "5/7"
    }
}
