import QtQuick
import Larkspire

Item {
    id: screen

    readonly property real coversFrom: 0

    width: 1080
    height: parent ? parent.height : 1920

    component Retry: KitButton {
        property string type

        objectName: "Retry_" + type + "_Button"
        y: 74
        height: 166
        size: 40
        noteSize: 38
        labelName: "Set_Retry_" + type + "_Button"
        noteName: "Set_" + type + "_Need_Item_Amount"
        noteIconName: "Set_" + type + "_Need_Item_Icon"
        noteIcon: "Items/Item_Diamond"
    }

    Item { objectName: "Slot_Content_Reveal"; anchors.fill: parent }
    Item {
        objectName: "Get_Gacha_Button_Panel"
        y: screen.height - 402
        width: 1080
        height: 402

        KitPill { x: 420; y: 4; width: 260; icon: "Items/Item_Diamond"; labelName: "Set_Money"; sample: "640" }
        Retry { x: 24; width: 330; type: "Type1"; colour: "Purple"; sample: "Summon ×10"; noteSample: "500" }
        Retry { x: 366; width: 330; type: "Type2"; colour: "Yellow"; sample: "Summon ×30"; noteSample: "1500" }
        Retry { x: 708; width: 348; type: "Type3"; colour: "Purple"; sample: "Summon ×100"; noteSample: "5000" }
        KitButton { objectName: "Close_Button"; x: 708; y: 258; width: 348; height: 120; size: 46; labelName: "Set_Lang_Gacha_UI_Close"; sample: "Close" }
    }
    KitButton {
        objectName: "Button_Continue"
        x: 24
        y: screen.height - 144
        width: 672
        height: 120
        colour: "Blue"
        icon: "Menu/Auto"
        size: 42
        labelName: "Set_Button_Continue"
        sample: "Keep going ×100"

        Picture { objectName: "Get_Continue_Check"; visible: false; x: 600; y: 26; width: 56; height: 56; picture: "Kit/Check" }
    }
    // Where "Close" comes: whoever taps once too often draws nothing.
    KitButton { objectName: "Skip_Button"; visible: false; x: 708; y: screen.height - 144; width: 348; height: 120; colour: "Grey"; size: 46; labelName: "Set_Lang_Gacha_UI_Skip"; sample: "Skip" }
}
