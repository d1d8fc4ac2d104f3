import QtQuick
import Larkspire

Item {
    id: slot

    readonly property bool isOneOfFew: parent?.columns === 2

    width: isOneOfFew ? 466 : 306
    height: isOneOfFew ? 365 : 290

    KitTile {
        width: slot.width
        height: slot.height
        objectName: "Skill_Info_Button"
        groundName: "Set_Ground"
        iconName: "Set_Item_Icon"
        icon: "Items/Item_Skill_Active_02"
        nameName: "Set_Skill_Name"
        nameSample: "Thunder Ring"
        levelName: "Set_Skill_Level"
        levelSample: "Lv.34"
        wornName: "Get_Equip_Panel"
        newName: "Get_New_Icon"
        lockName: "Set_Lock"
    }
}
