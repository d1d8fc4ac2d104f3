// A burst of sparks when the item becomes visible. Several bursts can overlap, for example while the player holds
// an upgrade button.
import QtQuick
import Larkspire

Item {
    id: sparks

    property string tone: "Gold"
    property real reach: 110
    property int atOnce: 4

    visible: false
    onVisibleChanged: {
        if (!visible || pause.running)
            return;
        pool.active = true;
        pause.start();
        pool.item.burst();
    }

    Timer { id: pause; interval: 90 }
    Loader {
        id: pool

        active: false
        sourceComponent: Item {
            property int next: 0
            function burst() {
                flash.restart();
                for (let i = 0; i < sparks.atOnce; ++i)
                    flying.itemAt(next++ % flying.count).fly();
            }

            Picture {
                id: glow

                anchors.centerIn: parent
                width: sparks.reach * 2.4
                height: width
                opacity: 0
                picture: "Effect/Burst/" + sparks.tone

                ParallelAnimation {
                    id: flash
                    NumberAnimation { target: glow; property: "scale"; from: .35; to: 1; duration: 240; easing.type: Easing.OutCubic }
                    NumberAnimation { target: glow; property: "opacity"; from: .9; to: 0; duration: 240 }
                }
            }
            Repeater {
                id: flying

                model: sparks.atOnce * 5
                Picture {
                    id: spark

                    property real angle: 0
                    property real way: 0
                    function fly() {
                        angle = Math.random() * Math.PI * 2;
                        width = 30 + Math.random() * 34;
                        flight.restart();
                    }

                    x: Math.cos(angle) * way * sparks.reach - width / 2
                    y: Math.sin(angle) * way * sparks.reach + way * way * 30 - height / 2
                    height: width
                    opacity: 0
                    picture: "Effect/Spark/" + (index % 3 ? sparks.tone : "White")

                    ParallelAnimation {
                        id: flight
                        NumberAnimation { target: spark; property: "way"; from: .25; to: 1; duration: 420; easing.type: Easing.OutQuad }
                        NumberAnimation { target: spark; property: "opacity"; from: 1; to: 0; duration: 420; easing.type: Easing.InQuad }
                    }
                }
            }
        }
    }
}
