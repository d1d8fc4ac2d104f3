// Fills the page behind a short `list` of square slots with empty slots.
import QtQuick
import Larkspire

Item {
    id: places

    property SlotParent list
    property real size: 178
    readonly property real line: size + (list.lineSpacing < 0 ? list.spacing : list.lineSpacing)
    readonly property int lines: Math.round((height - list.padding) / line)

    clip: true  // the last line may be cut, as in a list that scrolls
    visible: list.implicitHeight > 2 * list.padding && list.implicitHeight <= height

    Repeater {
        model: places.visible ? places.lines * places.list.columns : 0

        Picture {
            x: places.list.padding + index % places.list.columns * (places.size + places.list.spacing)
            y: places.list.padding + Math.floor(index / places.list.columns) * places.line
            width: places.size
            height: places.size
            opacity: .35
            picture: "Kit/Slot_Empty"
        }
    }
}
