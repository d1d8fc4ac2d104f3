import QtQuick
import Larkspire

Item {
    width: 1080
    height: parent ? parent.height : 1920

    component Arrow: ButtonArea {
        property alias picture: face.picture

        y: 190
        width: 90
        height: 140
        scale: pressed ? .9 : 1

        Picture { anchors.fill: parent; picture: "Kit/Glass" }
        Picture { id: face; anchors.centerIn: parent; width: 56; height: 56 }
    }
    component Workshop: Item {
        property alias listName: list.objectName

        anchors.fill: parent
        visible: false

        KitScroll {
            width: 996
            height: parent.height

            SlotParent { id: list; width: 984; height: implicitHeight; columns: 1; spacing: 16; padding: 11 }
        }
    }

    KitSheet {
        titleName: "Set_Lang_Collection_UI_Title"
        titleSample: "Album"
        guideName: "Button_Guide"
        closeName: "Button_Close"
        tabs: [
            KitIconTab {
                objectName: "Tab_Button_Make"
                width: 250
                icon: "Menu/Collection"
                chosenName: "Set_Tab_Content_Make"
                labelName: "Set_Lang_Collection_UI_Tab_Button_Make"
                sample: "Trophies"
            },
            KitIconTab {
                objectName: "Tab_Button_Product"
                width: 250
                icon: "Items/Item_Collection_Product_001"
                chosenName: "Set_Tab_Content_Product"
                labelName: "Set_Lang_Collection_UI_Tab_Button_Product"
                sample: "Treasures"
            },
            KitIconTab {
                objectName: "Tab_Button_Inventory_Product"
                width: 250
                icon: "Items/Item_Making_015"
                chosenName: "Set_Tab_Content_Inventory_Product"
                labelName: "Set_Lang_Collection_UI_Tab_Button_Inventory_Product"
                sample: "Workshop"
            }
        ]

        Item {
            objectName: "Tab_Content_Make"
            anchors.fill: parent

            KitScroll {
                objectName: "Get_Album_Scroll"
                width: 996
                height: parent.height

                SlotParent { objectName: "Slot_Content_Item"; width: 984; height: implicitHeight; spacing: 19; padding: 11 }
            }
        }
        Workshop { objectName: "Tab_Content_Product"; listName: "Slot_Content_Product" }
        Workshop { objectName: "Tab_Content_Inventory_Product"; listName: "Slot_Content_Inventory_Product" }
    }

    Item {
        objectName: "Window_Make"
        visible: false
        anchors.fill: parent

        KitBlackWall { objectName: "Button_Make_Win_BackWall" }
        KitPopup {
            isLow: true
            width: 1000
            height: 1130
            titleName: "Set_Lang_Collection_UI_Make_Win_Title"
            titleSample: "Raise a trophy"
            closeName: "Button_Make_Win_Close"

            KitShowcase {
                width: parent.width
                height: 540
                groundName: "Set_Ground"
                ground: "Kit/Stage_2"
                figureName: "Set_Item_Icon"
                figure: "Items/Item_MonsterA_Drop_001"
                figureSize: 230
                centre: 660
                floor: 390

                Picture { x: 120; y: 352; width: 330; height: 90; stretched: true; picture: "Effect/Shadow" }
                Picture {
                    objectName: "Set_Monster_Icon"
                    x: 120
                    y: 136
                    width: 330
                    height: 264
                    tight: true
                    picture: "Monster/Mossling"
                }
                Label {
                    objectName: "Set_Item_Name"
                    sample: "Slime Jelly"
                    x: 130
                    y: 444
                    width: parent.width - 260
                    height: 80
                    align: Qt.AlignCenter
                    shrink: true
                    size: 56
                    color: "#fffbe0"
                    lowerColor: "#ffc23a"
                }
                Arrow { objectName: "Button_Prev"; x: 14; picture: "Menu/Back" }
                Arrow { objectName: "Button_Next"; x: parent.width - 104; picture: "Menu/Next" }
                KitSparks { objectName: "Get_Upgrade_Particle"; x: 660; y: 260; reach: 240; atOnce: 9; onVisibleChanged: if (visible) bounce.restart() }
            }
            Label {
                id: level

                objectName: "Set_Item_Level"
                sample: "Lv.12"
                x: 8
                y: 552
                width: 240
                height: 76
                align: Qt.AlignLeft | Qt.AlignVCenter
                size: 58
                color: "#fff8d0"
                lowerColor: "#ffb01f"

                NumberAnimation { id: bounce; target: level; property: "scale"; from: 1.2; to: 1; duration: 220; easing.type: Easing.OutBack }
            }
            KitText {
                objectName: "Set_Effect"
                sample: "Attack +12%"
                x: 256
                y: 556
                width: next.implicitWidth > 1 ? 460 : 660
                height: 70
                align: Qt.AlignRight | Qt.AlignVCenter
                shrink: true
                size: 38
                color: "#2a173d"
            }
            Picture { visible: next.implicitWidth > 1; x: 732; y: 571; width: 40; height: 40; rotation: 90; picture: "Menu/Up" }
            KitText {
                id: next

                objectName: "Set_Next_Effect"
                sample: "+13%"
                x: 788
                y: 556
                width: 140
                height: 70
                align: Qt.AlignLeft | Qt.AlignVCenter
                shrink: true
                size: 38
                color: "#227a27"
            }
            KitCard {
                y: 640
                width: parent.width
                height: 150

                KitText {
                    objectName: "Set_Lang_Collection_UI_Drop"
                    sample: "Found with"
                    x: 28
                    y: 12
                    width: 560
                    height: 40
                    align: Qt.AlignLeft | Qt.AlignVCenter
                    size: 28
                    color: "#756280"
                }
                KitText {
                    objectName: "Set_Monster_Name"
                    sample: "Mossling"
                    x: 28
                    y: 56
                    width: 560
                    height: 72
                    align: Qt.AlignLeft | Qt.AlignVCenter
                    shrink: true
                    size: 44
                    color: "#2a173d"
                }
                KitText {
                    objectName: "Set_Monster_Spawn_Stage"
                    sample: "Stage 1-6"
                    x: 600
                    y: 56
                    width: 300
                    height: 72
                    align: Qt.AlignRight | Qt.AlignVCenter
                    shrink: true
                    size: 40
                }
            }
            KitText {
                objectName: "Set_Lang_Collection_UI_Win_Make_Price"
                sample: "Needed"
                x: 8
                y: 818
                width: 380
                height: 44
                align: Qt.AlignLeft | Qt.AlignVCenter
                shrink: true
                size: 30
                color: "#756280"
            }
            KitGauge {
                y: 870
                width: 390
                height: 60
                size: 40
                goldWhenFull: true
                fillName: "Set_Need_Fill"
                value: .4
                labelName: "Set_Need_Amount"
                sample: "28/70"
            }
            KitButton {
                objectName: "Button_Make_Win_Make"
                x: 418
                y: 808
                width: 510
                height: 176
                size: 60
                labelName: "Set_Lang_Collection_UI_Button_Make_Win_Make"
                sample: "Level up"
            }
        }
    }
}
