import QtQuick
import Larkspire

KitScene {
    id: screen

    component BoardTab: KitIconTab { width: 252 }
    component TierTab: KitTab { width: 104; height: 84; size: 42 }

    map: "Map/Map_10"
    lift: -260
    calmFrom: 900

    Picture { x: -260; y: -180; width: 1600; height: 1600; opacity: .6; picture: "Effect/Rays/Gold" }

    KitRibbon { x: 24; y: 24; widest: 560; labelName: "Set_Lang_Ranking_UI_Title"; sample: "Rankings"; size: 46 }
    KitButton {
        objectName: "Button_Go_Content"
        x: 690
        y: 26
        width: 260
        height: 92
        labelName: "Set_Lang_Ranking_UI_Button_Go_Content"
        sample: "Climb!"
    }
    KitCloseButton { objectName: "Button_Close"; x: 968; y: 22 }
    Row {
        x: 27
        y: 148
        spacing: 6

        BoardTab { objectName: "Tab_Deal"; chosenName: "Get_Tab_Deal"; icon: "World/WorldBoss"; labelName: "Set_Lang_Ranking_UI_Tab_Deal"; sample: "Boss damage" }
        BoardTab { objectName: "Tab_Stage"; chosenName: "Get_Tab_Stage"; icon: "World/Stage"; labelName: "Set_Lang_Ranking_UI_Tab_Stage"; sample: "Stage" }
        BoardTab { objectName: "Tab_PvP"; chosenName: "Get_Tab_PvP"; icon: "World/Arena"; labelName: "Set_Lang_Ranking_UI_Tab_PvP"; sample: "Duels" }
        BoardTab { objectName: "Tab_Tower"; chosenName: "Get_Tab_Tower"; icon: "World/InfiniteTower"; labelName: "Set_Lang_Ranking_UI_Tab_Tower"; sample: "Tower" }
    }
    Rectangle { x: 12; y: 260; width: 1056; height: 8; radius: 4; color: "#ffb02e"; border { width: 2; color: "#2a173d" } }

    SlotParent { objectName: "Slot_Content_Ranking_Avatar"; x: 20; y: 240; width: 1040; height: 630; columns: 3; spacing: 25 }

    KitPanel {
        x: 12
        y: 856
        width: 1056
        height: screen.height - y - 208

        // The tiers of the stage ranking.
        Item {
            id: tiers

            objectName: "Tab_Content_Tier"
            visible: false
            x: 34
            y: 28
            width: 988
            height: 96

            Picture { objectName: "Set_Tier_Icon"; width: 92; height: 92; picture: "RankingUI/icon_tier_1" }
            KitText {
                objectName: "Set_Tier_Name"
                sample: "Tier B"
                x: 104
                width: 230
                height: 92
                align: Qt.AlignLeft | Qt.AlignVCenter
                shrink: true
                size: 42
            }
            Row {
                x: 344
                y: 4
                spacing: 6

                TierTab { objectName: "Tab_Button_Tier_B"; chosenName: "Get_Tier_B"; text: "B" }
                TierTab { objectName: "Tab_Button_Tier_A"; chosenName: "Get_Tier_A"; text: "A" }
                TierTab { objectName: "Tab_Button_Tier_S"; chosenName: "Get_Tier_S"; text: "S" }
            }
            KitButton {
                objectName: "Button_Stage_Reward_Guide"
                x: 690
                width: 298
                height: 94
                colour: "Blue"
                icon: "Items/Item_Diamond"
                iconSize: 54
                labelName: "Set_Lang_Ranking_UI_Stage_Reward_Info_Title"
                sample: "Rewards"
                size: 34
            }
        }
        Item {
            id: header

            x: 34
            y: tiers.visible ? 126 : 24
            width: 988
            height: 40

            component Head: KitText { height: 40; align: Qt.AlignVCenter; shrink: true; size: 26; color: "#756280" }
            Head { objectName: "Set_Lang_Ranking_UI_Header_Rank"; sample: "Place"; x: 22; width: 126; align: Qt.AlignCenter }
            Head { objectName: "Set_Lang_Ranking_UI_Header_Nickname"; sample: "Name"; x: 176; width: 400; align: Qt.AlignLeft | Qt.AlignVCenter }
            Head { objectName: "Set_Header_Point"; sample: "Stage"; x: 600; width: 356; align: Qt.AlignRight | Qt.AlignVCenter }
        }
        KitScroll {
            objectName: "Get_Ranking_Scroll_View"
            x: 34
            y: header.y + 44
            width: 1002
            height: parent.height - y - 28

            SlotParent { objectName: "Slot_Content_Ranking"; width: 984; height: implicitHeight; columns: 1; spacing: 10 }
        }
        KitText {
            objectName: "Set_Notice"
            sample: ""
            x: 90
            y: header.y + 100
            width: parent.width - 180
            height: 220
            align: Qt.AlignCenter
            wrap: true
            shrink: true
            size: 40
        }
    }
    // The player's own entry, which stays visible while the list scrolls. Hidden in tiers that the player isn't in.
    KitLadderRow {
        visible: name !== ""
        x: 26
        y: screen.height - 188
        width: 1028
        height: 156
        own: true
        placeName: "Set_My_Ranking"
        placeSample: "1204"
        nameName: "Set_My_Nickname"
        nameSample: "Dawn Squire"
        scoreName: "Set_My_Point"
        scoreSample: "3-17"
    }

    // The daily reward for the player's rank in his tier.
    Item {
        objectName: "Window_Stage_Reward"
        visible: false
        anchors.fill: parent

        KitBlackWall {}
        KitPopup {
            isLow: true
            width: 860
            height: 860
            titleName: "Set_Lang_Ranking_UI_Win_Stage_Reward_Title"
            titleSample: "Today's reward"

            Picture { x: -4; y: -36; width: parent.width + 8; height: 470; picture: "Kit/Stage_5" }
            Picture { x: parent.width / 2 - 235; y: -36; width: 470; height: 470; picture: "Effect/Glow/Gold" }
            Picture { objectName: "Set_Stage_Reward_Background"; x: parent.width / 2 - 130; y: 20; width: 260; height: 260; picture: "Slot/Grade_3" }
            Picture { objectName: "Set_Stage_Reward_Icon"; x: parent.width / 2 - 105; y: 45; width: 210; height: 210; picture: "Items/Item_Diamond" }
            SlotParent { objectName: "Slot_Content_Stage_Reward_More"; x: parent.width / 2 + 154; y: 124; width: 200; height: implicitHeight; columns: 1 }
            Label {
                objectName: "Set_Stage_Reward_Amount"
                sample: "1500"
                y: 300
                width: parent.width
                height: 110
                align: Qt.AlignCenter
                size: 84
                color: "#fffbd6"
                lowerColor: "#ffc23a"
            }
            KitText {
                objectName: "Set_Stage_Reward_Stage_Level"
                sample: "Tier B, place 12: today's reward"
                y: 448
                width: parent.width
                height: 108
                align: Qt.AlignCenter
                wrap: true
                shrink: true
                size: 38
            }
            KitButton {
                objectName: "Button_Stage_Reward_Claim"
                x: 20
                y: parent.height - 156
                width: parent.width - 40
                height: 148
                colour: "Yellow"
                labelName: "Set_Lang_Ranking_UI_Win_Stage_Reward_Btn"
                sample: "Claim"
                size: 60
            }
        }
    }

    Item {
        objectName: "Window_Stage_Reward_Guide"
        visible: false
        anchors.fill: parent

        KitBlackWall { objectName: "Button_Stage_Reward_Guide_Close_Back" }
        KitPopup {
            isLow: true
            width: 960
            height: 1300
            titleName: "Set_Lang_Ranking_UI_Win_Stage_Reward_Guide_Title"
            titleSample: "Rewards of the tiers"

            Row {
                x: (parent.width - width) / 2
                spacing: 8

                component RewardTab: KitTab { width: 200; size: 46 }
                RewardTab { objectName: "Button_Reward_Tier_B"; chosenName: "Get_Reward_Tier_B"; text: "B" }
                RewardTab { objectName: "Button_Reward_Tier_A"; chosenName: "Get_Reward_Tier_A"; text: "A" }
                RewardTab { objectName: "Button_Reward_Tier_S"; chosenName: "Get_Reward_Tier_S"; text: "S" }
            }
            KitScroll {
                y: 104
                width: parent.width
                height: parent.height - y - 250

                SlotParent { objectName: "Slot_Content_Stage_Reward_List"; width: 884; height: implicitHeight; columns: 1; spacing: 10; padding: 6 }
            }
            KitText {
                objectName: "Set_Lang_Stage_Reward_Guide_Notice"
                sample: "Your place when the day begins counts."
                y: parent.height - 236
                width: parent.width
                height: 90
                align: Qt.AlignCenter
                wrap: true
                shrink: true
                size: 30
            }
            KitButton {
                objectName: "Button_Win_Stage_Reward_Guide_Close"
                x: (parent.width - width) / 2
                y: parent.height - 134
                width: 420
                height: 126
                colour: "Blue"
                labelName: "Set_Lang_Ranking_UI_Button_Win_Stage_Reward_Guide_Close"
                sample: "Close"
                size: 46
            }
        }
    }
}
