import QtQuick
import Larkspire

Item {
    readonly property real coversFrom: 0

    width: 1080
    height: parent ? parent.height : 1920

    component Retry: KitButton {
        property string type

        objectName: "Retry_" + type + "_Button"
        width: 240
        height: 150
        colour: "Green"
        size: 36
        noteSize: 38
        labelName: "Set_Retry_" + type + "_Button"
        noteName: "Set_" + type + "_Need_Item_Amount"
        noteIconName: "Set_" + type + "_Need_Item_Icon"
        noteIcon: "Items/Item_Diamond"
    }

    Item { objectName: "Slot_Content_Reveal"; anchors.fill: parent }
    KitDrawControls {
        panelName: "Get_Gacha_Button_Panel"
        closeName: "Close_Button"
        closeLabel: "Set_Lang_Gacha_UI_Close"
        skipName: "Skip_Button"
        skipLabel: "Set_Lang_Gacha_UI_Skip"

        Retry { type: "Type1"; sample: "Summon ×10"; noteSample: "500" }
        Retry { x: 252; type: "Type2"; sample: "Summon ×30"; noteSample: "1500" }
        Retry { x: 504; type: "Type3"; sample: "Summon ×100"; noteSample: "5000" }
    }
}
