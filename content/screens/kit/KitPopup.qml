// The frame of a popup: a panel, a ribbon on its upper edge and, if `closeName` is set, the red cross. Children are
// placed on the panel, 36 pixels from its sides.
import QtQuick
import Larkspire

Picture {
    id: popup

    property alias titleSample: ribbon.sample
    property alias titleName: ribbon.labelName
    property alias closeName: close.objectName
    default property alias content: content.data
    property bool isLow: false  // just above the menu bar, near the thumb, instead of centred

    anchors.centerIn: parent
    anchors.verticalCenterOffset: isLow ? (parent.height - height) / 2 - 216 : 0
    picture: "Kit/Panel"
    width: 780
    height: 600

    onVisibleChanged: if (visible) appearing.restart()
    NumberAnimation {
        id: appearing
        target: popup
        property: "scale"
        from: .86
        to: 1
        duration: 180
        easing.type: Easing.OutBack
    }

    ButtonArea { anchors.fill: parent }  // taps on the panel don't reach what is behind it

    Item {
        id: content
        x: 36
        y: 92
        width: popup.width - 72
        height: popup.height - 92 - 40
    }
    KitRibbon {
        id: ribbon
        anchors.horizontalCenter: parent.horizontalCenter
        y: -34
        widest: popup.width - (close.visible ? 190 : 60)
    }
    KitCloseButton {
        id: close
        visible: objectName !== ""
        x: Math.min(popup.width - 72, popup.width / 2 + 426)  // keeps the cross of a wide popup on the screen
        y: -28
    }
}
