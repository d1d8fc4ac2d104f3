import Larkspire

KitSets {
    tabs: [
        KitIconTab {
            objectName: "Tab_Button_Weapon"
            width: 205
            icon: "Items/Item_Weapon_20"
            chosenName: "Get_Tab_Button_Weapon"
            labelName: "Set_Lang_Collection_Equipment_UI_Tab_Button_Weapon"
            sample: "Weapons"
        },
        KitIconTab {
            objectName: "Tab_Button_Armor"
            width: 205
            icon: "Items/Item_Armor_14"
            chosenName: "Get_Tab_Button_Armor"
            labelName: "Set_Lang_Collection_Equipment_UI_Tab_Button_Armor"
            sample: "Armor"
        },
        KitIconTab {
            objectName: "Tab_Button_Glove"
            width: 205
            icon: "Items/Item_Glove_14"
            chosenName: "Get_Tab_Button_Glove"
            labelName: "Set_Lang_Collection_Equipment_UI_Tab_Button_Glove"
            sample: "Gloves"
        },
        KitIconTab {
            objectName: "Tab_Button_Helmet"
            width: 205
            icon: "Items/Item_Helmet_14"
            chosenName: "Get_Tab_Button_Helmet"
            labelName: "Set_Lang_Collection_Equipment_UI_Tab_Button_Helmet"
            sample: "Helmets"
        }
    ]
}
