import QtQuick
import Larkspire

KitCard {
    width: 960
    height: 92

    KitSlot { x: 12; y: 5; width: 80; interactable: false; groundName: "Set_Item_Background"; iconName: "Set_Icon"; icon: "Items/Item_Making_005" }
    KitText { objectName: "Set_Item_Name"; sample: "Cloth"; x: 108; y: 6; width: 560; height: 42; align: Qt.AlignLeft | Qt.AlignVCenter; shrink: true; size: 34; color: "#2a173d" }
    KitText {
        objectName: "Set_Item_Description"
        sample: "The workshop turns it into something better."
        x: 108
        y: 46
        width: 560
        height: 38
        align: Qt.AlignLeft | Qt.AlignVCenter
        shrink: true
        size: 26
    }
    Picture { x: 684; y: 18; width: 260; height: 56; picture: "Kit/Pill" }
    Label { objectName: "Set_Need_Amount"; sample: "24/60"; x: 700; y: 18; width: 228; height: 54; align: Qt.AlignCenter; shrink: true; size: 36 }
}
