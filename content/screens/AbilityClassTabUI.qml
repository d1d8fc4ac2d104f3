import QtQuick

Item {
    anchors.fill: parent
}
