// The table of the sounds' files. SoundKeyEnum has only some of its keys, and only a test uses it.
#pragma once

#include <string>

#include "engine/enum_names.h"
#include "engine/ordered_map.h"
#include "engine/resources.h"

namespace Tessera {

NAMED_ENUM(SoundKeyEnum, Sound_Menu_Intro, Sound_Main_BGM, Sound_Boss_BGM, Sound_Menu_Content,
           Sound_Menu_Story, Sound_Player_Die, Sound_Class_Challenge_Victory, Sound_Victory,
           Sound_Effect_Ui_Touch, Sound_Hit1, Sound_Hit2, Sound_Hit3, Sound_Get_Hit, Sound_Boss_Die,
           Sound_Monster_Die, Sound_Other_Player_Join, Sound_Item_Success, Sound_Item_Fail,
           Sound_Item_Pick_Up, Sound_Skill_Ready, Sound_Effect_Stat_Up_Button, Sound_Effect_Level_Up,
           Sound_Ui_Button_Click, Sound_Item_Open, Sound_Item_Upgrade, Sound_Roulette, Sound_Skill_01,
           Sound_Skill_02, Sound_Skill_03, Sound_Skill_04, Sound_Skill_05, Sound_Skill_06, Sound_Skill_07,
           Sound_Skill_08, Sound_Skill_09, Sound_Skill_10_1, Sound_Skill_10_2, Sound_Skill_11,
           Sound_Skill_12_1, Sound_Skill_12_2, Sound_Skill_13, Sound_Skill_14, Sound_Skill_15_1,
           Sound_Skill_15_2, Sound_Spin_Button_Push, Sound_Spin_Play, Sound_Spin_Get_Gold)

struct SoundInfo {
  std::string Audio_Address;  // file in the game's sound folder, without extension
  bool Takes_Rise = false;    // in a quick series, each start plays the next take (TakeOrder::Rising)
  double Series_Pause = .4;   // Takes_Rise: seconds without a start after which the series begins again
  double Pause = 0;           // minimum seconds between two starts; a start before that is skipped
  RECORD_FIELDS(Audio_Address, Takes_Rise, Series_Pause, Pause)
};

struct SoundSTO : Table<SoundSTO> {
  static constexpr std::string_view kName = "SoundSTO";
  OrderedMap<std::string, SoundInfo> Dic;
  RECORD_FIELDS(Dic)
};

}  // namespace Tessera
