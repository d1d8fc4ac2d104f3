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
        y: 12
        width: 150
        height: 150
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
    // After a failed upgrade, the relic's picture shakes.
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
    Row {
        anchors.horizontalCenter: parent.horizontalCenter
        y: 158
        spacing: 10

        Label { id: level; objectName: "Set_Item_Level"; sample: "Lv.12"; height: 50; align: Qt.AlignVCenter; size: 38; color: "#fff8d0"; lowerColor: "#ffb01f" }
        Label { objectName: "Set_Item_Max_Level"; sample: "Max Lv.100"; height: 54; align: Qt.AlignVCenter; size: 26; color: "#e8dcff" }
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
    // Narrow enough to stay beside the relic's picture.
    Label { objectName: "Set_Upgrade_Item_Count"; visible: !refund.visible; sample: "12/1"; x: 20; y: 10; width: 62; height: 42; align: Qt.AlignLeft | Qt.AlignVCenter; shrink: true; size: 30; color: "#e8dcff" }
}
