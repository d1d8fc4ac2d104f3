// What a pet brings. Its kind stands above the first line of each kind only; a line still to come tells when.
import QtQuick
import Larkspire

Item {
    id: effect

    readonly property int place: parent ? Array.prototype.indexOf.call(parent.children, effect) : 0
    readonly property real start: type.visible ? 46 : 0

    width: 478
    height: start + (place === 0 ? 84 : 74)

    Label { id: type; objectName: "Set_Effect_Type"; visible: effect.place < 2; sample: "Always"; width: 478; height: 46; align: Qt.AlignLeft | Qt.AlignVCenter; shrink: true; size: 30; color: "#ffd86a" }
    Label { objectName: "Set_Effect_Name"; sample: "Attack"; opacity: lock.visible ? .55 : 1; y: effect.start; width: 262; height: 66; align: Qt.AlignLeft | Qt.AlignVCenter; shrink: true; size: 32; color: "#e8dcff" }
    Label { objectName: "Set_Effect_Value"; sample: "2.4% → <color=#c4ff8e>2.5%</color>"; visible: !lock.visible; x: 266; y: effect.start; width: 212; height: 66; align: Qt.AlignRight | Qt.AlignVCenter; shrink: true; size: 38 }
    Item {
        id: lock

        objectName: "Get_Lock"
        visible: false
        y: effect.start

        Picture { objectName: "Set_Lock_Condition"; x: 270; y: 14; width: 152; height: 38; picture: "Slot/Stars_3" }
        Picture { x: 432; y: 10; width: 46; height: 46; picture: "Kit/Padlock" }
    }
}
