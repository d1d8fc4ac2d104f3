import QtQuick
import Larkspire

Item {
    width: 904
    height: 76

    Picture { objectName: "Set_Effect_Icon"; y: 6; width: 64; height: 64; picture: "Ability/Ability_Gold_AttackStat" }
    KitText {
        objectName: "Set_Effect_Name"
        sample: "Attack"
        x: 78
        width: 330
        height: parent.height
        align: Qt.AlignLeft | Qt.AlignVCenter
        shrink: true
        size: 36
    }
    KitText {
        objectName: "Set_Effect_Discription"
        sample: "1,240% → <color=#227a27>1,326%</color>"
        x: 416
        width: 488
        height: parent.height
        align: Qt.AlignRight | Qt.AlignVCenter
        shrink: true
        size: 42
        color: "#2a173d"
    }
}
