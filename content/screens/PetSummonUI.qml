import QtQuick
import Larkspire

Item {
    id: screen

    readonly property bool coversAll: true

    width: 1080
    height: parent ? parent.height : 1920

    // Those who may come float around the light that calls them.
    component Guest: Picture {
        id: guest

        property int number
        property real beat: 1500 + number % 7 * 130

        width: 200
        height: 200
        picture: "Items/Item_Partner_" + String(number).padStart(3, "0")
        SequentialAnimation on y {
            loops: Animation.Infinite
            running: guest.visible
            NumberAnimation { from: guest.y; to: guest.y - 18; duration: guest.beat; easing.type: Easing.InOutSine }
            NumberAnimation { from: guest.y - 18; to: guest.y; duration: guest.beat; easing.type: Easing.InOutSine }
        }
    }

    Item {
        objectName: "Window_Main"
        anchors.fill: parent

        KitScene {
            map: "Map/Map_08"
            calmFrom: banner.y
        }
        Item {
            x: 540
            y: banner.y / 2 + 60

            KitFigure { x: -230; y: -230; width: 460; height: 460; tone: "Violet"; picture: "Gacha/Partner_Diamond" }
            Guest { x: -470; y: -250; number: 15 }
            Guest { x: -490; y: 30; number: 2 }
            Guest { x: 270; y: -260; number: 40 }
            Guest { x: 290; y: 20; number: 17 }
        }
        Picture {
            id: banner

            objectName: "Set_Banner"
            x: 40
            y: cards.y - height - 16
            width: 1000
            height: 234
            picture: "Content/Content_Partner_Summon"

            Label {
                objectName: "Set_Title"
                sample: "Partner summon"
                x: 44
                width: 470
                height: parent.height
                align: Qt.AlignLeft | Qt.AlignVCenter
                wrap: true
                shrink: true
                size: 62
                color: "#fff8d0"
                lowerColor: "#ffb01f"
            }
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
        KitPill { x: 44; y: 38; width: 260; iconName: "Set_Goods_First_Icon"; icon: "Items/Item_Soul_Stone"; labelName: "Set_Goods_First_Amount"; sample: "120" }
        KitPill { x: 350; y: 38; width: 260; iconName: "Set_Goods_Second_Icon"; icon: "Items/Item_Diamond"; labelName: "Set_Goods_Second_Amount"; sample: "6400" }
        KitCloseButton { objectName: "Button_Close"; x: 960; y: 24 }
    }

    Item {
        objectName: "Window_Gacha"
        visible: false
        anchors.fill: parent

        Item { objectName: "Slot_Content_Item"; anchors.fill: parent }
        Item {
            objectName: "Get_Button_Panel"
            y: screen.height - 320
            width: 1080
            height: 150

            KitButton {
                objectName: "Retry_Type_3_Button"
                x: 24
                width: 672
                height: 150
                colour: "Yellow"
                size: 44
                labelName: "Set_Retry_Type_3_Button"
                sample: "Summon ×5"
                noteSize: 38
                noteName: "Set_Type3_Need_Item_Amount"
                noteSample: "50"
                noteIconName: "Set_Need_Item_Icon"
                noteIcon: "Items/Item_Soul_Stone"
                poorName: "Get_Poor_Retry"
            }
            KitButton { objectName: "Button_Gacha_Win_Close"; x: 708; width: 348; height: 150; size: 46; labelName: "Set_Lang_Pet_Summon_UI_Button_Gacha_Win_Close"; sample: "Close" }
        }
        KitButton {
            objectName: "Button_Continue"
            x: 24
            y: screen.height - 154
            width: 1032
            height: 120
            colour: "Blue"
            icon: "Menu/Auto"
            size: 42
            labelName: "Set_Button_Continue"
            sample: "Keep going ×5"

            Picture { objectName: "Get_Continue_Check"; visible: false; x: 950; y: 26; width: 56; height: 56; picture: "Kit/Check" }
        }
        KitButton { objectName: "Button_Skip"; visible: false; x: 340; y: screen.height - 190; width: 400; height: 130; colour: "Grey"; size: 46; labelName: "Set_Lang_Pet_Summon_UI_Button_Skip"; sample: "Skip" }
    }
}
