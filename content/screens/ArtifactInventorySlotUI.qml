import QtQuick
import Larkspire

Item {
    width: 313
    height: 446

    Picture { objectName: "Set_Ground"; anchors.fill: parent; picture: "Kit/Tile_4" }
    Picture {
        id: icon
        objectName: "Set_Artifact_Icon"
        picture: "Items/Item_Artifact_01"
        x: (parent.width - width) / 2
        y: 14
        width: 168
        height: 168
    }
    Picture {
        objectName: "Set_Lock"
        visible: false
        x: 4
        y: 4
        width: parent.width - 8
        height: 200
        picture: "Kit/Slot_Veil"

        Picture { anchors.centerIn: parent; width: 88; height: 88; picture: "Kit/Padlock" }
    }
    KitSparks {
        objectName: "Get_Merge_Success"
        x: parent.width / 2
        y: 98
        reach: 150
        atOnce: 7
        onVisibleChanged: if (visible) growing.restart()

        ParallelAnimation {
            id: growing
            NumberAnimation { target: icon; property: "scale"; from: 1.25; to: 1; duration: 260; easing.type: Easing.OutBack }
            NumberAnimation { target: level; property: "scale"; from: 1.5; to: 1; duration: 300; easing.type: Easing.OutBack }
        }
    }
    // The relic shakes its head.
    Item {
        objectName: "Get_Merge_Fail"
        visible: false
        onVisibleChanged: if (visible && !shaking.running) shaking.start()

        SequentialAnimation {
            id: shaking
            NumberAnimation { target: icon; property: "rotation"; to: -13; duration: 50 }
            NumberAnimation { target: icon; property: "rotation"; to: 11; duration: 80 }
            NumberAnimation { target: icon; property: "rotation"; to: -6; duration: 70 }
            NumberAnimation { target: icon; property: "rotation"; to: 0; duration: 60 }
        }
    }
    Label {
        id: level
        objectName: "Set_Item_Level"
        sample: "Lv.12"
        x: 12
        y: 156
        width: parent.width - 24
        height: 50
        align: Qt.AlignCenter
        shrink: true
        size: 38
        color: "#fff8d0"
        lowerColor: "#ffb01f"
    }
    Label {
        objectName: "Set_Item_Max_Level"
        sample: "Max Lv.100"
        x: 120
        y: 12
        width: parent.width - 150
        height: 34
        align: Qt.AlignRight | Qt.AlignVCenter
        shrink: true
        size: 22
        color: "#e8dcff"
    }
    Label {
        objectName: "Set_Item_Name"
        sample: "Royal Chalice"
        x: 12
        y: 204
        width: parent.width - 24
        height: 46
        align: Qt.AlignCenter
        shrink: true
        size: 33
    }
    Label {
        objectName: "Set_Stat_Name"
        sample: "Attack"
        x: 12
        y: 250
        width: parent.width - 24
        height: 34
        align: Qt.AlignCenter
        shrink: true
        size: 26
        color: "#e8dcff"
    }
    Label {
        objectName: "Set_Item_Effect"
        sample: "325% → <color=#c4ff8e>350%</color>"
        x: 12
        y: 282
        width: parent.width - 24
        height: 44
        align: Qt.AlignCenter
        shrink: true
        size: 33
    }
    KitButton {
        objectName: "Artifact_Upgrade_Button"
        x: 14
        y: 330
        width: parent.width - 28
        height: 104
        size: 34
        labelName: "Set_Lang_Artifact_Inventory_UI_Merge"
        sample: "Merge"
        noteName: "Set_Merge_Rate"
        noteSample: "91%"
        noteSize: 31
    }
    KitButton {
        id: refund
        objectName: "Button_Refund"
        visible: false
        x: 14
        y: 330
        width: parent.width - 28
        height: 104
        colour: "Blue"
        labelName: "Set_Artifact_Remain_Amount"
        sample: "700"
        iconName: "Set_Refund_Diamond_Icon"
        icon: "Items/Item_Diamond"
    }
    Item {
        visible: !refund.visible
        x: 10
        y: 10

        Picture { width: 104; height: 46; picture: "Kit/Pill" }
        Label { objectName: "Set_Upgrade_Item_Count"; sample: "12/1"; x: 8; width: 88; height: 46; align: Qt.AlignCenter; shrink: true; size: 28 }
    }
    Picture { objectName: "Get_New_Icon"; visible: false; x: parent.width - 34; y: -10; width: 44; height: 44; picture: "Kit/Badge" }
}
