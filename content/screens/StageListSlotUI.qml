import QtQuick
import Larkspire

Item {
    width: 184
    height: 226

    KitCard { anchors.fill: parent }
    Picture { objectName: "Set_Icon"; x: 28; y: 14; width: 128; height: 128; tight: true }
    Picture { objectName: "Set_Elemental"; x: 8; y: 8; width: 46; height: 46 }
    Picture { objectName: "Set_Drop_Item_Icon"; x: 118; y: 94; width: 60; height: 60 }
    KitText {
        objectName: "Set_Name"
        sample: "Leaf slime"
        x: 8
        y: 150
        width: 168
        height: 66
        align: Qt.AlignCenter
        wrap: true
        shrink: true
        size: 27
    }
}
