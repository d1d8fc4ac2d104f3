import QtQuick
import Larkspire

Item {
    width: 1080
    height: parent ? parent.height : 1920

    ButtonArea {
        objectName: "Button_Content"
        x: 560
        y: 14
        width: 240
        height: 68
        scale: pressed ? .95 : 1

        KitPill { y: 6; icon: "Items/Item_Gold"; labelName: "Set_Gold"; sample: "84.2K" }
    }
    ButtonArea {
        objectName: "Button_Shop"
        x: 824
        y: 14
        width: 240
        height: 68
        scale: pressed ? .95 : 1

        KitPill { y: 6; icon: "Items/Item_Diamond"; labelName: "Set_Diamond"; sample: "3,150" }
    }
}
