import QtQuick
import Larkspire

Item {
    width: 476
    height: 94

    Label { objectName: "Set_Effect_Type"; sample: "Always"; x: 4; width: 300; height: 38; align: Qt.AlignLeft | Qt.AlignVCenter; shrink: true; size: 26; color: "#ffd86a" }
    Label { objectName: "Set_Effect_Name"; sample: "Attack"; opacity: lock.visible ? .55 : 1; x: 4; y: 38; width: 220; height: 48; align: Qt.AlignLeft | Qt.AlignVCenter; shrink: true; size: 34; color: "#e8dcff" }
    Label { objectName: "Set_Effect_Value"; sample: "2.4% → <color=#c4ff8e>2.5%</color>"; opacity: lock.visible ? .55 : 1; x: 228; y: 38; width: 244; height: 48; align: Qt.AlignRight | Qt.AlignVCenter; shrink: true; size: 36 }
    Item {
        id: lock

        objectName: "Get_Lock"
        visible: false

        Picture { x: 434; y: 0; width: 38; height: 38; picture: "Kit/Padlock" }
        Picture { objectName: "Set_Lock_Condition"; x: 284; y: 2; width: 144; height: 34; picture: "Slot/Stars_3" }
    }
}
