// An item of a set: its level, and its progress towards the level that the set requires.
import QtQuick
import Larkspire

KitSlot {
    width: 206
    groundName: "Set_Background"
    iconName: "Set_Icon"
    icon: "Items/Item_Weapon_17"
    frameName: "Set_Frame"
    levelName: "Set_Level"
    levelSample: "Lv.34"
    gaugeName: "Set_Level_Fill"
    countName: "Set_Level_Condition"
    countSample: "34/40"
    lockName: "Get_Not_Yet"
}
