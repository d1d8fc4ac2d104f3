#include "growth/abilities/ability_slot.h"

#include "account/documents/get_data.h"
#include "account/documents/title_records.h"
#include "core/screens/ui_tools.h"
#include "core/text/get_word.h"
#include "engine/run_data.h"
#include "engine/scene_object.h"
#include "growth/abilities/ability_training.h"
#include "items/item_holdings.h"
#include "items/item_info.h"
#include "quests/ability_alarms.h"
#include "stats/formulas/growth_formulas.h"
#include "stats/stat_texts.h"

namespace Tessera {

void AbilityInventorySlotUIEntity::OnInit(std::string_view key, const AbilityInfo& info) {
  AbilityKey = key;
  info_ = &info;

  TextUIDic[TextEnum::Set_Lang_Name].Set(GetWord::Key(info.Name_Language_Key));
  TextUIDic[TextEnum::Set_Lang_Max_Count].Set(
      GetWord::Key("Lang_Default_UI_Max_Level", {std::to_string(info.Upgrade_Max_Level)}));
  TextUIDic[TextEnum::Set_Max_Deco_Text].Set(GetWord::Key("Lang_Default_UI_Max"));
  ImageUIic[ImageEnum::Set_Icon].Set(info.Icon_Address);
  const std::string payment = ItemDataInfoSystem::GetItemIcon(info.Need_Item_Key);
  ImageUIic[ImageEnum::Set_Upgrade_Item_Icon].Set(payment);
  ImageUIic[ImageEnum::Set_Stat_Point_Icon].Set(payment);

  // ButtonNeed only greys out the button. AbilityInventoryOnButtonSystem refuses the press and says what is
  // missing.
  UpgradeButton().Object().Add<ButtonNeed>().OnInit(
      UpgradeButton(), [this] { return NextPurchase(AbilityKey, upgradePerCount_).Missing; });

  ImageUIic[ImageEnum::Set_Upgrade_Item_Icon].SetActive(IsGold());
  TextUIDic[TextEnum::Set_Lang_Upgrade_Cost].SetActive(IsGold());
  ImageUIic[ImageEnum::Set_Stat_Point_Icon].SetActive(false);
  TextUIDic[TextEnum::Set_Max_Deco_Text].SetActive(false);
  ImageUIic[ImageEnum::Set_Lock_Panel].SetActive(false);
}

void AbilityInventorySlotUIEntity::OnRefresh(int upgradePerCount) {
  upgradePerCount_ = upgradePerCount;
  const int level = AbilityInventoryDataSystem::GetAbilityLevel(AbilityKey);
  const bool isMax = level >= info_->Upgrade_Max_Level;
  const auto valueAt = [this](int atLevel) {
    return GetWord::UnitValue(info_->StatType,
                              Calculation::AbilityStatSystem::GetStatValue(AbilityKey, atLevel));
  };
  TextUIDic[TextEnum::Set_Lang_Slot_Level].Set(
      GetWord::Key("Lang_Default_UI_Lv_Dot", {std::to_string(level)}));
  TextUIDic[TextEnum::Set_Lang_Description].Set(GetWord::Key(
      info_->Stat_Name_Value_Lang_Key,
      {valueAt(level), isMax ? GetWord::Key("Lang_Default_UI_Max") : valueAt(level + upgradePerCount)}));
  UpgradeButton().SetInteractable(!isMax);
  ShowLock();
  ShowPrice(isMax);
}

// An ability that costs gold shows the price of `upgradePerCount_` levels. A press costs less if fewer levels
// are left. An ability that costs stat points shows their icon instead of a price.
void AbilityInventorySlotUIEntity::ShowPrice(bool isMax) {
  ImageUIic[ImageEnum::Set_Stat_Point_Icon].SetActive(!IsGold() && !isMax);
  TextUIDic[TextEnum::Set_Max_Deco_Text].SetActive(!IsGold() && isMax);
  if (!IsGold()) return ShowDot(0, isMax);
  const int64_t price =
      Calculation::CalculationAbilityUpgradeSystem::GetUpgradeNeedItemAmount(AbilityKey, upgradePerCount_);
  TextUIDic[TextEnum::Set_Lang_Upgrade_Cost].Set(
      isMax ? GetWord::Key("Lang_Default_UI_Max")
            : GetWord::Key("Lang_Ability_Inventory_UI_Slot_Cost", {GetWord::ShortNumber(double(price))}));
  ShowDot(price, isMax);
}

void AbilityInventorySlotUIEntity::ShowDot(int64_t price, bool isMax) {
  const bool isOpen = !isMax && !IsLocked();
  if (IsGold()) {
    auto& goldWatch = RunData<AlarmAbilityMinGoldSystem>();
    return isOpen ? goldWatch.OnSetMinGoldDic(AbilityKey, price) : goldWatch.OnRemove(AbilityKey);
  }
  const bool canRise = isOpen && ItemGetInventorySystem::IsHaveItem(info_->Need_Item_Key);
  canRise ? AlarmAbilityAddNewIconAreaSystem::OnShow(AbilityKey)
          : AlarmAbilityAddNewIconAreaSystem::OnHide(AbilityKey);
}

bool AbilityInventorySlotUIEntity::IsLocked() const {
  switch (info_->Open_Condition_Type) {
    case OpenConditionEnum::None:
      return false;
    case OpenConditionEnum::Level:
      return GetData::PlayerTitleData()->Level < info_->Open_Condition_Value;
    case OpenConditionEnum::Critical_Chance_Level:
      return AbilityInventoryDataSystem::GetCriticalChanceLevel() < info_->Open_Condition_Value;
    case OpenConditionEnum::Super_Critical_Chance_Level:
      return AbilityInventoryDataSystem::GetSuperCriticalChanceLevel() < info_->Open_Condition_Value;
  }
  return false;
}

void AbilityInventorySlotUIEntity::ShowLock() {
  ImageUIic[ImageEnum::Set_Lock_Panel].SetActive(IsLocked());
  const std::string_view condition = info_->Open_Condition_Type == OpenConditionEnum::Level
                                         ? "Lang_Ability_Open_Condition_Level_N"
                                         : std::string_view(info_->Open_Condition_Language_Key);
  TextUIDic[TextEnum::Set_Lock_Level].Set(
      GetWord::Key(condition, {std::to_string(info_->Open_Condition_Value)}));
}

void AbilityInventorySlotUIEntity::OnPlayParticle() {
  Replay(GetObjectUIDic[GetObjectEnum::Get_Upgrade_Particle]);
}

}  // namespace Tessera
