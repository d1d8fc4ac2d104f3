// A place of its own behind a lobby or a draw: a landscape, dim at the top, that grows calm below for the panel.
import QtQuick
import Larkspire

Item {
    id: scene

    property alias map: map.picture
    property alias mapName: map.objectName
    property alias lift: map.y              // which part of the landscape is seen
    readonly property real coversFrom: 0  // so nothing below is drawn
    property real calmFrom: height * .52    // here the panel begins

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
