import QtQuick
import Larkspire

// One of the ways to summon partners, with its summon buttons.
Item {
    width: 1000
    height: 316

    KitCard { anchors.fill: parent }
    Picture { objectName: "Set_Item_Icon"; x: 22; y: 2; width: 156; height: 156; picture: "Gacha/Partner" }
    KitText {
        objectName: "Set_Slot_Title"
        sample: "Call of souls"
        x: 196
        y: 40
        width: 650
        height: 80
        align: Qt.AlignLeft | Qt.AlignVCenter
        shrink: true
        size: 56
    }
    KitButton { objectName: "Button_Chances"; x: 890; y: 32; width: 84; height: 88; colour: "Blue"; text: "?" }
    KitSummonOffers { x: 20; y: 158; adName: "Button_Ad"; prefix: "Button_"; currency: "Items/Item_Soul_Stone" }
}
