import QtQuick
import Larkspire

Item {
    width: 308
    height: 372

    KitVisibleOnly {
        ButtonArea {
            id: page

            objectName: "Button_Info_Win"
            anchors.fill: parent

            Item {
                anchors.fill: parent
                scale: page.pressed ? .95 : 1

                Picture { objectName: "Set_Ground"; anchors.fill: parent; picture: "Kit/Tile_2" }
                Picture { x: 44; y: 152; width: 220; height: 64; stretched: true; picture: "Effect/Shadow" }
                Picture {
                    objectName: "Set_Monster_Icon"
                    x: 50
                    y: 24
                    width: 208
                    height: 172
                    tight: true
                    picture: "Monster/Mossling/Small"
                }
                Picture { objectName: "Set_Item_Icon"; x: 194; y: 112; width: 104; height: 104; picture: "Items/Item_MonsterA_Drop_001" }
                Label {
                    objectName: "Set_Item_Level"
                    sample: "Lv.12"
                    x: 16
                    y: 10
                    width: 200
                    height: 44
                    align: Qt.AlignLeft | Qt.AlignVCenter
                    size: 34
                    color: "#fff8d0"
                    lowerColor: "#ffb01f"
                }
                Label {
                    objectName: "Set_Item_Name"
                    sample: "Slime Jelly"
                    x: 14
                    y: 204
                    width: parent.width - 28
                    height: 58
                    align: Qt.AlignCenter
                    wrap: true
                    shrink: true
                    size: 33
                }
                Label {
                    objectName: "Set_Effect"
                    sample: "Attack +12%"
                    x: 14
                    y: 260
                    width: parent.width - 28
                    height: 42
                    align: Qt.AlignCenter
                    shrink: true
                    size: 28
                    color: "#fff6c8"
                }
                KitGauge {
                    x: 18
                    y: 310
                    width: parent.width - 36
                    height: 38
                    size: 27
                    goldWhenFull: true
                    fillName: "Set_Amount_Fill"
                    value: .4
                    labelName: "Set_Item_Amount"
                    sample: "28/70"
                }
                Picture { objectName: "Get_New_Icon"; visible: false; x: parent.width - 34; y: -10; width: 44; height: 44; picture: "Kit/Badge" }
            }
        }
    }
}
