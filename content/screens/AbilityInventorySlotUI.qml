import QtQuick
import Larkspire

Item {
    width: 984
    height: 148

    KitCard { anchors.fill: parent }
    Picture {
        id: icon
        objectName: "Set_Icon"
        picture: "Ability/Ability_Gold_AttackStat"
        x: 16
        y: 14
        width: 120
        height: 120
    }
    KitSparks {
        objectName: "Get_Upgrade_Particle"
        x: 76
        y: 74
        onVisibleChanged: if (visible) bounce.restart()

        NumberAnimation { id: bounce; target: icon; property: "scale"; from: 1.22; to: 1; duration: 220; easing.type: Easing.OutBack }
    }
    KitText {
        objectName: "Set_Lang_Name"
        sample: "Attack"
        x: 154
        y: 12
        width: 360
        height: 46
        align: Qt.AlignLeft | Qt.AlignVCenter
        shrink: true
        size: 33
    }
    Item {
        visible: !lock.visible

        KitText {
            objectName: "Set_Lang_Slot_Level"
            sample: "Lv.128"
            x: 522
            y: 12
            width: 160
            height: 46
            align: Qt.AlignRight | Qt.AlignVCenter
            shrink: true
            size: 30
            color: "#7a4fd6"
        }
        KitText {
            objectName: "Set_Lang_Description"
            sample: "7,680 → 7,740"
            x: 154
            y: 58
            width: 528
            height: 48
            align: Qt.AlignLeft | Qt.AlignVCenter
            shrink: true
            size: 36
            color: "#2a173d"
        }
        KitText {
            objectName: "Set_Lang_Max_Count"
            sample: "Max Lv.1000000"
            x: 154
            y: 104
            width: 528
            height: 32
            align: Qt.AlignLeft | Qt.AlignVCenter
            shrink: true
            size: 23
            color: "#756280"
        }
    }
    ButtonArea {
        id: button

        objectName: "Set_Upgrade_Button"
        x: 702
        y: 16
        width: 264
        height: 116

        Picture {
            visible: !lock.visible
            anchors.fill: parent
            picture: "Kit/Button_" + (button.isPoor ? "Grey" : "Green") + (!button.interactable ? "_Disabled" : button.pressed ? "_Pressed" : "")
        }
        Item {
            visible: !lock.visible
            y: button.pressed && button.interactable ? 8 : 0
            width: parent.width
            height: parent.height - 14

            Picture {
                id: coin
                objectName: "Set_Upgrade_Item_Icon"
                picture: "Items/Item_Gold"
                x: 16
                anchors.verticalCenter: parent.verticalCenter
                width: 66
                height: 66
            }
            Label {
                objectName: "Set_Lang_Upgrade_Cost"
                sample: "12.5K"
                x: coin.visible ? 84 : 20
                width: parent.width - x - 20
                height: parent.height
                align: Qt.AlignCenter
                shrink: true
                size: 40
            }
            Picture {
                objectName: "Set_Stat_Point_Icon"
                anchors.centerIn: parent
                anchors.horizontalCenterOffset: -14
                width: 80
                height: 80

                Picture { z: -1; x: -30; y: 6; width: 168; height: 68; picture: "Kit/Pill" }
                Picture { x: 64; y: 20; width: 40; height: 40; picture: "Kit/Plus" }
            }
            Label {
                objectName: "Set_Max_Deco_Text"
                width: parent.width
                height: parent.height
                align: Qt.AlignCenter
                size: 40
            }
        }
    }
    // The condition of a locked ability. It replaces everything except the icon and the name.
    Picture {
        id: lock

        objectName: "Set_Lock_Panel"
        visible: false
        x: 146
        y: 60
        width: 822
        height: 74
        picture: "Kit/Slot_Veil"

        ButtonArea { y: -44; width: parent.width; height: 118 }
        Picture { x: 14; anchors.verticalCenter: parent.verticalCenter; width: 56; height: 56; picture: "Kit/Padlock" }
        Label {
            objectName: "Set_Lock_Level"
            sample: "Opens at critical chance Lv.300."
            x: 82
            width: parent.width - 104
            height: parent.height
            align: Qt.AlignLeft | Qt.AlignVCenter
            shrink: true
            size: 32
        }
    }
}
