import QtQuick
import Larkspire
import "kit/KitTones.js" as KitTones

// A summoned item as a large card, for summons of only a few items. The list sets the size of the card.
Item {
    id: place

    readonly property bool isGrand: width > 500
    // Factor on the name, the plaque and the stars. The grand card has sizes of its own.
    readonly property real size: isGrand ? 1 : width / 322
    readonly property string tone: KitTones.glows[KitTones.gradeOf(stage.ground) - 1]

    width: parent?.cardWidth ?? 322
    height: parent?.cardHeight ?? 500

    Picture { visible: !thing.visible; anchors.fill: parent; picture: "Kit/Slot_Empty"; opacity: .55 }
    Repeater {
        model: [stage.ground, stage.figure, plaque.picture, stars.picture]  // loaded while other cards appear
        Picture { x: place.width / 2; y: place.height / 2; width: 1; height: 1; picture: modelData }
    }
    Picture {
        objectName: "Get_Particle_Panel"
        visible: false
        anchors.centerIn: parent
        width: place.width * 2
        height: width
        picture: "Effect/Glow/" + place.tone

        Picture { anchors.centerIn: parent; width: parent.width * .4; height: width; picture: "Effect/Spark/White" }
    }
    Item {
        id: thing

        objectName: "Get_Item_Panel"
        visible: false
        anchors.fill: parent

        onVisibleChanged: { flash.visible = false; landing.running = visible; }
        SequentialAnimation {
            id: landing
            NumberAnimation { target: thing; property: "scale"; from: 1.3; to: 1; duration: 220; easing.type: Easing.OutBack }
            ScriptAction { script: flash.visible = KitTones.gradeOf(stage.ground) > 3 }
        }

        Picture { visible: place.isGrand || KitTones.gradeOf(stage.ground) > 2; anchors.centerIn: parent; width: parent.width * 1.7; height: parent.height * 1.5; stretched: true; picture: "Effect/Glow/" + place.tone }
        KitShowcase {
            id: stage

            readonly property real lettersTop: height - (place.isGrand ? 70 + height * .06 : 96 * place.size)

            anchors.fill: parent
            groundName: "Set_Class_Back"
            figureName: "Set_Item_Icon"
            figureSize: Math.min(width * .82, floor * .9, 540)  // limited, because larger pictures would look blurred
            floor: lettersTop - height * .05
            turning: place.isGrand
            floating: place.isGrand
        }
    }
    // A character. Until its card appears, it is painted too small to be seen, so that its pictures are already loaded.
    Figures {
        objectName: "Get_Figure"
        visible: false
        width: place.width
        height: stage.floor
        zoom: thing.visible ? stage.figureSize / 330 : .003
        transform: Scale { origin.x: place.width / 2; origin.y: place.height / 2; xScale: thing.scale; yScale: thing.scale }
    }
    KitSparks { id: flash; x: place.width / 2; y: place.height / 2; reach: place.width * .8; atOnce: 16 }
    Item {
        visible: thing.visible
        anchors.fill: parent
        scale: thing.scale

        KitPlaque {
            id: plaque

            objectName: "Set_Grade_Plaque"
            x: 14
            y: 14
            height: place.isGrand ? 64 : 48 * place.size
            size: place.isGrand ? 40 : 28 * place.size
            widest: place.width * .6
            labelName: "Set_Grade"
            sample: "Rare"
        }
        Picture { id: stars; objectName: "Set_Star_Grade"; x: (place.width - width) / 2; y: stage.floor - height / 2; width: place.isGrand ? 220 : 150 * place.size; height: width * .24; picture: "Slot/Stars_2" }
        Label {
            objectName: "Set_Name"
            sample: "Rubina"
            x: 14
            y: place.height - 12 - height
            width: place.width - 28
            height: place.isGrand ? place.height - stage.lettersTop - 12 : 92 * place.size
            align: Qt.AlignHCenter | (place.isGrand ? Qt.AlignVCenter : Qt.AlignBottom)
            wrap: !place.isGrand
            shrink: true
            size: place.isGrand ? 72 : 42 * place.size
            color: "#fffbe0"
            lowerColor: "#ffc23a"
        }
        Label {
            objectName: "Set_Item_Amount"
            sample: "12"
            x: place.width - 154
            y: 10
            width: 140
            height: 52
            align: Qt.AlignRight | Qt.AlignVCenter
            size: 44
        }
    }
}
