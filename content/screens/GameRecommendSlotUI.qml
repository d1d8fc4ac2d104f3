import QtQuick
import Larkspire

Item {
    width: 926
    height: 250

    KitCard { anchors.fill: parent }
    Picture { objectName: "Set_Icon"; x: 20; y: 20; width: 210; height: 210 }
    Label { objectName: "Set_Ranking"; sample: "1"; x: 16; y: 12; width: 80; height: 60; size: 48 }
    KitText { objectName: "Set_Name"; sample: "Another game"; x: 252; y: 20; width: 372; height: 58; shrink: true; size: 42; color: "#2a173d" }
    KitText { objectName: "Set_Explain"; sample: "What one does in it."; x: 252; y: 80; width: 372; height: 150; wrap: true; shrink: true; size: 30 }
    Item {
        objectName: "Get_Reward_Panel"
        x: 642
        y: 16
        width: 264
        height: 94

        KitText { objectName: "Set_Reward_Name"; sample: "Reward"; width: 264; height: 38; align: Qt.AlignCenter; shrink: true; size: 28 }
        Picture { id: icon; objectName: "Set_Reward_Item_Icon"; x: 40; y: 38; width: 58; height: 58 }
        Label {
            objectName: "Set_Reward_Amount_Or_Coupon"
            sample: "300"
            x: icon.picture ? 100 : 0  // a coupon code has no picture
            y: 38
            width: icon.picture ? 124 : 264
            height: 56
            align: Qt.AlignCenter
            shrink: true
            size: 40
        }
    }
    KitButton { objectName: "Button_Play"; x: 642; y: 118; width: 264; colour: "Blue"; labelName: "Set_Lang_Game_Recommend_UI_Button_Play"; sample: "Play" }
    KitButton { objectName: "Button_Install"; visible: false; x: 642; y: 118; width: 264; labelName: "Set_Lang_Game_Recommend_UI_Button_Install"; sample: "Take a look" }
}
