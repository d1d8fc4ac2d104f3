// A bonus of a pet. The first bonus of each kind has a caption with the kind. A locked bonus shows how many stars the
// pet needs for it.
import QtQuick
import Larkspire

Item {
    id: effect

    readonly property int place: parent ? Array.prototype.indexOf.call(parent.children, effect) : 0
    readonly property real start: type.visible ? 46 : 0

    width: 478
    height: start + (place === 0 ? 84 : 74)

    Label { id: type; objectName: "Set_Effect_Type"; visible: effect.place < 2; sample: "Always"; width: 478; height: 46; align: Qt.AlignLeft | Qt.AlignVCenter; shrink: true; size: 30; color: "#ffd86a" }
    Label { objectName: "Set_Effect_Name"; sample: "Attack"; opacity: lock.visible ? .55 : 1; y: effect.start - (lock.visible ? 9 : 0); width: 262; height: 66; align: Qt.AlignLeft | Qt.AlignVCenter; shrink: true; size: 32; color: "#e8dcff" }
    Label { objectName: "Set_Effect_Value"; sample: "2.4% → <color=#c4ff8e>2.5%</color>"; opacity: lock.visible ? .55 : 1; x: 266; y: effect.start; width: 212; height: 66; align: Qt.AlignRight | Qt.AlignVCenter; shrink: true; size: 38 }
    Item {
        id: lock

        objectName: "Get_Lock"
        visible: false
        y: effect.start + 43

        Picture { width: 30; height: 30; picture: "Kit/Padlock" }
        Picture { objectName: "Set_Lock_Condition"; x: 34; y: 2; width: 12 + 18 * Math.max(1, effect.place); height: 28; picture: "Slot/Stars_3" }
    }
}
