import QtQuick
import Larkspire

Item {
    id: screen

    width: 1080
    height: parent ? parent.height : 1920

    KitBlackWall { id: wall; objectName: "Main_Close" }
    Item {
        id: page

        anchors.horizontalCenter: parent.horizontalCenter
        y: Math.max(260, (parent.height - height) / 2)
        width: 1000
        height: rewards.height + 250

        Item {
            objectName: "Get_Title"
            anchors.horizontalCenter: parent.horizontalCenter
            y: 40

            Picture {
                anchors.centerIn: parent
                width: 900
                height: 900
                picture: "Effect/Rays/Gold"
                opacity: .75

                NumberAnimation on rotation {
                    running: screen.visible
                    from: 0
                    to: 360
                    duration: 40000
                    loops: Animation.Infinite
                }
            }
            Picture {
                anchors.horizontalCenter: parent.horizontalCenter
                y: -190
                width: 180
                height: 180
                picture: "Menu/Gift"
            }
        }
        KitRibbon {
            labelName: "Set_Explain_Description"
            sample: "Look what you got!"
            anchors.horizontalCenter: parent.horizontalCenter
            widest: 980
        }
        Picture {
            y: 130
            width: parent.width
            height: rewards.height + 48
            picture: "Kit/Glass"
        }
        KitScroll {
            id: rewards
            objectName: "Get_Scroll"
            x: 24
            y: 154
            width: 952
            height: Math.min(Math.max(list.height, 184), 5 * 196)

            SlotParent {
                id: list
                objectName: "Slot_Content_Item"
                width: 952
                height: implicitHeight
                columns: 5
                spacing: 8
                lineSpacing: 12
                centred: true
            }
            ButtonArea {  // a tap on the items closes the popup, too
                z: -1
                width: list.width
                height: Math.max(list.height, rewards.height)
                onTapped: place => wall.tapped(mapToItem(wall, place))
            }
        }
    }
    KitGlass { anchors.horizontalCenter: parent.horizontalCenter; y: close.y - 14; width: close.implicitWidth + 90; height: close.height + 28 }
    Label {
        id: close

        objectName: "Set_Lang_Toast_Get_Item_Popup_UI_Notice_Close"
        sample: "Tap to close"
        anchors.horizontalCenter: parent.horizontalCenter
        y: page.y + page.height + 34
        width: 900
        align: Qt.AlignCenter
        shrink: true
        size: 36
        color: "#d8ceff"

        KitSway on scale { running: screen.visible; from: 1; to: 1.05; time: 700 }
    }

    onVisibleChanged: if (visible) appearing.restart()
    ParallelAnimation {
        id: appearing
        NumberAnimation { target: page; property: "scale"; from: .8; to: 1; duration: 220; easing.type: Easing.OutBack }
        NumberAnimation { target: page; property: "opacity"; from: 0; to: 1; duration: 120 }
    }
}
