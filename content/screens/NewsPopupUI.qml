import QtQuick
import Larkspire

Item {
    width: 1080
    height: parent ? parent.height : 1920

    KitBlackWall { objectName: "BlackWall" }
    KitPopup {
        objectName: "Window_Main"
        width: 1000
        // As high as the news, but several titles would jump away from the finger.
        height: Math.min(1480, parent.height - 240, titles.visibleChildren.length > 1 ? 1240 : Math.max(860, body.height + 460))
        titleName: "Set_Lang_News_Popup_UI_Title"
        titleSample: "News"

        KitScroll {
            objectName: "Get_Titles"
            width: parent.width
            height: 104
            isSideways: true

            SlotParent {
                id: titles
                objectName: "Slot_Content_Title"
                width: implicitWidth
                height: 104
                columns: 100
                spacing: 10
            }
        }
        KitCard {
            y: 118
            width: parent.width
            height: parent.height - 118 - 146

            KitScroll {
                objectName: "Get_Scroll"
                anchors.fill: parent
                anchors.margins: 26

                Item {
                    objectName: "Slot_Content_Body"
                    width: 870
                    height: body.height

                    KitText {
                        id: body
                        objectName: "Set_Description"
                        sample: "The gates of Greenglade are open!\n\nEvery hero who sets out this week finds a welcome gift in the mail box.\n\n- New: three maps behind the old bridge\n- Better: bosses show when they are about to strike\n- Mended: the fox no longer hides the shop"
                        width: parent.width
                        height: implicitHeight
                        wrap: true
                        size: 34
                    }
                }
            }
        }
        KitButton {
            objectName: "Accept_Button"
            labelName: "Set_Lang_Default_UI_Enter_Button"
            sample: "OK"
            anchors.horizontalCenter: parent.horizontalCenter
            y: parent.height - height
            width: 360
            height: 120
        }
    }
}
