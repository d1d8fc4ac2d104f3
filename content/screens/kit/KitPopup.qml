// The frame of a popup: panel, ribbon over its upper edge and, when `closeName` is set, the red cross. Children go
// inside, 30 pixels from the edge.
import QtQuick
import Larkspire

Picture {
    id: popup

    property alias titleSample: ribbon.sample
    property alias titleName: ribbon.labelName
    property alias closeName: close.objectName
    default property alias content: content.data
    property bool isLow: false  // where the thumb is, above the menu bar; for what is used often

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

    ButtonArea { anchors.fill: parent }  // taps on the paper don't fall through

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
        x: Math.min(popup.width - 72, popup.width / 2 + 426)  // clear of the screen's edge
        y: -28
    }
}
