import QtQuick
import Larkspire

Item {
    width: 210
    height: 44

    Picture { objectName: "Set_Item_Icon"; width: 44; height: 44 }
    Label {
        objectName: "Set_Item_Amount"
        sample: "+1.2K"
        x: 50
        width: 158
        height: 44
        shrink: true
        align: Qt.AlignLeft | Qt.AlignVCenter
        size: 30
        color: "#fff6c8"
    }
}
