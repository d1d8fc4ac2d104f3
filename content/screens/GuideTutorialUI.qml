// Darkens the screen except for one button. The bright area shrinks until only the button is left.
import QtQuick
import Larkspire

Item {
    width: 1080
    height: parent ? parent.height : 1920

    KitBlackWall { objectName: "Get_Black_Wall"; colour: area.visible ? "transparent" : "#cc281a5c" }
    ButtonArea {
        id: area

        objectName: "Button_Quest_Click"
        width: 300
        height: 112
        onVisibleChanged: if (visible) closing.restart()

        // The dark area is the border of a frame that reaches beyond the screen on all sides.
        Rectangle {
            id: dark

            readonly property real reach: 2600

            anchors.fill: parent
            anchors.margins: -reach
            radius: reach + 26
            color: "transparent"
            border { width: reach; color: "#cc281a5c" }

            NumberAnimation { id: closing; target: dark; property: "scale"; from: 3; to: 1; duration: 380; easing.type: Easing.OutCubic }
        }
        Rectangle {
            anchors.fill: parent
            anchors.margins: -10
            radius: 34
            color: "transparent"
            border { width: 10; color: "#ffe07a" }

            KitSway on opacity { running: area.visible; from: 1; to: .45; time: 500 }
        }
        GuidePointer { anchors.centerIn: parent }
    }
}
