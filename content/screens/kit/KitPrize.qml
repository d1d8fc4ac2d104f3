// A prize that drops into the middle of a wheel or board, and soon fades so that it doesn't hide what else can be won.
// The function `ShowPrize` fills in its icon and amount.
import QtQuick
import Larkspire

Item {
    id: won

    property bool isNew: false

    objectName: "Get_Won"
    visible: false
    onVisibleChanged: if (visible) jumping.restart(); else isNew = false

    Picture { anchors.centerIn: parent; width: 620; height: 620; picture: "Effect/Burst/Gold" }
    KitSparks { visible: won.isNew; reach: 330; atOnce: 14 }
    Item {
        id: prize

        Picture { objectName: "Set_Won_Icon"; picture: "Items/Item_Diamond"; x: -120; y: -150; width: 240; height: 240 }
        Label { objectName: "Set_Won_Amount"; sample: "+200"; x: -200; y: 76; width: 400; height: 96; align: Qt.AlignCenter; shrink: true; size: 80; color: "#fffbe0"; lowerColor: "#ffc23a" }
    }
    SequentialAnimation {
        id: jumping
        PropertyAction { target: won; property: "isNew"; value: true }
        PropertyAction { target: won; property: "opacity"; value: 1 }
        ParallelAnimation {
            NumberAnimation { target: prize; property: "y"; from: -300; to: 0; duration: 320; easing.type: Easing.OutBack }
            NumberAnimation { target: prize; property: "scale"; from: .5; to: 1; duration: 320; easing.type: Easing.OutBack }
        }
        PauseAnimation { duration: 900 }
        PropertyAction { target: won; property: "isNew"; value: false }
        PauseAnimation { duration: 1200 }
        NumberAnimation { target: won; property: "opacity"; to: 0; duration: 300 }
    }
}
