// Fills a short page: if `list` leaves enough room below it, a character stands there and may say a line.
import QtQuick
import Larkspire

Item {
    id: company

    property Item list
    property alias picture: figure.picture
    property alias labelName: words.objectName
    property alias sample: words.sample

    readonly property real room: height - list.implicitHeight
    readonly property real size: Math.min(room - 20, 560)

    anchors.fill: parent
    visible: room > 420

    Picture { id: figure; x: 10; y: company.height - height; width: company.size; height: width }
    KitText {
        id: words

        x: company.size + 30
        y: figure.y + company.size * .18
        width: company.width - x - 10
        height: company.size * .55
        align: Qt.AlignLeft | Qt.AlignVCenter
        wrap: true
        shrink: true
        size: 44
    }
}
