import QtQuick
import Larkspire

Item {
    id: chest

    width: 172
    height: 214

    Item {
        id: ready

        objectName: "Get_Ready"
        visible: false
        x: 86
        y: 76

        Picture { x: -150; y: -150; width: 300; height: 300; picture: "Effect/Glow/Gold" }
        Picture { x: -130; y: -130; width: 260; height: 260; picture: "Effect/Rays/White"; opacity: .7 }
    }
    ButtonArea {
        objectName: "Button_Claim"
        anchors.fill: parent
        scale: pressed ? .94 : 1

        Picture {
            id: icon

            objectName: "Set_Bonus_Icon"
            picture: "Quest/Chest_Close"
            width: ready.visible ? 164 : 132
            height: width
            x: (parent.width - width) / 2
            y: 154 - height
            transform: Translate { id: hop }
            transformOrigin: Item.Bottom

            // The chest hops while it can be opened.
            SequentialAnimation {
                running: ready.visible && chest.visible
                loops: Animation.Infinite
                onStopped: { hop.y = 0; icon.rotation = 0; }
                PauseAnimation { duration: 2000 }
                SequentialAnimation {
                    loops: 2
                    NumberAnimation { target: hop; property: "y"; from: 0; to: -26; duration: 110; easing.type: Easing.OutQuad }
                    NumberAnimation { target: hop; property: "y"; from: -26; to: 0; duration: 110; easing.type: Easing.InQuad }
                }
                NumberAnimation { target: icon; property: "rotation"; from: 0; to: -7; duration: 50 }
                NumberAnimation { target: icon; property: "rotation"; from: -7; to: 7; duration: 80 }
                NumberAnimation { target: icon; property: "rotation"; from: 7; to: 0; duration: 60 }
            }
        }
        Label { objectName: "Set_Point"; sample: "20"; y: 158; width: parent.width; height: 50; align: Qt.AlignCenter; size: 40 }
    }
}
