import QtQuick
import Larkspire

KitScene {
    id: screen

    map: "Map/Map_Town"
    lift: -200
    calmFrom: 700

    Rectangle { anchors.fill: parent; color: "#8a5a1030" }
    Picture { x: 540 - width / 2; y: -300; width: 1500; height: 1500; picture: "Effect/Glow/Gold" }

    // Marco leans on his counter.
    Picture { x: 520; y: 96; width: 540; height: 540; picture: "Speaker/Marco" }
    Label {
        objectName: "Set_Lang_Exchange_UI_Motto"
        sample: "Shipped from three islands.\nThe ship comes later."
        x: 50
        y: 250
        width: 500
        height: 190
        align: Qt.AlignLeft | Qt.AlignVCenter
        shrink: true
        size: 44
        color: "#ffe9a0"
    }
    Picture { objectName: "Set_Banner"; picture: "EventUI/ui_banner_event_exchange"; x: 30; y: 520; width: 1020; height: 239 }
    Label {
        objectName: "Set_Remain_Time"
        sample: "Days left: 5"
        x: 74
        y: 548
        width: 480
        height: 60
        align: Qt.AlignLeft | Qt.AlignVCenter
        shrink: true
        size: 40
        color: "#ffe9a0"
    }
    KitPill {
        x: 96
        y: 632
        width: 340
        height: 84
        iconName: "Set_Need_Item_Icon"
        icon: "Items/Item_Event_020"
        labelName: "Set_Need_Item_Amount"
        sample: "1,250"
    }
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
