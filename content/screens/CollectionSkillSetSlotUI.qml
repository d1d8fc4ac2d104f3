import Larkspire

KitSet { upgradeName: "Set_Lang_Collection_Skill_Set_Slot_UI_Button_Upgrade" }
