import QtQuick
import Larkspire

Item {
    id: screen

    width: 1080
    height: parent ? parent.height : 1920

    // A text on a dark band across the fight, with an animation each time it appears.
    component Announcement: Item {
        property alias labelName: label.objectName
        property alias sample: label.sample
        property alias color: label.color
        property alias lowerColor: label.lowerColor
        property alias contourColor: label.contourColor
        property alias size: label.size
        default property alias behind: behind.data

        y: screen.height * .29
        width: 1080
        height: 220

        onVisibleChanged: if (visible) appearing.restart()
        ParallelAnimation {
            id: appearing
            NumberAnimation { target: band; property: "scale"; from: 0; to: 1; duration: 220; easing.type: Easing.OutCubic }
            NumberAnimation { target: label; property: "scale"; from: 2.2; to: 1; duration: 300; easing.type: Easing.OutBack }
            NumberAnimation { target: label; property: "opacity"; from: 0; to: 1; duration: 120 }
        }

        Item { id: behind; anchors.fill: parent }
        Picture { id: band; anchors.fill: parent; stretched: true; picture: "Kit/Toast" }
        Label {
            id: label
            x: 60
            width: 960
            height: parent.height
            align: Qt.AlignCenter
            shrink: true
            size: 118
        }
    }

    Item {
        objectName: "Window_Victory"
        anchors.fill: parent

        Announcement {
            id: victory

            y: 500  // game/signs.cpp moves it up while a menu is open
            labelName: "Set_Lang_World_Effect_UI_Win_Victory"
            sample: "VICTORY!"
            size: 132
            color: "#fffbd6"
            lowerColor: "#ffab1f"
            contourColor: "#7a2410"

            Picture {
                id: rays

                anchors.centerIn: parent
                width: 1300
                height: 1300
                picture: "Effect/Rays/Gold"
                opacity: .85
                NumberAnimation on rotation { running: rays.visible; from: 0; to: 360; duration: 24000; loops: Animation.Infinite }
            }
        }
        Row {
            anchors.horizontalCenter: parent.horizontalCenter
            y: victory.y - 96
            spacing: 6

            Repeater {
                model: 3

                // The stars land one after another, the large one last.
                Picture {
                    id: star

                    property real size: index === 1 ? 190 : 140

                    width: size
                    height: size
                    y: index === 1 ? -34 : 18
                    rotation: (index - 1) * 14
                    picture: "Kit/Star"

                    onVisibleChanged: if (visible) landing.restart()
                    SequentialAnimation {
                        id: landing
                        PropertyAction { target: star; property: "scale"; value: 0 }
                        PauseAnimation { duration: [180, 480, 330][index] }
                        NumberAnimation { target: star; property: "scale"; from: 2.4; to: 1; duration: 240; easing.type: Easing.OutBack }
                    }
                }
            }
        }
        Figures {
            objectName: "Get_Effect_Victory"
            width: 1080
            height: screen.height / 2
        }
    }
    Announcement {
        objectName: "Window_Lose"
        labelName: "Set_Lang_World_Effect_UI_Win_Lose"
        sample: "DEFEAT"
        color: "#ffe3e8"
        lowerColor: "#e0465f"
        contourColor: "#3a0c2e"
    }
    // Lower than the other announcements, so that it covers less of the fight.
    Announcement {
        objectName: "Window_Alert"
        y: Math.min(screen.height * .67, screen.height - 770)  // above the bar with the guide's goal
        height: 150
        labelName: "Set_Win_Alert_Notice"
        sample: "Rowan of 12-4 joins the fight!"
        size: 50
        color: "#fff6b0"
        lowerColor: "#ffb01f"
    }

    // The hero in the costume of his new class, over the whole screen.
    Item {
        objectName: "Window_Class_Challenge_Complete"
        anchors.fill: parent

        onVisibleChanged: if (visible) rising.restart()
        ParallelAnimation {
            id: rising
            NumberAnimation { target: figure; property: "scale"; from: .3; to: 1; duration: 380; easing.type: Easing.OutBack }
            NumberAnimation { target: flash; property: "opacity"; from: 1; to: 0; duration: 420; easing.type: Easing.OutQuad }
            SequentialAnimation {
                PropertyAction { target: className; property: "scale"; value: 0 }
                PauseAnimation { duration: 260 }
                NumberAnimation { target: className; property: "scale"; from: 2.2; to: 1; duration: 260; easing.type: Easing.OutBack }
            }
        }

        Rectangle {
            anchors.fill: parent
            gradient: Gradient {
                GradientStop { position: 0; color: "#1d1440" }
                GradientStop { position: .5; color: "#6a4fd0" }
                GradientStop { position: 1; color: "#1d1440" }
            }
        }
        KitFigure {
            id: figure

            anchors.horizontalCenter: parent.horizontalCenter
            y: screen.height * .5 - 500
            width: 720
            height: 720
            pictureName: "Set_Class_Figure"
            picture: "Class/Hero_5"
        }
        Picture {
            objectName: "Set_Class_Emblem"
            anchors.horizontalCenter: parent.horizontalCenter
            y: figure.y - 236
            width: 190
            height: 190
            picture: "Class/Grade_5"
        }
        KitRibbon {
            anchors.horizontalCenter: parent.horizontalCenter
            y: figure.y + 744
            size: 46
            labelName: "Set_Lang_World_Effect_UI_Class_Title"
            sample: "New class!"
        }
        Label {
            id: className

            objectName: "Set_Win_Complete_Desc"
            sample: "You are now: Royal Knight"
            x: 40
            y: figure.y + 846
            width: 1000
            height: 130
            align: Qt.AlignCenter
            shrink: true
            size: 84
            color: "#fffbd6"
            lowerColor: "#ffab1f"
            contourColor: "#7a2410"
        }
        Label {
            objectName: "Set_Class_Gain"
            sample: "Final attack +12%"
            x: 40
            y: figure.y + 966
            width: 1000
            height: 80
            align: Qt.AlignCenter
            shrink: true
            size: 54
            color: "#e2ff9a"
            lowerColor: "#57d63c"
        }
        Rectangle { id: flash; anchors.fill: parent; opacity: 0; color: "white" }
        KitCloseButton { objectName: "Button_Class_Challenge_Close"; x: 966; y: 130 }
    }
}
