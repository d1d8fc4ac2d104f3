// A castle on the map of the wanted bosses.
import QtQuick
import Larkspire

Item {
    Picture { visible: current.visible; x: -170; y: -170; width: 340; height: 340; picture: "Effect/Glow/Gold" }
    ButtonArea {
        id: go

        objectName: "Button_Castle"
        x: -110
        y: -120
        width: 220
        height: 230

        Item {
            x: 10
            width: 200
            height: 200
            transformOrigin: Item.Bottom
            scale: go.pressed ? .92 : 1

            Picture { objectName: "Set_Castle"; anchors.fill: parent; picture: "Wanted/Castle_1" }
        }
        // Marks the castle with the next mission. Beside it, because above it are the names of other castles.
        Item {
            id: current

            objectName: "Get_Current"
            visible: false
            x: 150
            width: 100
            height: 100

            Picture { id: bill; anchors.fill: parent; picture: "World/Wanted" }
            SequentialAnimation {
                running: current.visible
                loops: Animation.Infinite
                NumberAnimation { target: bill; property: "anchors.topMargin"; from: 0; to: -16; duration: 420; easing.type: Easing.OutQuad }
                NumberAnimation { target: bill; property: "anchors.topMargin"; from: -16; to: 0; duration: 420; easing.type: Easing.InQuad }
            }
        }
        Picture { objectName: "Get_Clear"; visible: false; x: 140; y: 20; width: 78; height: 70; picture: "Kit/Worn" }
        Picture { objectName: "Get_Lock"; visible: false; x: 70; y: 70; width: 80; height: 80; picture: "Kit/Padlock" }
    }
    Label {
        objectName: "Set_Castle_Name"
        sample: "Castle Oddsock"
        x: -130
        y: 84
        width: 260
        height: 48
        align: Qt.AlignCenter
        shrink: true
        size: 34
    }
}
