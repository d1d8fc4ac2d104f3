import QtQuick
import Larkspire

KitScene {
    id: screen

    readonly property bool isTurning: push.visible

    map: "Map/Map_Town"
    lift: -200
    calmFrom: 700
    onVisibleChanged: if (visible) rollingIn.restart()

    Rectangle { anchors.fill: parent; color: "#8a5a1030" }
    Picture { x: 540 - width / 2; y: wheel.middle - height / 2; width: 2300; height: 2300; opacity: .55; picture: "Effect/Rays/Gold" }
    Picture { x: 540 - width / 2; y: wheel.middle - height / 2; width: 1500; height: 1500; picture: "Effect/Glow/Gold" }
    ButtonArea { objectName: "Back_Wall"; width: 1080; height: wheel.y }

    Item {
        objectName: "Window_Main"
        anchors.fill: parent

        // Orben watches the wheel and cheers when the player wins.
        KitHost { id: host; x: 270 + way.x; y: wheel.y - 380; picture: "Speaker/Orben" }
        Item {
            id: wheel

            readonly property real middle: y + 490

            x: 50
            y: 470 + (screen.height - 1920) * .6
            width: 980
            height: 980
            transform: Translate { id: way }

            ParallelAnimation {
                id: rollingIn
                NumberAnimation { target: way; property: "x"; from: -1080; to: 0; duration: 450; easing.type: Easing.OutCubic }
                NumberAnimation { target: rolled; property: "rotation"; from: -130; to: 0; duration: 450; easing.type: Easing.OutCubic }
            }

            Picture { anchors.fill: parent; anchors.margins: -110; picture: "Spin/Rim_10" }
            Item {
                id: rolled

                anchors.fill: parent

                Item {
                    id: board

                    objectName: "Get_Spin_Board"
                    anchors.fill: parent

                    Picture { anchors.fill: parent; anchors.margins: -110; picture: "Spin/Sectors_10" }
                }
            }
            Picture { anchors.fill: parent; anchors.margins: -110; picture: "Spin/Hub" }

            // A light runs around the rim. All lamps shine when the player wins.
            Item {
                id: lamps

                property real lit: 0

                anchors.centerIn: parent

                NumberAnimation on lit {
                    id: running
                    running: screen.visible
                    from: 0
                    to: 10
                    duration: screen.isTurning ? 600 : 3000
                    loops: Animation.Infinite
                }
                Repeater {
                    model: 10
                    Picture {
                        readonly property real turn: (index + .5) * Math.PI / 5

                        x: Math.sin(turn) * 417 - 60
                        y: -Math.cos(turn) * 417 - 60
                        width: 120
                        height: 120
                        opacity: won.isNew ? 1 : Math.max(0, 1 - (lamps.lit - index + 10) % 10 / 4)
                        picture: "Effect/Glow/White"
                    }
                }
            }
            // Each tooth between two sectors pushes the pointer aside. Then the pointer snaps back.
            Picture {
                objectName: "Get_Spin_Pointer"

                readonly property real onWay: ((board.rotation + 18) % 36 + 36) % 36

                x: 490 - 75
                y: -46
                width: 150
                height: 180
                transformOrigin: Item.Top
                rotation: -2.4 * Math.max(0, onWay - 26)
                picture: "Spin/Pointer"
            }

            KitPrize { id: won; anchors.centerIn: parent; onIsNewChanged: if (isNew) host.cheer() }
        }

        KitGlass { x: 40; y: screen.height - 444; width: 1000; height: 112 }
        Picture { objectName: "Set_Need_Item_Icon"; x: 60; y: screen.height - 434; width: 92; height: 92; picture: "Menu/Gold_King" }
        Picture {
            x: 170
            y: screen.height - 416
            width: timer.implicitWidth > 0 ? 520 : 840
            height: 56
            picture: "Kit/Gauge"

            SliderArea {
                id: points

                objectName: "Get_Point_Slider"
                enabled: false
                anchors.fill: parent
                anchors.margins: 4
                Picture { anchors.fill: parent; fill: points.share; picture: "Kit/Gauge_Yellow" }
            }
            Label { objectName: "Set_Current_Point"; sample: "7/20"; anchors.fill: parent; align: Qt.AlignCenter; size: 40 }
        }
        Label {
            id: timer

            objectName: "Set_Charge_Timer"
            sample: "+1 in 13 min"
            x: 710
            y: screen.height - 444
            width: 312
            height: 112
            align: Qt.AlignCenter
            shrink: true
            size: 38
            color: "#ffe9a0"
        }
        KitButton {
            objectName: "Button_Play"
            x: 40
            y: screen.height - 310
            width: 1000
            height: 270
            colour: "Yellow"
            held: screen.isTurning
            labelName: "Set_Lang_Spin_King_UI_Button_Play"
            sample: "Spin!"
            size: 130

            Item { id: push; objectName: "Get_Push_Button_Image"; visible: false }
        }
        KitRibbon { x: 16; y: 34; widest: 640; labelName: "Set_Lang_Spin_King_UI_Title"; sample: "Lucky wheel" }
        KitButton { objectName: "Button_Guide"; x: 866; y: 40; width: 84; height: 88; colour: "Blue"; text: "?" }
        KitCloseButton { objectName: "Button_Close"; x: 966; y: 34 }
    }

    Item {
        objectName: "Window_Reward"
        visible: false
        anchors.fill: parent

        Rectangle { anchors.fill: parent; color: "#901d1440" }
        KitGlass { x: 40; y: wheel.middle - 130; width: 1000; height: 260 }
        Picture { x: 420; y: wheel.middle - 320; width: 240; height: 240; picture: "World/Stage" }
        Label {
            objectName: "Set_Reward_Notice"
            sample: "A duel! That one is standing in Our barn!"
            x: 80
            y: wheel.middle - 90
            width: 920
            height: 200
            align: Qt.AlignCenter
            wrap: true
            shrink: true
            size: 58
            color: "#fff6c8"
        }
    }
}
