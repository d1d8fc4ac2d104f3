// A calendar of daily gifts: a card with the days and one button in reach of the thumb. A host looks over its upper
// edge.
import QtQuick
import Larkspire

Item {
    id: calendar

    property string host
    property alias titleName: ribbon.labelName
    property alias titleSample: ribbon.sample
    property alias buttonName: button.objectName
    property alias buttonLabelName: button.labelName
    property alias buttonSample: button.sample
    property alias daysName: days.objectName
    property alias daysSpacing: days.spacing

    width: 1080
    height: parent ? parent.height : 1920

    onVisibleChanged: if (visible) opening.restart()
    ParallelAnimation {
        id: opening

        NumberAnimation { target: lift; property: "y"; from: 160; to: 0; duration: 220; easing.type: Easing.OutBack }
        SequentialAnimation {
            PropertyAction { target: rise; property: "y"; value: 420 }
            PauseAnimation { duration: 140 }
            NumberAnimation { target: rise; property: "y"; to: 0; duration: 320; easing.type: Easing.OutBack }
        }
    }

    KitBlackWall {}
    Item {
        width: 1080
        height: parent.height
        transform: Translate { id: lift }

        Picture { x: -200; y: card.y - 700; width: 1480; height: 1480; opacity: .45; picture: "Effect/Rays/Gold" }
        Picture { x: 270; y: card.y - 500; width: 540; height: 540; picture: calendar.host; transform: Translate { id: rise } }
        KitPanel {
            id: card

            x: 20
            y: calendar.height - 1374
            width: 1040
            height: 1340

            SlotParent { id: days; x: 36; y: 68; width: 968; height: implicitHeight; spacing: 12 }
            KitButton { id: button; x: 36; y: 1126; width: 968; height: 176; colour: "Yellow"; size: 70 }
        }
        KitRibbon { id: ribbon; anchors.horizontalCenter: parent.horizontalCenter; y: card.y - 38; size: 48 }
    }
}
