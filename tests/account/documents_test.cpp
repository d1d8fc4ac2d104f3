#include <gtest/gtest.h>

#include <algorithm>
#include <type_traits>

#include "account/documents/copy_history.h"
#include "account/documents/device_change.h"
#include "account/documents/document_repair.h"
#include "account/documents/player_documents.h"
#include "engine/engine.h"
#include "engine/json.h"
#include "engine/preferences.h"

namespace Tessera {
namespace {

DocumentTables Tables() {
  DocumentTables tables;
  tables.buffs = {"Buff_Gold", "Buff_Exp"};
  tables.activeSkills = {"Item_Skill_Active_01"};
  tables.passiveSkills = {"Item_Skill_Passive_01"};
  tables.goldAbilities = {"Ability_Gold_AttackStat"};
  tables.statPointAbilities = {"Ability_Stat_Point_AttackStat"};
  tables.artifacts = {"Item_Artifact_01"};
  tables.collectionMaterials = {"Item_MonsterA_Drop_001"};
  tables.dailyQuests = {"Daily_1"};
  tables.achievements = {"Achieve_1"};
  tables.dungeons = {"Dungeon_Gold"};
  tables.equipment = {{"Item_Weapon_01", ItemTypeEnum::Weapon, true},
                      {"Item_Weapon_02", ItemTypeEnum::Weapon, false}};
  return tables;
}

// Gives each empty list and dictionary an entry and raises the numbers, as if the player had played.
template <class T>
void PlaySome(T& part) {
  if constexpr (RecordType<T>) {
    T::VisitFields(part, [](std::string_view, auto& field) { PlaySome(field); });
  } else if constexpr (requires { part.value(); }) {
    PlaySome(part ? *part : part.emplace());
  } else if constexpr (requires { typename T::mapped_type; }) {
    if (part.empty()) part[{}];
    for (auto&& [key, entry] : part) PlaySome(entry);
  } else if constexpr (requires { part.emplace_back(); }) {
    if (part.empty()) part.emplace_back();
  } else if constexpr (std::is_same_v<T, int>) {
    ++part;
  }
}

TEST(DocumentRepair, CompletesANewDocumentAndChangesNothingTheSecondTime) {
  PlayerData player;
  RepairPlayerData(player, Tables(), 3);
  const PlayerTitleData& title = *player.PlayerTitleUseData;
  EXPECT_EQ(title.ServerNo, 3);
  EXPECT_EQ(title.GachaCountUseList->size(), size_t(EnumCount<GachaEnum>()));
  EXPECT_TRUE(title.PetEquipSlotDic->empty());
  EXPECT_EQ(player.QuestUseData->AccumulateDic->size(), size_t(EnumCount<QuestConditionTargetEnum>()));
  EXPECT_EQ(player.ClassCardPlayUseData->ClassCardPresetDic->size(), 5u);
  EXPECT_EQ((*player.SkillPlayUseData->ActiveSkillPresetDic.Find(3)).size(), 5u);
  const auto& equipment = *player.PlayerInventoryUseData->EquipmentInventoryDic;
  EXPECT_TRUE(equipment.Find("Item_Weapon_01")->IsEquip);
  EXPECT_EQ(equipment.Find("Item_Weapon_02")->Amount, 0);

  PlaySome(player);
  PlayerData again = player;
  RepairPlayerData(again, Tables(), 4);
  EXPECT_TRUE(again == player);
  PlayerData read;
  ASSERT_TRUE(FromJson(ToJson(player), read));
  EXPECT_TRUE(read == player);
}

// A document from an older version of the game gets the same new entries as a new document.
TEST(DocumentRepair, AddsNewTableEntriesToAnOldDocument) {
  DocumentTables larger = Tables();
  larger.equipment.push_back({"Item_Armor_01", ItemTypeEnum::Armor, true});
  for (auto* keys : {&larger.buffs, &larger.activeSkills, &larger.passiveSkills, &larger.goldAbilities,
                     &larger.statPointAbilities, &larger.artifacts, &larger.dailyQuests, &larger.achievements,
                     &larger.dungeons})
    keys->push_back(keys->front() + "_Next");
  PlayerData old, fresh;
  RepairPlayerData(old, Tables(), 1);
  RepairPlayerData(old, larger, 1);
  RepairPlayerData(fresh, larger, 1);
  const auto sortedCharacters = [](const PlayerData& player) {  // new entries may be in another order
    std::string text = ToJson(player);
    std::ranges::sort(text);
    return text;
  };
  EXPECT_TRUE(sortedCharacters(old) == sortedCharacters(fresh));
}

TEST(DocumentRepair, RemovesOnlySkillsAndGearThatNoLongerExist) {
  PlayerData player;
  RepairPlayerData(player, Tables(), 1);
  player.PlayerTitleUseData->ItemBuffList->front().DailyUseCount = 3;
  player.PlayerTitleUseData->PetEquipSlotDic.reset();
  auto& skills = *player.PlayerInventoryUseData->SkillInventoryDic;
  skills["Item_Skill_Active_99"];
  skills["Item_Skill_Special"];
  auto& equipment = *player.PlayerInventoryUseData->EquipmentInventoryDic;
  equipment["Item_Ring_01"];
  std::vector<ActiveSkillRowData>& slots = player.SkillPlayUseData->ActiveSkillPresetDic[2];
  for (const char* skill : {"Item_Skill_Active_99", "Item_Skill_Active_01"})
    slots.push_back({.IsUse = true, .SkillItemKey = skill});
  slots.erase(slots.begin(), slots.begin() + 4);
  const PlayerData before = player;

  RepairPlayerData(player, Tables(), 1);
  EXPECT_FALSE(skills.Has("Item_Skill_Active_99"));
  EXPECT_TRUE(skills.Has("Item_Skill_Special"));
  EXPECT_FALSE(equipment.Has("Item_Ring_01"));
  ASSERT_EQ(slots.size(), 5u);
  EXPECT_FALSE(slots[1].IsUse);
  EXPECT_TRUE(slots[2].IsUse);
  EXPECT_EQ(player.PlayerTitleUseData->PetEquipSlotDic->size(), 3u);
  EXPECT_EQ(player.PlayerTitleUseData->ItemBuffList->front().DailyUseCount, 3);

  // If the tables couldn't be read, skills and blessings stay.
  PlayerData withoutTables = before;
  RepairPlayerData(withoutTables, {}, 1);
  EXPECT_EQ(withoutTables.PlayerInventoryUseData->SkillInventoryDic,
            before.PlayerInventoryUseData->SkillInventoryDic);
  EXPECT_EQ(withoutTables.PlayerTitleUseData->ItemBuffList, before.PlayerTitleUseData->ItemBuffList);
}

// While one device isn't used, the player may play many times on another. The unused device's copy must still
// be recognised as an older state of the same progress. Otherwise the player would have to choose between the
// two copies.
TEST(CopyHistory, RecognisesAnOldCopyAfterManyRunsOnAnotherDevice) {
  const Engine engine{{}};
  const auto play = [](PlayerData& player, const char* device) {
    GamePreferences().SetText("DeviceId", device);
    BeginRun(player);
    CountSave(player);
  };
  PlayerData player;
  play(player, "tablet");
  const PlayerData ofTablet = player;
  for (int day = 0; day < 12; ++day) play(player, "phone");
  EXPECT_TRUE(IsContained(ofTablet, player));
  EXPECT_FALSE(IsContained(player, ofTablet));
}

TEST(CopyHistory, PurchasesAreDeliveredAgainOnlyIfTheChosenCopyLacksThem) {
  PlayerData chosen, refused;
  chosen.PlayerInventoryUseData.emplace().PurchasePaidList = {{"gems", "first"}};
  refused.PlayerInventoryUseData.emplace().PurchasePaidList = {{"gems", "first"}, {"gems", "second"}};
  Settle(chosen, refused);
  const std::vector<PaidPurchaseData> expected = {{"gems", "first", true}, {"gems", "second", false}};
  EXPECT_EQ(chosen.PlayerInventoryUseData->PurchasePaidList, expected);
}

TEST(DeviceChange, IsAllowedWarnedOrRefused) {
  using enum DeviceChangeVerdict::Answer;
  const DateTime now = DateTime::Utc({2026, 5, 6, 12});
  struct Case {
    const char* name;
    const char* lastDevice;
    double minutesAgo;  // since the last change of device; 0 if there was none
    int count;
    DeviceChangeVerdict::Answer answer;
    bool isWarned, isOver;
  };
  const Case cases[] = {
      {"first change", "", 0, 0, Allowed, false, false},
      {"same device too soon", "here", 5, 1, WaitSameDevice, false, false},
      {"same device after ten minutes", "here", 10, 1, Allowed, false, false},
      {"another device soon after", "there", 5, 1, Allowed, false, false},
      {"third change of the day", "there", 30, 2, Allowed, true, false},
      {"sixth change within the hour", "there", 30, 5, WaitHour, true, false},
      {"sixth change after an hour", "there", 61, 5, Allowed, true, true},
      {"the count restarts on a new day", "there", 13 * 60, 5, Allowed, false, false},
      {"last change in the future, after a wrong clock", "here", -30, 5, Allowed, true, true},
  };
  for (const Case& c : cases) {
    SCOPED_TRACE(c.name);
    TotalUserInfo record{"id", c.lastDevice, "", c.count};
    if (c.minutesAgo) record.DeviceChangeLastDateTime = now.AddSeconds(-60 * c.minutesAgo).ToDateTimeText();
    const DeviceChangeVerdict verdict = JudgeDeviceChange(record, "here", now);
    EXPECT_EQ(verdict.answer, c.answer);
    EXPECT_EQ(verdict.isWarned, c.isWarned);
    EXPECT_EQ(verdict.isOver, c.isOver);
  }
}

}  // namespace
}  // namespace Tessera
