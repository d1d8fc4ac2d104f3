import QtQuick
import Larkspire

Item {
    id: line

    width: 560
    height: 80
    onVisibleChanged: if (visible) sliding.restart()

    Picture {
        id: glass
        width: 560
        height: 80
        picture: "Kit/Glass"

        NumberAnimation on x { id: sliding; running: false; from: 500; to: 12; duration: 220; easing.type: Easing.OutBack }

        Picture { objectName: "Set_Icon"; x: 14; y: 2; width: 76; height: 76 }
        Label {
            objectName: "Set_Item_Desc"
            sample: "Sunfang Greatsword +1"
            x: 102
            width: 430
            height: 80
            align: Qt.AlignLeft | Qt.AlignVCenter
            shrink: true
            size: 32
        }
    }
}
