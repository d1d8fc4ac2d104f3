import QtQuick
import Larkspire

Item {
    width: 976
    height: 229

    KitDoor {
        id: door

        objectName: "Button_Enter"
        pictureName: "Set_Background_Icon"
        picture: "Content/Content_Dungeon_Mithril"
        titleName: "Set_Title"
        titleSample: "Mithril Dungeon"
        lineName: "Set_Description"
        lineSample: "Bix's mine cart. Brakes are planned."

        Picture { objectName: "Set_Ticket_Icon"; x: 36; y: 157; width: 52; height: 52; picture: "Items/Item_Dungeon_Ticket_Mithril" }
        Label {
            objectName: "Set_Ticket_Amount"
            sample: "2"
            x: 100
            y: 157
            width: 100
            height: 52
            align: Qt.AlignLeft | Qt.AlignVCenter
            size: 40
            color: "#ffe27a"
        }
        KitPlaque {
            x: 206
            y: 158
            picture: door.isPoor ? "Kit/Plaque_1" : "Kit/Plaque_5"
            labelName: "Set_Lang_Content_Dungeon_UI_Enter_Button"
            sample: "Enter"
        }
    }
}
