import QtQuick
import Larkspire

Item {
    width: 460
    height: title.visible ? 34 : 40

    Label {
        objectName: "Set_Stat_Name"
        sample: "Attack"
        visible: !title.visible
        width: 232
        height: 40
        align: Qt.AlignLeft | Qt.AlignVCenter
        shrink: true
        size: 29
        color: "#e8dcff"
    }
    Label {
        objectName: "Set_Stat_Value"
        sample: "60% → <color=#c4ff8e>67.5%</color>"
        visible: !title.visible
        x: 236
        width: 224
        height: 40
        align: Qt.AlignRight | Qt.AlignVCenter
        shrink: true
        size: 30
    }
    Item {
        id: title

        objectName: "Get_Title"
        visible: false
        width: 460
        height: 34

        Label {
            objectName: "Set_Title"
            sample: "Level"
            width: 460
            height: 34
            align: Qt.AlignLeft | Qt.AlignVCenter
            size: 26
            color: "#ffd86a"
        }
    }
}
