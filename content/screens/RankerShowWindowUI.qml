// The top three players of the main stage. They appear from third to first, and the winner lands in golden light.
import QtQuick
import Larkspire

KitScene {
    id: screen

    component Champion: KitChampion {
        id: champion

        property int number
        property int wait
        signal landed()

        y: 500
        width: 344
        height: screen.height - y - 250
        isWhole: true
        steps: [480, 385, 320]
        zoom: 1.3
        nameSize: 44
        figureName: "Get_Player_" + number
        wreathName: "Set_Player_Class_" + number
        wreath: "RankingUI/icon_place_" + number
        nameName: "Set_Player_Nickname_" + number
        transform: Translate { id: rise }

        SequentialAnimation {
            running: screen.visible

            PropertyAction { target: rise; property: "y"; value: screen.height }
            PauseAnimation { duration: champion.wait }
            NumberAnimation { target: rise; property: "y"; to: 0; duration: 420; easing.type: Easing.OutBack }
            ScriptAction { script: champion.landed() }
        }
    }

    map: "Map/Map_10"
    calmFrom: height - 120

    Picture {
        x: 540 - width / 2
        y: 760 - height / 2
        width: 2200
        height: 2200
        opacity: .7
        picture: "Effect/Rays/Gold"

        RotationAnimation on rotation { from: 0; to: 360; duration: 60000; loops: Animation.Infinite; running: screen.visible }
    }
    KitRibbon { x: 540 - width / 2; y: 90; widest: 1000; labelName: "Set_Lang_Ranker_Show_Window_UI_Title"; sample: "First on the road"; size: 60 }

    Champion { number: 3; wait: 250; x: 722; nameSample: "Ferro77" }
    Champion { number: 2; wait: 650; x: 14; nameSample: "Wilhelmina" }
    Champion { number: 1; wait: 1150; x: 368; zoom: 1.65; nameSample: "Kingfisher"; onLanded: sparks.visible = true }
    KitSparks { id: sparks; x: 540; y: 760; reach: 420; atOnce: 16 }
    Connections { target: screen; function onVisibleChanged() { sparks.visible = false; } }

    KitButton {
        objectName: "Button_Next"
        x: 540 - width / 2
        y: screen.height - 200
        width: 560
        height: 148
        colour: "Yellow"
        labelName: "Set_Lang_Ranker_Show_Window_UI_Button_Next"
        sample: "Next"
        size: 60
    }
}
