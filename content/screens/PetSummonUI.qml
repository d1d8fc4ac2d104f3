import QtQuick
import Larkspire

Item {
    id: screen

    readonly property real coversFrom: 0

    width: 1080
    height: parent ? parent.height : 1920

    // A partner who can be summoned, beside the pillar of light. Partners on its right are mirrored.
    component Guest: Figures {
        id: guest

        property real share: 1
        property real floorX
        property real floorY
        readonly property bool isRight: floorX > 0

        x: floorX - width / 2
        y: floorY - height
        width: 440
        height: 520
        zoom: share
        transform: Scale { origin.x: guest.width / 2; xScale: guest.isRight ? -1 : 1 }

        Picture { x: guest.width / 2 - 110 * guest.share; y: guest.height - 26; width: 220 * guest.share; height: 52; z: -1; stretched: true; picture: "Effect/Shadow" }
    }

    Item {
        objectName: "Window_Main"
        anchors.fill: parent

        KitScene {
            map: "Map/Map_08"
            calmFrom: cards.y
        }
        // The stage with the partners. Its front edge is at y 0. On short screens the stage is smaller.
        Item {
            x: 540
            y: cards.y - 60
            scale: Math.min(1, (cards.y - 130) / 1010)

            Picture {
                x: -width / 2
                y: -570 - height / 2
                width: 1900
                height: width
                opacity: .5
                picture: "Effect/Rays/White"

                RotationAnimation on rotation { from: 0; to: 360; duration: 50000; loops: Animation.Infinite; running: screen.visible }
            }
            Picture { x: -700; y: -1270; width: 1400; height: 1400; picture: "Effect/Glow/Violet" }
            Picture { x: -470; y: -330; width: 940; height: 330; stretched: true; picture: "Effect/Circle/Violet" }
            Picture { x: -190; y: -960; width: 380; height: 820; stretched: true; opacity: .7; picture: "Effect/Pillar/Violet" }
            Guest { objectName: "Get_Guest_3"; floorX: -405; floorY: -300; share: .92 }
            Guest { objectName: "Get_Guest_4"; floorX: 405; floorY: -300; share: .92 }
            Picture {
                objectName: "Set_Banner"
                x: -width / 2
                y: -930
                width: 540
                height: width
                picture: "Gacha/Partner_Call"

                transform: Translate {
                    KitSway on y { running: screen.visible; from: 0; to: -22; time: 1500 }
                }
            }
            Guest { objectName: "Get_Guest_1"; floorX: -185; floorY: -30; share: 1.12 }
            Guest { objectName: "Get_Guest_2"; floorX: 185; floorY: -30; share: 1.12 }
        }
        SlotParent {
            id: cards

            objectName: "Slot_Content_Gacha"
            x: 40
            y: screen.height - height - 50
            width: 1000
            height: implicitHeight
            columns: 1
            spacing: 18
        }
        KitRibbon { x: 16; y: 34; widest: 420; labelName: "Set_Title"; sample: "Partner summon" }
        KitPill { x: 486; y: 44; width: 190; iconName: "Set_Goods_First_Icon"; icon: "Items/Item_Soul_Stone"; labelName: "Set_Goods_First_Amount"; sample: "120" }
        KitPill { x: 726; y: 44; width: 200; iconName: "Set_Goods_Second_Icon"; icon: "Items/Item_Diamond"; labelName: "Set_Goods_Second_Amount"; sample: "6400" }
        KitCloseButton { objectName: "Button_Close"; x: 966; y: 34 }
    }

    Item {
        objectName: "Window_Gacha"
        visible: false
        anchors.fill: parent

        Item { objectName: "Slot_Content_Item"; anchors.fill: parent }
        KitDrawControls {
            panelName: "Get_Button_Panel"
            closeName: "Button_Gacha_Win_Close"
            closeLabel: "Set_Lang_Pet_Summon_UI_Button_Gacha_Win_Close"
            skipName: "Button_Skip"
            skipLabel: "Set_Lang_Pet_Summon_UI_Button_Skip"
        }
    }
}
