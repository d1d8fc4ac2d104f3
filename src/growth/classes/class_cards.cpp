#include "growth/classes/class_cards.h"

#include <algorithm>
#include <cmath>

#include "account/documents/get_data.h"
#include "account/save_load_manager.h"
#include "core/data/custom_log.h"
#include "core/data/find_or_report.h"
#include "core/data/setting_sto.h"
#include "core/numbers/get_chance.h"
#include "core/numbers/number_system.h"
#include "core/text/get_word.h"
#include "engine/numbers.h"
#include "engine/random.h"
#include "engine/run_data.h"
#include "growth/classes/class_grades.h"
#include "growth/growth_records.h"
#include "items/summon/draw_chances.h"
#include "stats/stat_manager.h"
#include "stats/stat_texts.h"

namespace Tessera {

namespace {

constexpr double kKeptFractions = 10'000;  // stat values are cut off after four decimals
constexpr int64_t kDiceUntilSave = 3000;

ClassCardPresetData* Preset(int presetNo) {
  auto& presets = GetData::PlayerClassCard()->ClassCardPresetDic;
  return presets ? presets->Find(presetNo) : nullptr;
}

int PresetInUse() {
  return GetData::PlayerClassCard()->UsePresetNo;
}

void Warn(std::string_view who, int classLevel, int presetNo) {
  CustomLog::DevelopWarning(std::string(who) + " Fault > " + std::to_string(classLevel) + "/" +
                            std::to_string(presetNo));
}

template <class Test>
int64_t CountOpenCards(Test test) {
  const ClassCardPresetData* preset = Preset(PresetInUse());
  if (!preset) return 0;
  return std::ranges::count_if(preset->ClassCardDataDic, [&](const auto& card) {
    return AbilityClassGradeSystem::IsClear(card.second.ClassLevel) && test(card.second);
  });
}

struct DiceSinceSave {
  int64_t resetCount = 0;
};

}  // namespace

// --- The cards

ClassCardRowData* AbilityClassGradeDataInfoSystem::GetClassCardPresetData(int classLevel) {
  ClassCardPresetData* preset = Preset(PresetInUse());
  if (!preset) {
    Warn("GetClassCardPresetData", classLevel, PresetInUse());
    return nullptr;
  }
  ClassCardRowData* card = preset->ClassCardDataDic.Find(classLevel);
  return card ? card : GetAddNewClassCardDataToDic(PresetInUse(), classLevel);
}

ClassCardRowData* AbilityClassGradeDataInfoSystem::GetAddNewClassCardDataToDic(int presetNo, int classLevel) {
  ClassCardPresetData* preset = Preset(presetNo);
  if (!preset) {
    Warn("GetAddNewClassCardDataToDic", classLevel, presetNo);
    return nullptr;
  }
  ClassCardRowData& card = preset->ClassCardDataDic[classLevel];
  card = {.ClassLevel = classLevel};
  return &card;
}

const ClassCardStatInfo* AbilityClassGradeDataInfoSystem::GetClassCardStatInfo(std::string_view cardStatKey) {
  return FindOrReport(AbilitySTO::GetInstance().ClassCardStatInfoDic, cardStatKey,
                      "GetClassCardStatInfo Fault Key : ");
}

std::string AbilityClassGradeDataInfoSystem::GetClassCardSetIcon(std::string_view statKey) {
  const ClassCardStatInfo* info = GetClassCardStatInfo(statKey);
  return info ? info->Icon_Address : "";
}

std::string AbilityClassGradeDataInfoSystem::GetCardStatExplain(int classLevel) {
  const ClassCardRowData* card = GetClassCardPresetData(classLevel);
  const ClassCardStatInfo* info = card ? GetClassCardStatInfo(card->CardStatKey) : nullptr;
  if (!info) return "";
  return GetWord::Key(info->Description_Language_Key) + " " +
         GetWord::UnitValue(info->StatType, card->StatValue);
}

Colour AbilityClassGradeDataInfoSystem::GetCardStatExplainColor(int classLevel) {
  constexpr Colour kWhite, kColours[] = {kWhite,        kWhite,        {.004f, 0, 1}, {.114f, .859f, .086f},
                                         {1, 0, .867f}, {1, .894f, 0}, {1, 0, 0}};
  static_assert(std::size(kColours) == size_t(EnumCount<StatGradeEnum>()));
  const ClassCardRowData* card = GetClassCardPresetData(classLevel);
  const ClassCardStatInfo* info = card ? GetClassCardStatInfo(card->CardStatKey) : nullptr;
  return info ? kColours[size_t(info->Stat_Grade_Type)] : kWhite;
}

std::vector<PopupItem> AbilityClassGradeDataInfoSystem::GetChances() {
  const auto& stats = AbilitySTO::GetInstance().ClassCardStatInfoDic;
  std::vector<double> rates;
  for (const auto& [key, info] : stats) rates.push_back(info.Choice_Rate);
  std::vector<PopupItem> chances;
  for (const auto& [key, info] : stats)
    chances.push_back(
        {.icon = info.Icon_Address,
         .ground = "Slot/Grade_" + std::to_string(int(info.Stat_Grade_Type) - 1),
         .amount = InPercent(info.Choice_Rate, rates),
         .name = GetWord::Key(info.Description_Language_Key) + "\n" +
                 GetWord::Key("Lang_Default_Range", {NumberSystem::Decimal(info.Stat_Min * 100, 2),
                                                     GetWord::UnitValue(info.StatType, info.Stat_Max)})});
  return chances;
}

int64_t AbilityClassGradeDataInfoSystem::GetResetCardSlotNeedItemAmount() {
  return Times(SettingSTO::GetInstance().ClassCardSetNeedItemAmount,
               1 + CountOpenCards([](const ClassCardRowData& card) { return card.IsLock; }));
}

Price AbilityClassGradeDataInfoSystem::GetClassCardSetNeedItem() {
  return {SettingSTO::GetInstance().ClassCardSetNeedItemKey, GetResetCardSlotNeedItemAmount()};
}

// --- Checks

bool AbilityClassGradeCheckSystem::IsCardLock(int classLevel) {
  const ClassCardPresetData* preset = Preset(PresetInUse());
  if (!preset) {
    Warn("IsCardLock", classLevel, PresetInUse());
    return true;
  }
  const ClassCardRowData* card = preset->ClassCardDataDic.Find(classLevel);
  return card && card->IsLock;
}

bool AbilityClassGradeCheckSystem::IsAllCardLock() {
  return CountOpenCards([](const ClassCardRowData& card) { return !card.IsLock; }) == 0;
}

// The key of a card's stat contains a capital S only if the stat's grade is S or SS.
bool AbilityClassGradeCheckSystem::IsHaveSetWaitCardForSS() {
  return CountOpenCards([](const ClassCardRowData& card) {
           return !card.IsLock && card.IsUse && card.CardStatKey.find('S') != std::string::npos;
         }) > 0;
}

// --- Presets, locks and rerolls

void AbilityClassGradeCardSettingSystem::OnChangePresetProcess(int presetNo) {
  GetData::PlayerClassCard()->UsePresetNo = presetNo;
  StatManager::GetInstance().WaitBattleDataSys.SetWaitBattleDataAndPower(true);
}

void AbilityClassGradeCardSettingSystem::OnCardLock(int classLevel) {
  if (auto* card = AbilityClassGradeDataInfoSystem::GetClassCardPresetData(classLevel)) card->IsLock = true;
}

void AbilityClassGradeCardSettingSystem::OnCardUnLock(int classLevel) {
  if (auto* card = AbilityClassGradeDataInfoSystem::GetClassCardPresetData(classLevel)) card->IsLock = false;
}

void AbilityClassGradeCardStatRandomSystem::OnCardAbilityRandomSettingProcess() {
  ClassCardPresetData* preset = Preset(PresetInUse());
  if (!preset) return CustomLog::DevelopWarning("OnSettingCardAbility Fault");
  const auto& stats = AbilitySTO::GetInstance().ClassCardStatInfoDic;
  std::vector<std::string_view> keys;
  std::vector<double> rates;
  for (const auto& [key, info] : stats) {
    keys.push_back(key);
    rates.push_back(info.Choice_Rate);
  }
  for (const auto& [slot, card] : preset->ClassCardDataDic) {
    if (card.IsLock || !AbilityClassGradeSystem::IsClear(card.ClassLevel)) continue;
    const int drawn = GetChance::WeightRandomIndex(rates);
    if (drawn < 0) return CustomLog::ErrorStop("OutRandomPick Fault");
    const ClassCardStatInfo& info = *stats.Find(keys[size_t(drawn)]);
    SetStatToCard(preset->PrisetNo, slot, keys[size_t(drawn)],
                  Chance().Between(info.Stat_Min, info.Stat_Max));
  }
}

void AbilityClassGradeCardStatRandomSystem::SetStatToCard(int presetNo, int cardSlotKey,
                                                          std::string_view cardStatKey, double statValue) {
  ClassCardPresetData* preset = Preset(presetNo);
  if (!preset) return CustomLog::ErrorStop("OutRandomPick Fault");
  ClassCardRowData* card = preset->ClassCardDataDic.Find(cardSlotKey);
  if (!card) return;
  card->CardStatKey = cardStatKey;
  card->StatValue = std::floor(statValue * kKeptFractions) / kKeptFractions;
  card->IsUse = true;
  ++card->SetCount;
}

void AbilityClassGradeCardResetForceSaveSystem::OnCheckAndSave(int64_t diceCount) {
  int64_t& resetCount = RunData<DiceSinceSave>().resetCount;
  resetCount = Plus(resetCount, diceCount);
  if (resetCount <= kDiceUntilSave) return;
  SaveLoadManager::GetInstance().ServerPlayerDataSaveSys.Save("ClassCardResetSave");
  resetCount = 0;
}

}  // namespace Tessera
