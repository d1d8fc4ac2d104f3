import QtQuick
import Larkspire

Item {
    width: 300
    height: 48

    Picture { objectName: "Set_Item_Icon"; width: 48; height: 48 }
    Label {
        objectName: "Set_Item_Amount"
        sample: "+1.2K"
        x: 54
        width: 240
        height: 48
        align: Qt.AlignLeft | Qt.AlignVCenter
        size: 30
        color: "#fff6c8"
    }
}
