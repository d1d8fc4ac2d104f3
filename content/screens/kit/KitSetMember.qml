// One of the things in a set: its own level, and how far it has come towards the one that the set asks for.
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
