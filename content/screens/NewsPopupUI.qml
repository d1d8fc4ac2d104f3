import QtQuick
import Larkspire

Item {
    width: 1080
    height: parent ? parent.height : 1920

    KitBlackWall { objectName: "BlackWall" }
    KitHosted {
        id: news

        readonly property bool hasSeveral: titles.visibleChildren.length > 1

        objectName: "Window_Main"
        width: 960
        // The popup is as high as its text. With several titles the height is fixed, so that the titles don't move when
        // the player opens another one.
        paperHeight: Math.min(highest, hasSeveral ? 1200 : page.height + 352)
        host: "Speaker/Brunhild"
        titleName: "Set_Lang_News_Popup_UI_Title"
        titleSample: "News"

        Item {
            opacity: news.hasSeveral ? 1 : 0
            width: parent.width
            height: 104

            KitScroll {
                objectName: "Get_Titles"
                anchors.fill: parent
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
        }
        KitCard {
            y: news.hasSeveral ? 118 : 0
            width: parent.width
            height: parent.height - y - 152

            KitScroll {
                objectName: "Get_Scroll"
                anchors.fill: parent
                anchors.margins: 30
                flickableDirection: Flickable.AutoFlickIfNeeded  // a text that fits can't be dragged

                Item {
                    id: page

                    objectName: "Slot_Content_Body"
                    width: 828
                    height: body.y + body.height

                    KitText {
                        id: heading
                        objectName: "Set_Heading"
                        sample: "The gates of Greenglade are open!"
                        width: parent.width
                        height: implicitHeight
                        align: Qt.AlignHCenter
                        wrap: true
                        size: 46
                        color: "#6a3fc0"
                    }
                    KitText {
                        id: body
                        objectName: "Set_Description"
                        sample: "Every hero who sets out this week finds a welcome gift in the mail box.\n\n- New: three maps behind the old bridge\n- Better: bosses show when they are about to strike\n- Mended: the fox no longer hides the shop"
                        y: heading.height + 22
                        width: parent.width
                        height: implicitHeight
                        wrap: true
                        size: 38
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
            width: 420
            height: 128
            size: 48
        }
    }
}
