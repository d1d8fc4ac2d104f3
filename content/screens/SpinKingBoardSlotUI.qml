// A sector of the lucky wheel. Its layout is as large as the wheel, and the code rotates it to its place.
import QtQuick
import Larkspire

Item {
    width: 980
    height: 980

    Picture { objectName: "Set_Icon"; picture: "Items/Item_Diamond"; x: 420; y: 118; width: 140; height: 140 }
    Label {
        objectName: "Set_Name"
        sample: "200"
        x: 415
        y: 254
        width: 150
        height: 48
        align: Qt.AlignCenter
        shrink: true
        size: 40
    }
}
