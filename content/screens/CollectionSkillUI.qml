import Larkspire

KitSets {
    id: sets

    tabs: [
        KitIconTab {
            objectName: "Tab_Button_Active_Skill"
            width: 250
            icon: "Items/Item_Skill_Active_02"
            chosenName: "Get_Tab_Button_Active_Skill"
            labelName: "Set_Lang_Collection_Skill_UI_Tab_Button_Active_Skill"
            sample: "Attacks"
        },
        KitIconTab {
            objectName: "Tab_Button_Passive_Skill"
            width: 250
            icon: "Items/Item_Skill_Passive_01"
            chosenName: "Get_Tab_Button_Passive_Skill"
            labelName: "Set_Lang_Collection_Skill_UI_Tab_Button_Passive_Skill"
            sample: "Talents"
        }
    ]

    // Fills the page of passive skills, which have only one set.
    KitPageFiller { list: sets.entries; picture: "Speaker/Bix" }
}
