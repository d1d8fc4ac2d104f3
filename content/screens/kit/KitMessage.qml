// What a notice or a question says. Who says it looks over the paper's edge, and the things it's about lie below the
// words. The paper is as high as that needs; what the screen can't hold scrolls. Buttons go inside.
import QtQuick
import Larkspire

Item {
    id: message

    default property alias buttons: foot.data

    readonly property real faceSize: 440
    readonly property real most: parent.height - faceSize - 30

    component Things: SlotParent { width: page.width; height: implicitHeight; columns: message.width > 800 ? 5 : 4; spacing: 12; centred: true }

    objectName: "Window_Main"
    anchors.centerIn: parent
    width: 780
    height: 600

    KitFigure {
        id: face

        anchors.horizontalCenter: parent.horizontalCenter
        width: message.faceSize
        height: message.faceSize
        pictureName: "Set_Speaker"
        picture: "Speaker/Guide"
        tone: "Violet"

        onVisibleChanged: if (visible) rising.restart()
        NumberAnimation { id: rising; target: face; property: "lift"; from: 0; to: 1; duration: 300; easing.type: Easing.OutBack }

        property real lift: 1
        y: paper.y + 40 - height * lift
    }
    KitPopup {
        id: paper

        anchors.verticalCenterOffset: message.faceSize / 2 - 30
        width: message.width
        height: Math.min(message.most, page.height + 324)
        titleName: "Set_Title"
        titleSample: "Notice"

        KitCard {
            width: parent.width
            height: parent.height - 136

            KitScroll {
                objectName: "Get_Scroll"
                anchors.fill: parent
                anchors.margins: 20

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
}
