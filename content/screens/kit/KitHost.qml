// A character who watches, for example, a wheel. Call `cheer` when the player wins.
import QtQuick
import Larkspire

Picture {
    id: host

    function cheer() { cheering.restart(); }

    width: 540
    height: 540
    transformOrigin: Item.Bottom

    SequentialAnimation {
        id: cheering
        loops: 2
        NumberAnimation { target: host; property: "scale"; to: 1.09; duration: 110; easing.type: Easing.OutQuad }
        NumberAnimation { target: host; property: "scale"; to: 1; duration: 150; easing.type: Easing.InQuad }
    }
}
