import QtQuick
import Larkspire

KitLadder {
    id: screen

    closeName: "Button_Close"

    header: [
        KitRibbon {
            x: 24
            y: 132
            labelName: "Set_Lang_Main_Icon_UI_Chat_Button"
            sample: "Chat"
        },
        Label {
            objectName: "Set_Lang_Default_Server_Loading"
            sample: "Connecting…"
            x: 480
            y: 150
            width: 480
            height: 70
            align: Qt.AlignVCenter
            shrink: true
            size: 36
            color: "#ffe9a0"
        }
    ]

    KitScroll {
        property bool isAtEnd: true

        function followEnd() {
            if (isAtEnd)
                contentY = Math.max(0, contentHeight - height);
        }

        x: 30
        y: 34
        width: 1000
        height: parent.height - 206

        // Scrolls to new messages, unless the player is reading older ones.
        onContentHeightChanged: followEnd()
        onHeightChanged: followEnd()
        onContentYChanged: isAtEnd = contentY > contentHeight - height - 120
        onVisibleChanged: if (visible) { isAtEnd = true; followEnd(); }

        SlotParent { objectName: "Slot_Content_All"; width: 984; height: implicitHeight; columns: 1; spacing: 14 }
    }
    KitInput {
        x: 34
        y: parent.height - 146
        width: 730
        height: 104
        inputName: "Get_Message_Input_Legacy"
        placeholderName: "Set_Lang_Chat_UI_Placeholder"
        placeholderSample: "Say something"
    }
    KitButton {
        objectName: "Button_Publish"
        x: 780
        y: parent.height - 150
        width: 246
        height: 116
        labelName: "Set_Lang_Chat_UI_Button_Publish"
        sample: "Send"
    }
    Item {
        objectName: "Window_Ban"
        parent: screen
        visible: false
        anchors.fill: parent

        KitBlackWall {}
        KitPopup {
            width: 860
            height: 520
            titleName: "Set_Lang_Chat_UI_Ban_Title"
            titleSample: "Block"
            closeName: "Button_Ban_Win_Close"

            KitText {
                objectName: "Set_Ban_User_Notice"
                sample: "Hide everything that Robin says?"
                plain: true
                width: parent.width
                height: 200
                align: Qt.AlignCenter
                wrap: true
                shrink: true
                size: 42
            }
            KitButton {
                objectName: "Button_Ban"
                colour: "Red"
                labelName: "Set_Lang_Chat_UI_Button_Ban"
                sample: "Block"
                anchors.horizontalCenter: parent.horizontalCenter
                y: parent.height - height - 6
                width: 420
                height: 124
                size: 44
            }
        }
    }
}
