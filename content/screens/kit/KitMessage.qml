// A notice or a question: the speaker, the text, and below it the items that the text is about. The popup is as high as
// its contents, which scroll if they don't fit on the screen. Children are its buttons.
import QtQuick
import Larkspire

KitHosted {
    id: message

    default property alias buttons: foot.data

    component Things: SlotParent { width: page.width; height: implicitHeight; columns: message.width > 800 ? 5 : 4; spacing: 12; centred: true }

    objectName: "Window_Main"
    paperHeight: Math.min(highest, page.height + 324)
    hostName: "Set_Speaker"
    host: "Speaker/Guide"
    titleName: "Set_Title"
    titleSample: "Notice"

    KitCard {
        width: parent.width
        height: parent.height - 136

        KitScroll {
            objectName: "Get_Scroll"
            anchors.fill: parent
            anchors.margins: 20
            anchors.rightMargin: 8  // keeps the scroll bar off the text
            flickableDirection: Flickable.AutoFlickIfNeeded  // a text that fits can't be dragged

            Item {
                id: page

                readonly property Item last: more.implicitHeight > 0 ? more : things.implicitHeight > 0 ? things : words

                width: message.width - 112
                height: last.y + last.height

                KitText {
                    id: words

                    objectName: "Set_Description"
                    sample: "Your progress was saved.\nThe game goes on when the connection is back."
                    width: parent.width
                    height: implicitHeight > 0 ? Math.max(implicitHeight, things.implicitHeight > 0 ? 0 : 150) : 0
                    align: Qt.AlignCenter
                    wrap: true
                    size: 40
                }
                Things { id: things; objectName: "Slot_Content_Thing"; y: words.height > 0 ? words.height + 24 : 0 }
                Things { id: more; objectName: "Slot_Content_More"; y: things.y + things.height + 24 }
            }
        }
    }
    Item { id: foot; y: parent.height - 112; width: parent.width; height: 112 }
}
