// What a fairy adds: the number is the largest word, above it what it raises and where it comes from.
import QtQuick
import Larkspire

Item {
    width: 470
    height: 88

    Rectangle { y: 85; width: 470; height: 2; color: "#28ffffff" }
    Label { objectName: "Set_Stat_Name"; sample: "Super critical damage"; width: source.x - 12; height: 40; align: Qt.AlignLeft | Qt.AlignVCenter; shrink: true; size: 28; color: "#e8dcff" }
    Label { id: source; objectName: "Set_Title"; sample: "Level"; x: 470 - width; width: Math.min(implicitWidth, 190); height: 40; align: Qt.AlignRight | Qt.AlignVCenter; shrink: true; size: 25; color: "#ffd86a" }
    Label { objectName: "Set_Stat_Value"; sample: "60% → <color=#c4ff8e>67.5%</color>"; y: 36; width: 470; height: 50; align: Qt.AlignLeft | Qt.AlignVCenter; shrink: true; size: 42 }
}
