import QtQuick
import Larkspire

KitScene {
    id: screen

    map: "Map/Map_Town"
    lift: -200
    calmFrom: 700

    Rectangle { anchors.fill: parent; color: "#8a5a1030" }
    Picture { x: 540 - width / 2; y: -300; width: 1500; height: 1500; picture: "Effect/Glow/Gold" }

    // Marco looks over the upper edge of the banner.
    Picture { x: 520; y: 96; width: 540; height: 540; picture: "Speaker/Marco" }
    KitGlass {
        x: 24
        y: 214
        width: 520
        height: 230

        Label { objectName: "Set_Lang_Exchange_UI_Motto"; sample: "Shipped from three islands.\nThe ship comes later."; x: 26; y: 12; width: 468; height: 206; align: Qt.AlignCenter; wrap: true; shrink: true; size: 44; color: "#fff6c8" }
    }
    Picture { objectName: "Set_Banner"; picture: "EventUI/ui_banner_event_exchange"; x: 30; y: 520; width: 1020; height: 239 }
    component Good: Picture { width: 150; height: 150; picture: goods.icon }
    Good { x: 650; y: 574; rotation: -14; width: 130; height: 130 }
    Good { x: 900; y: 574; rotation: 14; width: 130; height: 130 }
    Good { x: 752; y: 526; width: 180; height: 180 }
    Label { objectName: "Set_Remain_Time"; sample: "Days left: 5"; x: 74; y: 544; width: 480; height: 64; align: Qt.AlignLeft | Qt.AlignVCenter; shrink: true; size: 44; color: "#fffbe0"; lowerColor: "#ffd45e" }
    KitPill { id: goods; x: 96; y: 626; width: 340; height: 84; iconName: "Set_Need_Item_Icon"; icon: "Items/Item_Event_020"; labelName: "Set_Need_Item_Amount"; sample: "1,250" }
    KitPanel {
        x: 12
        y: 744
        width: 1056
        height: screen.height - y + 40

        KitScroll {
            x: 32
            y: 30
            width: 1004
            height: parent.height - y - 44

            SlotParent { objectName: "Slot_Content_List"; width: 990; height: implicitHeight; columns: 3; spacing: 24; padding: 3 }
        }
    }

    KitRibbon { x: 16; y: 34; widest: 780; labelName: "Set_Event_Title"; sample: "Reply Week" }
    KitButton { objectName: "Button_Guide"; x: 866; y: 40; width: 84; height: 88; colour: "Blue"; text: "?" }
    KitCloseButton { objectName: "Button_Close"; x: 966; y: 34 }
}
