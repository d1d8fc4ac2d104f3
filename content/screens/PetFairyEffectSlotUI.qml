// A bonus of a fairy. Bonuses are grouped by their source, such as the fairy's level. The first one of each group has a
// caption that names the source.
import QtQuick
import Larkspire

Item {
    width: 470
    height: line.y + 62

    Label { id: source; objectName: "Set_Title"; sample: "Level"; y: 6; width: 470; height: 38; align: Qt.AlignLeft | Qt.AlignVCenter; shrink: true; size: 28; color: "#ffd86a" }
    Rectangle { visible: line.y > 0; x: source.implicitWidth + 14; y: 26; width: 470 - x; height: 2; color: "#50ffd86a" }
    Item {
        id: line

        y: source.text === "" ? 0 : 44
        width: 470
        height: 62

        Label { objectName: "Set_Stat_Name"; sample: "Super critical damage"; width: value.x - 14; height: 62; align: Qt.AlignLeft | Qt.AlignVCenter; wrap: true; shrink: true; size: 27; color: "#e8dcff" }
        Label { id: value; objectName: "Set_Stat_Value"; sample: "60% → <color=#c4ff8e>67.5%</color>"; x: 470 - width; width: Math.min(implicitWidth, 290); height: 62; align: Qt.AlignRight | Qt.AlignVCenter; shrink: true; size: 34 }
    }
}
