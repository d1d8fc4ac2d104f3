import QtQuick
import Larkspire

// An episode of the journal: a drawing with its title below.
Item {
    width: 316
    height: 306

    KitVisibleOnly {
        ButtonArea {
            id: page

            objectName: "Button_Select_Episode"
            anchors.fill: parent

            Item {
                anchors.fill: parent
                scale: page.pressed ? .95 : 1

                Picture { objectName: "Get_Next"; visible: false; x: -4; y: -4; width: 324; height: 314; picture: "Kit/Card_Chosen" }
                Picture { objectName: "Set_Picture"; x: 8; y: 8; width: 300; height: 206; picture: "Journal/Page_01" }
                Picture { objectName: "Get_Lock"; visible: false; x: 126; y: 70; width: 64; height: 76; picture: "Kit/Padlock" }
                KitText {
                    objectName: "Set_Episode_Name"
                    sample: "Captain Without a Ship"
                    x: 12
                    y: 216
                    width: 292
                    height: 82
                    align: Qt.AlignCenter
                    wrap: true
                    shrink: true
                    size: 31
                }
                Item {
                    objectName: "Get_Reward_Panel"
                    x: 146
                    y: 156
                    width: 156
                    height: 52

                    KitGlass { anchors.fill: parent }
                    Picture { objectName: "Set_Reward_Icon"; x: 4; y: -2; width: 56; height: 56; picture: "Items/Item_Diamond" }
                    Label {
                        objectName: "Set_Reward_Amount"
                        sample: "150"
                        x: 60
                        width: 86
                        height: 52
                        align: Qt.AlignCenter
                        shrink: true
                        size: 32
                    }
                }
                Item {
                    objectName: "Get_Done"
                    visible: false
                    x: 146
                    y: 156
                    width: 156
                    height: 52

                    KitGlass { anchors.fill: parent }
                    Picture { x: 8; y: 6; width: 44; height: 40; picture: "Kit/Worn" }
                    Label {
                        objectName: "Set_Status"
                        sample: "Written"
                        x: 54
                        width: 96
                        height: 52
                        align: Qt.AlignCenter
                        shrink: true
                        size: 28
                    }
                }
            }
        }
    }
}
