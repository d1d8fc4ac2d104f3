import Larkspire

KitSetMember { icon: "Items/Item_Skill_Active_02" }
