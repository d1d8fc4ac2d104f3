import QtQuick
import Larkspire

Item {
    width: 1080
    height: parent ? parent.height : 1920

    KitBlackWall { objectName: "BlackWall" }
    KitPopup {
        width: 1000
        height: Math.min(1300, games.implicitHeight + 130)
        isLow: true
        titleName: "Set_Lang_Game_Recommend_UI_Title"
        titleSample: "More games"
        closeName: "Button_Close"

        KitScroll {
            x: (parent.width - width) / 2
            width: 944
            height: parent.height + 20

            SlotParent { id: games; objectName: "Slot_Content_List"; width: 926; height: implicitHeight; columns: 1; spacing: 16 }
        }
    }
}
