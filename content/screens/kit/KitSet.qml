// A set of items that strengthen the hero together. The button raises the level of the set once all its items have the
// required level.
import QtQuick
import Larkspire

KitCard {
    property alias upgradeName: upgrade.labelName

    width: 962
    height: 400

    Label {
        objectName: "Set_Collection_Level"
        sample: "Lv.3"
        x: 24
        y: 16
        width: 130
        height: 56
        align: Qt.AlignLeft | Qt.AlignVCenter
        shrink: true
        size: 44
        color: "#fff8d0"
        lowerColor: "#ffb01f"
    }
    KitText {
        objectName: "Set_Set_Name"
        sample: "Sunforged Set"
        x: 160
        y: 16
        width: 520
        height: 56
        align: Qt.AlignLeft | Qt.AlignVCenter
        shrink: true
        size: 40
    }
    KitText {
        objectName: "Set_Stat_Effect"
        sample: "Attack 12% → 16%"
        x: 26
        y: 74
        width: 650
        height: 54
        align: Qt.AlignLeft | Qt.AlignVCenter
        shrink: true
        size: 34
        color: "#227a27"
    }
    SlotParent { objectName: "Slot_Content_Set_List"; x: 24; y: 142; width: 914; height: 244; columns: 4; spacing: 30 }
    KitButton {
        id: upgrade

        objectName: "Button_Upgrade"
        x: 694
        y: 16
        width: 246
        height: 112
        size: 42
        sample: "Level up"
    }
}
