// The end of an effort. What was never reached before has the whole screen: who has done it, the number that counts up,
// the title stamped on it, what it brings. Everything else has a band with the same things, and the screen behind it
// can be used.
import QtQuick
import Larkspire

Item {
    id: screen

    readonly property bool great: stage.visible

    width: 1080
    height: parent ? parent.height : 1920

    states: State {
        when: !screen.great

        PropertyChanges { target: area; y: band.y; height: band.height }
        PropertyChanges { target: hero; x: 48; y: band.y - 60; width: 300; height: 330; zoom: .9 }
        PropertyChanges { target: reached; x: 330; y: band.y + 74; width: 680; height: 110; size: 88; align: Qt.AlignLeft | Qt.AlignVCenter }
        PropertyChanges { target: measure; x: 330; y: band.y + 230; width: 450; size: 36; align: Qt.AlignLeft | Qt.AlignVCenter }
        PropertyChanges { target: gain; x: 790; y: band.y + 230; width: 220; height: 56; size: 36; align: Qt.AlignRight | Qt.AlignVCenter; color: "white"; lowerColor: "white" }
    }

    Item {
        id: stage

        readonly property real below: thingsTitle.text === "" ? 500 : 730
        readonly property real size: Math.min(720, screen.height - below - 330)
        readonly property real floor: (screen.height - size - below) / 2 + size + 40  // on which he stands

        objectName: "Window_Stage"
        anchors.fill: parent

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
            y: stage.floor - height
            width: picture.startsWith("Class/") ? stage.size : Math.min(stage.size, 570)  // only heroes are drawn so large
            height: width
            pictureName: "Set_Figure"
            tight: true
            picture: "Class/Hero_5"

            onPictureChanged: tight = !picture.startsWith("Grand/")
        }
        Picture {
            objectName: "Set_Emblem"
            anchors.horizontalCenter: parent.horizontalCenter
            y: figure.y - 206
            width: 190
            height: 190
            picture: "Class/Grade_5"
        }
    }
    Rectangle {
        id: band

        objectName: "Window_Band"
        visible: false
        y: screen.height - 1100  // above what a lobby says about the best
        width: 1080
        height: 300
        color: "#f01d1440"

        Picture { anchors.fill: parent; stretched: true; picture: "Kit/Toast" }
        Label { objectName: "Set_Lang_Triumph_UI_This_Time"; sample: "This time"; x: 330; y: 26; width: 700; height: 54; align: Qt.AlignLeft | Qt.AlignVCenter; shrink: true; size: 40; color: "#fff6b0" }
        KitGauge { x: 330; y: 190; width: 680; height: 34; colour: "Yellow"; fillName: "Set_Share" }
    }
    ButtonArea { id: area; objectName: "Button_Close"; width: 1080; height: screen.height }

    Figures {
        id: hero

        objectName: "Get_Hero"
        width: 1080
        height: stage.floor
        zoom: stage.size / 350
    }
    Label {
        id: reached

        objectName: "Set_Reached"
        sample: "20.406T"
        x: 40
        y: stage.floor + 150
        width: 1000
        height: 170
        align: Qt.AlignCenter
        shrink: true
        size: 140
        color: "#fffbd6"
        lowerColor: "#ffab1f"
        contourColor: "#7a2410"
    }
    Label {
        id: measure

        objectName: "Set_Measure"
        sample: "Best this month"
        x: 40
        y: stage.floor + 320
        width: 1000
        height: 56
        align: Qt.AlignCenter
        shrink: true
        size: 46
    }
    Label {
        id: gain

        objectName: "Set_Gain"
        sample: "+4.806T"
        x: 40
        y: measure.y + (measure.text === "" ? 0 : measure.height)
        width: 1000
        height: 80
        align: Qt.AlignCenter
        shrink: true
        size: 58
        color: "#e2ff9a"
        lowerColor: "#57d63c"
    }

    Item {
        id: title

        objectName: "Get_Title"
        x: 540
        y: stage.floor + 90

        onVisibleChanged: if (visible) landing.restart()
        ParallelAnimation {
            id: landing
            NumberAnimation { target: ribbon; property: "scale"; from: 2.6; to: 1; duration: 240; easing.type: Easing.InQuad }
            NumberAnimation { target: ribbon; property: "opacity"; from: 0; to: 1; duration: 120 }
            SequentialAnimation {
                PauseAnimation { duration: 240 }
                ScriptAction { script: sparks.visible = true }
                NumberAnimation { target: reached; property: "scale"; to: 1.12; duration: 80; easing.type: Easing.OutQuad }
                NumberAnimation { target: reached; property: "scale"; to: 1; duration: 260; easing.type: Easing.OutBack }
            }
        }
        KitSparks { id: sparks; reach: 460; atOnce: 16 }
        KitRibbon { id: ribbon; x: -width / 2; y: -height / 2; rotation: -3; widest: 1000; labelName: "Set_Title"; sample: "New record!"; size: 60 }
    }
    Item {
        objectName: "Get_Things"
        x: 40
        y: stage.floor + 480
        width: 1000

        Label { id: thingsTitle; objectName: "Set_Things_Title"; sample: "Rewards to claim: 3"; width: parent.width; height: 50; align: Qt.AlignCenter; shrink: true; size: 38; color: "#fff6b0" }
        SlotParent { objectName: "Slot_Content_Thing"; y: 60; width: parent.width; height: implicitHeight; columns: 5; spacing: 12; centred: true }
    }
    Figures { objectName: "Get_Confetti"; visible: false; width: 1080; height: screen.height / 2 }
}
