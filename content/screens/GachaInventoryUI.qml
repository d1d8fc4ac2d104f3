import QtQuick
import Larkspire

Item {
    width: 1080
    height: parent ? parent.height : 1920

    KitSheet {
        titleName: "Set_Lang_Gacha_Inventory_UI_Title"
        titleSample: "Summon"
        closeName: "Button_Close"

        KitScroll {
            x: -8
            width: 1004
            height: parent.height

            SlotParent { id: pools; objectName: "Slot_Content_Gacha"; width: 984; height: implicitHeight; columns: 1; spacing: 10; padding: 12 }
        }
        KitPageFiller { list: pools; picture: "Speaker/Orben" }
    }
    Item {
        objectName: "Window_Level_Reward"
        visible: false
        width: 1080
        height: parent.height

        KitBlackWall { objectName: "Button_Back_Wall" }
        KitPopup {
            width: 960
            height: 1010
            isLow: true
            titleName: "Set_Lang_Gacha_Inventory_UI_Win_Level_Reward_Title"
            titleSample: "Summon level rewards"
            closeName: "Button_Win_Level_Reward_Close"

            SlotParent {
                objectName: "Slot_Content_Level_Reward"
                width: parent.width
                height: implicitHeight
                columns: 3
                spacing: 18
                centred: true
            }
        }
    }
}
