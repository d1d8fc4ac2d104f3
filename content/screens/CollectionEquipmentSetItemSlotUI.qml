import Larkspire

KitSet { upgradeName: "Set_Lang_Collection_Equipment_Set_Item_Slot_UI_Button_Upgrade" }
