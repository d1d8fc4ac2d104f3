import QtQuick
import Larkspire

Item {
    id: mail

    width: 984
    height: headHeight + (goods.implicitHeight > 0 ? goods.implicitHeight * goods.scale + 26 : 0)

    readonly property real headHeight: Math.max(168, subject.height + date.height + 28)  // grows with a long title

    KitVisibleOnly {
        KitCard { anchors.fill: parent }
        KitSlot { x: 14; y: (mail.headHeight - height) / 2; width: 140; groundName: "Set_Item_Ground"; iconName: "Set_Item_Icon"; amountName: "Set_Item_Amount"; amountSample: "300" }
        KitText {
            id: subject

            objectName: "Set_Subject"
            sample: "Sock Week: one sock enclosed"
            x: 176
            y: (mail.headHeight - height - date.height) / 2
            width: 510
            height: implicitHeight
            wrap: true
            size: 36
            color: "#2a173d"
        }
        KitText {
            id: date

            objectName: "Set_Expiration_Date"
            sample: "Until 2027-01-01 12:00:00"
            x: 176
            y: subject.y + subject.height
            width: 510
            height: 48
            align: Qt.AlignLeft | Qt.AlignVCenter
            shrink: true
            size: 30
            color: "#756280"
        }
        // The items of the mail, except for the one that the slot above already shows.
        SlotParent { id: goods; objectName: "Slot_Content_Goods"; x: 20; y: mail.headHeight; width: 1010; height: implicitHeight; columns: 6; spacing: 14; scale: .93; transformOrigin: Item.TopLeft }
        KitButton {
            objectName: "Button_Claim"
            x: 700
            y: (mail.headHeight - height) / 2
            width: 262
            height: 128
            size: 46
            labelName: "Set_Lang_Default_UI_Claim"
            sample: "Claim"
        }
        KitButton {
            id: ad

            objectName: "Button_Ad"
            visible: false
            x: 700
            y: (mail.headHeight - height) / 2
            width: 262
            height: 128
            colour: "Blue"

            Row {
                y: ad.pressed ? 8 : 0
                height: parent.height - 14
                anchors.horizontalCenter: parent.horizontalCenter
                spacing: 6

                Picture { anchors.verticalCenter: parent.verticalCenter; width: 72; height: 72; picture: "Menu/Ad" }
                Picture { objectName: "Set_Ad_Reward_Icon"; anchors.verticalCenter: parent.verticalCenter; width: 64; height: 64; picture: "Items/Item_Diamond" }
                Label { objectName: "Set_Ad_Reward_Amount"; sample: "500"; height: parent.height; align: Qt.AlignVCenter; size: 42 }
            }
        }
    }
}
