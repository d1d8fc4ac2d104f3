#include "contents/general_boss/general_boss_screen.h"

#include "account/documents/get_data.h"
#include "account/documents/user_info_records.h"
#include "battle/monsters/monster_table.h"
#include "battle/stage/stage_start.h"
#include "contents/general_boss/general_boss_rules.h"
#include "contents/general_boss/general_boss_table.h"
#include "core/screens/alert.h"
#include "core/screens/key_texts.h"
#include "core/screens/ui_manager.h"
#include "core/sound/sound_manager.h"
#include "engine/scene_object.h"
#include "growth/families.h"
#include "items/popups/item_alerts.h"
#include "quests/unlocks.h"

namespace Tessera {

void GeneralBossUIManager::OnInit() {
  SetKeyTexts(*this);
  ButtonUIDic[ButtonEnum::Button_Close].OnClick.Add({this, &GeneralBossUIManager::OnCloseUI});
  ButtonUIDic[ButtonEnum::Button_Challenge].OnClick.Add(
      [] { StageStartSystem::OnStart(StageEnum::GeneralBoss); });
  ButtonUIDic[ButtonEnum::Button_Reward_Claim].OnClick.Add(
      {this, &GeneralBossUIManager::OnRewardClaimButtonClick});
  ButtonUIDic[ButtonEnum::Button_Guide].OnClick.Add(
      [] { Alert::Help::Key("Lang_Content_General_Boss_Guide"); });
  const GeneralBossInfo* boss = ContentGeneralBossSystem::GetGeneralBossInfo();
  const MonsterInfo* look = boss ? MonsterDataInfoSystem::GetMonsterInfo(boss->Boss_Key) : nullptr;
  Image* figure = GetObjectUIDic[GetObjectEnum::Get_Avatar].Get<Image>();
  if (look && figure) figure->Set(look->Monster_Image_Address);
}

void GeneralBossUIManager::OnOpenUI() {
  if (OpenCheckSystem::IsNotYetOpenAndNotice("Content_General_Boss")) return;
  OnRefreshUI();
  SoundManager::GetInstance().PlaySys.OnBGMBridgePlayLoop("Sound_Menu_Content");
  ShowScreen(*this);
}

void GeneralBossUIManager::OnCloseUI() {
  if (!IsOpenUI()) return;
  SoundManager::GetInstance().PlaySys.OnBGMBridgeStop();
  HideScreen(*this);
}

void GeneralBossUIManager::OnRefreshUI() {
  using namespace ContentGeneralBossSystem;
  TextUIDic[TextEnum::Set_Player_Nickname].Set(GetData::UserInfo()->DisplayNickname);
  ImageUIic[ImageEnum::Set_Player_Class].Set(AbilityFamilySystem::GetPlayerFamilyIcon());
  const double best = GetMyBestRecord(), goal = GetNextGoalDamage();
  TextUIDic[TextEnum::Set_Best_Record].Set(GetWord::ShortNumber(best));
  TextUIDic[TextEnum::Set_Next_Step].Set(
      GetWord::Key("Lang_Content_General_Boss_Step", {std::to_string(GetNextStepLevel())}));
  TextUIDic[TextEnum::Set_Next_Goal_Record].Set(GetWord::ShortNumber(goal));
  ImageUIic[ImageEnum::Set_Next_Slider].SetFill(best / goal);
  ImageUIic[ImageEnum::Set_Next_Reward_Icon].Set(GetRewardIcon());
  TextUIDic[TextEnum::Set_Next_Reward_Amount].Set(std::to_string(GetNextRewardAmount()));
  ButtonUIDic[ButtonEnum::Button_Reward_Claim].SetInteractable(IsRewardClaimTrue());
}

void GeneralBossUIManager::OnRewardClaimButtonClick() {
  const ItemList reward = ContentGeneralBossSystem::OnClaimNextStep();
  if (reward.empty()) return;
  Alert::ItemGet::ToastList(reward);
  OnRefreshUI();
}

}  // namespace Tessera
