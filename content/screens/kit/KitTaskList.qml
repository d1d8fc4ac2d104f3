// A list of tasks or other rewards, with a button near the thumb that claims all rewards that are ready.
import QtQuick
import Larkspire

Item {
    id: tasks

    property real edge: 32  // y of the list
    property alias scrollName: scroll.objectName
    property alias listName: list.objectName
    property alias buttonName: button.objectName
    property alias labelName: button.labelName
    property alias sample: button.sample

    implicitHeight: edge + list.implicitHeight + 202
    width: parent.width
    height: parent.height

    KitScroll {
        id: scroll

        x: 36
        y: tasks.edge
        width: 1002
        height: button.y - y - 14

        SlotParent { id: list; width: 984; height: implicitHeight; columns: 1; spacing: 12 }
    }
    KitButton {
        id: button

        x: 34
        y: parent.height - 180
        width: 988
        height: 148
        colour: "Yellow"
        size: 60
    }
}
