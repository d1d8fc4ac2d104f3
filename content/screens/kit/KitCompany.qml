// Keeps a short page company: somebody stands at its lower edge and says a line, wherever the `list` leaves the room.
import QtQuick
import Larkspire

Item {
    id: company

    property Item list
    property alias picture: figure.picture
    property alias labelName: words.objectName
    property alias sample: words.sample

    anchors.fill: parent

    Item {
        visible: company.height - company.list.implicitHeight > 420
        y: parent.height - 400

        Picture { id: figure; x: 10; width: 400; height: 400 }
        KitText {
            id: words

            x: 430
            y: 70
            width: 510
            height: 220
            align: Qt.AlignLeft | Qt.AlignVCenter
            wrap: true
            shrink: true
            size: 44
        }
    }
}
