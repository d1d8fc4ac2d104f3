// The background of a full-screen page: a landscape that is dim at the top and fades into a plain colour around
// `calmFrom`.
import QtQuick
import Larkspire

Item {
    id: scene

    property alias map: map.picture
    property alias mapName: map.objectName
    property alias lift: map.y              // y of the landscape; negative values move it up
    readonly property real coversFrom: 0  // y below which the page hides everything behind it
    property real calmFrom: height * .52    // y; usually near the panel's upper edge

    width: 1080
    height: parent ? parent.height : 1920

    ButtonArea { anchors.fill: parent }  // taps don't reach the fight behind
    Rectangle { anchors.fill: parent; color: "#1d1440" }
    Picture { id: map; x: -210; width: 1500; height: Math.max(1920, scene.height - y); stretched: true }
    Picture { width: 1080; height: 330; stretched: true; picture: "Kit/Dim_Top" }
    Rectangle {
        y: scene.calmFrom - 260
        width: 1080
        height: scene.height - y
        gradient: Gradient {
            GradientStop { position: 0; color: "#001d1440" }
            GradientStop { position: .3; color: "#d91d1440" }
            GradientStop { position: 1; color: "#1d1440" }
        }
    }
}
