#include "mainscreen/stage_list.h"

#include <algorithm>

#include "account/documents/get_data.h"
#include "battle/monsters/monster_looks.h"
#include "battle/monsters/monster_manager.h"
#include "battle/monsters/monster_table.h"
#include "battle/stage/main_stage_play.h"
#include "battle/stage/progress_records.h"
#include "battle/stage/stage_levels.h"
#include "battle/stage/stage_start.h"
#include "core/data/resource_load_system.h"
#include "core/screens/alert.h"
#include "core/screens/black_wall.h"
#include "core/screens/key_texts.h"
#include "core/screens/ui_manager.h"
#include "core/screens/ui_tools.h"
#include "core/text/get_word.h"
#include "items/item_info.h"
#include "items/item_packs.h"
#include "stats/formulas/stage_rewards.h"

namespace Tessera {

namespace {

constexpr size_t kMaxMonsters = 4;

Routine StageChangeDelay() {
  co_await Seconds(10);
}

// Returns the loot of a stage, followed by its monsters.
std::vector<StageThing> ThingsOf(int stageLevel) {
  const StageInfo* stage = StageDataInfoSystem::GetStageInfo(stageLevel);
  if (!stage) return {};
  namespace Rewards = Calculation::StageRewardConvertSystem;
  std::vector<StageThing> things{
      {GetSprite::ItemIcon("Item_Gold"),
       GetWord::ShortNumber(double(Rewards::GetStagePerToGold(stageLevel)))},
      {GetSprite::ItemIcon("Item_Exp"), GetWord::ShortNumber(double(Rewards::GetStagePerToExp(stageLevel)))}};
  for (const std::string_view stone : {"Item_Enchant_Stone", "Item_Skill_Stone"})
    things.push_back({GetSprite::ItemIcon(stone), GetWord::ItemName(stone)});

  const size_t kinds = std::min(stage->Spawn_Monster_Keys.size(), kMaxMonsters);
  for (size_t i = 0; i < kinds; ++i) {
    const MonsterInfo* monster = MonsterDataInfoSystem::GetMonsterInfo(stage->Spawn_Monster_Keys[i]);
    if (!monster) continue;
    const bool hasDrop = i < stage->Monster_Reward_Pack_Keys.size();
    things.push_back({GetSprite::Path(monster->Monster_Image_Address),
                      GetWord::Key(monster->Name_Language_Key),
                      MonsterElementalSystem::GetElementalIcon(monster->Elemental_Type),
                      hasDrop ? ItemPackSystem::GetFirstItemIcon(stage->Monster_Reward_Pack_Keys[i]) : ""});
  }
  return things;
}

}  // namespace

void StageListSlotUIEntity::Show(const StageThing& thing) {
  ImageUIic[ImageEnum::Set_Icon].Set(thing.icon);
  TextUIDic[TextEnum::Set_Name].Set(thing.name);
  ImageUIic[ImageEnum::Set_Elemental].Set(thing.element);
  ImageUIic[ImageEnum::Set_Drop_Item_Icon].Set(thing.dropIcon);
}

void StageListUIManager::OnInit() {
  for (const ButtonEnum button : {ButtonEnum::BlackWall, ButtonEnum::Close_Button})
    ButtonUIDic[button].OnClick.Add({this, &StageListUIManager::OnCloseUI});
  ButtonUIDic[ButtonEnum::Left_Button].OnClick.Add([this] { OnSetSliderRange(SelectStageLevel - 1); });
  ButtonUIDic[ButtonEnum::Right_Button].OnClick.Add([this] { OnSetSliderRange(SelectStageLevel + 1); });
  ButtonUIDic[ButtonEnum::Button_Stage_Move].OnClick.Add({this, &StageListUIManager::OnStageMoveButtonClick});
  if (auto* slider = GetObjectUIDic[GetObjectEnum::Get_Stage_Number_Slider].Get<Slider>())
    slider->OnChange.Add({this, &StageListUIManager::OnSliderChange});
  SetKeyTexts(*this);
}

void StageListUIManager::OnOpenUI() {
  if (StageDataInfoSystem::GetPlayStageType() != StageEnum::MainWorld) return;
  OnSetSliderRange(GetData::PlayerMainStageData()->PlayStageLevel);
  ShowScreen(*this);
}

void StageListUIManager::OnCloseUI() {
  HideScreen(*this);
}

// --- Choosing

void StageListUIManager::OnSetSliderRange(int selectStageLevel) {
  constexpr int kSpan = 1000;
  const int highest = std::max(1, GetData::PlayerMainStageData()->StageLevel);
  const int level = std::clamp(selectStageLevel, 1, highest);
  const int first = (level - 1) / kSpan * kSpan + 1;
  SelectStageLevel = level;
  if (auto* slider = GetObjectUIDic[GetObjectEnum::Get_Stage_Number_Slider].Get<Slider>()) {
    slider->SetRange(first, std::min(highest, first + kSpan - 1));
    slider->Set(level);
  }
  SelectStageLevel = level;  // SetRange may have moved the slider, which selects another stage
  OnRefreshUI();
  ShowAsWhole(Object());
}

void StageListUIManager::OnSliderChange(double value) {
  if (int(value) == SelectStageLevel) return;
  SelectStageLevel = int(value);
  OnRefreshUI();
}

void StageListUIManager::OnStageMoveButtonClick() {
  if (delayHandle_.IsRunning()) return Alert::FlowNotice::Key("Lang_Stage_List_UI_Alert_Wait");
  RestartRoutine(delayHandle_, StageChangeDelay(), this);
  StageChangeSystem::OnStageLevelChange(SelectStageLevel);
  StageStartSystem::OnStart(StageEnum::MainWorld);
  Screen<BlackWallUIManager>().OnOpenFadeInOutBlackWallTween(0, 1, 1);
  OnCloseUI();
}

// --- Loot and monsters

void StageListUIManager::OnRefreshUI() {
  TextUIDic[TextEnum::Set_Select_Stage_Number].Set(StageMainStageLevelSystem::GetStageName(SelectStageLevel));
  stageSlotList_.Show(SlotContentUIDic[SlotContentEnum::Slot_Content_Stage_Items], ThingsOf(SelectStageLevel),
                      [](StageListSlotUIEntity& slot, const StageThing& thing) { slot.Show(thing); });
}

}  // namespace Tessera
