#include "account/documents/document_repair.h"

#include <algorithm>

#include "account/documents/player_documents.h"
#include "items/summon/draw_records.h"

namespace Tessera {

namespace {

using Keys = std::vector<std::string>;

// Whether a table no longer has a key. False if `keys` is empty, because then the table wasn't read.
bool IsGone(const Keys& keys, std::string_view key) {
  return !keys.empty() && std::ranges::find(keys, key) == keys.end();
}
bool Contains(const std::string& key, std::string_view word) {
  return key.find(word) != std::string::npos;
}

template <class T>
T& Ensure(std::optional<T>& part) {
  return part ? *part : part.emplace();
}

// Adds an entry for each key that has none yet.
template <class Entries, class Make>
void AddMissing(Entries& entries, const Keys& keys, Make make) {
  for (const std::string& key : keys)
    if (!entries.Has(key)) entries[key] = make(key);
}

ItemInventoryData NewItem(const std::string& key, ItemTypeEnum type) {
  ItemInventoryData item;
  item.ItemKey = key;
  item.ItemType = type;
  return item;
}

void RepairTitle(PlayerTitleData& title, const DocumentTables& tables, int serverNo) {
  if (title.ServerNo == 0) title.ServerNo = serverNo;
  auto& draws = Ensure(title.GachaCountUseList);
  for (int kind = 0; kind < EnumCount<GachaEnum>(); ++kind)
    if (std::ranges::find(draws, GachaEnum(kind), &GachaCountData::GachaType) == draws.end())
      draws.push_back({GachaEnum(kind)});

  auto& buffs = Ensure(title.ItemBuffList);
  for (const std::string& key : tables.buffs)
    if (std::ranges::find(buffs, key, &BuffData::BuffKey) == buffs.end()) buffs.emplace_back().BuffKey = key;
  buffs.remove_if([&](const BuffData& buff) { return IsGone(tables.buffs, buff.BuffKey); });

  Ensure(title.GachaLevelRewardClaimRecordList);
  Ensure(title.PetSummonCountList);
  Ensure(title.PostboxUseList);
  Ensure(title.PostboxPushRecordList);
  Ensure(title.ChatBanUserIdList);
  Ensure(title.NewDayList);
  Ensure(title.StageTierDailyRewardList);
  if (!title.PetEquipSlotDic) title.PetEquipSlotDic = {{0, ""}, {1, ""}, {2, ""}};

  auto& abilities = Ensure(title.AbilityInventoryDic);
  const auto ability = [](AbilityInventoryEnum type) {
    return [type](const std::string& key) { return AbilityInventoryData{key, type}; };
  };
  AddMissing(abilities, tables.goldAbilities, ability(AbilityInventoryEnum::Gold));
  AddMissing(abilities, tables.statPointAbilities, ability(AbilityInventoryEnum::StatPoint));
}

void RepairSkills(PlayerInventoryData& inventory, const DocumentTables& tables) {
  auto& skills = Ensure(inventory.SkillInventoryDic);
  AddMissing(skills, tables.passiveSkills,
             [](const std::string& key) { return NewItem(key, ItemTypeEnum::PassiveSkill); });
  AddMissing(skills, tables.activeSkills,
             [](const std::string& key) { return NewItem(key, ItemTypeEnum::ActiveSkill); });
  skills.RemoveIf([&](const std::string& key, const ItemInventoryData&) {
    if (Contains(key, "Active")) return IsGone(tables.activeSkills, key);
    return Contains(key, "Passive") && IsGone(tables.passiveSkills, key);
  });
}

// Adds missing presets and slots, and clears slots whose skill is no longer in the game.
void RepairPresets(SkillPlayData& skills, const DocumentTables& tables) {
  skills.OnInit();
  for (auto& [preset, slots] : skills.ActiveSkillPresetDic)
    for (ActiveSkillRowData& slot : slots)
      if (slot.IsUse && IsGone(tables.activeSkills, slot.SkillItemKey)) slot.OnClear();
  if (!skills.ActiveSkillPresetDic.Has(skills.PresetUseNumber)) skills.PresetUseNumber = 1;
}

void RepairEquipment(PlayerInventoryData& inventory, const DocumentTables& tables) {
  auto& equipment = Ensure(inventory.EquipmentInventoryDic);
  for (const DocumentTables::Equipment& row : tables.equipment) {
    if (equipment.Has(row.key)) continue;
    ItemInventoryData& item = equipment[row.key] = NewItem(row.key, row.type);
    item.Level = 1;
    item.Amount = row.isFirst;
    item.IsGet = item.IsEquip = row.isFirst;
  }
  // Removes rings and necklaces: the game has no such gear.
  equipment.RemoveIf([](const std::string& key, const ItemInventoryData&) {
    return Contains(key, "Ring_") || Contains(key, "Necklace_");
  });
}

void RepairInventory(PlayerInventoryData& inventory, const DocumentTables& tables) {
  Ensure(inventory.ItemInventoryDic);
  Ensure(inventory.PurchaseRecordList);
  if (!inventory.SkinInventoryDic) {
    const std::string key = "Item_Skin_Player_Default";
    ItemInventoryData& skin = inventory.SkinInventoryDic.emplace()[key] = NewItem(key, ItemTypeEnum::Skin);
    skin.Amount = 1;
    skin.IsGet = skin.IsEquip = true;
  }
  Ensure(inventory.SkinWeaponInventoryDic);
  Ensure(inventory.PetInventoryDic);
  Ensure(inventory.PetFairyInventoryList);
  Ensure(inventory.PartnerInventoryDic);
  Ensure(inventory.PartnerWeaponInventoryList);
  Ensure(inventory.PartnerWeaponEquipList);
  RepairSkills(inventory, tables);
  RepairEquipment(inventory, tables);

  auto& artifacts = Ensure(inventory.ArtifactInventoryDic);
  AddMissing(artifacts, tables.artifacts,
             [](const std::string& key) { return NewItem(key, ItemTypeEnum::Artifact); });
  artifacts.RemoveIf(
      [&](const std::string& key, const ItemInventoryData&) { return IsGone(tables.artifacts, key); });
}

void RepairQuests(QuestData& quests, const DocumentTables& tables) {
  const auto quest = [](const std::string& key) {
    QuestCheckData check;
    check.QuestKey = key;
    check.QuestGoalLevel = 1;
    return check;
  };
  AddMissing(Ensure(quests.DailyQuestDic), tables.dailyQuests, quest);
  AddMissing(Ensure(quests.AchieveQuestDic), tables.achievements, quest);
  Ensure(quests.GuideQuestClearList);
  Ensure(quests.GuideQuestPlayUseData);
  Ensure(quests.GuideFromNowOnDic);
  Ensure(quests.DailyFromNowOnDic);
  Ensure(quests.GuideQuestRepeatPlayUseData);
  auto& counts = Ensure(quests.AccumulateDic);
  for (int target = 0; target < EnumCount<QuestConditionTargetEnum>(); ++target) {
    const std::string_view name = EnumName(QuestConditionTargetEnum(target));
    if (!counts.Has(name)) counts[name].QuestConditionTargetType = QuestConditionTargetEnum(target);
  }
}

void RepairContents(ContentPlayData& contents, const DocumentTables& tables) {
  Ensure(contents.StoryClearEpisodeKeyList);
  Ensure(contents.GeneralBossRecordUseData);
  Ensure(contents.wantedRecordUseData);
  AddMissing(Ensure(contents.DungeonRecordDic), tables.dungeons,
             [](const std::string& key) { return DungeonPlayData{key}; });
  Ensure(contents.WorldBossLocalRecordUseData);
  Ensure(Ensure(contents.ArenaRecordUseData).SeasonRankRecordList);
}

void RepairCollections(CollectionPlayData& collections, const DocumentTables& tables) {
  if (!collections.CollectionMaterialInventoryDic)
    AddMissing(collections.CollectionMaterialInventoryDic.emplace(), tables.collectionMaterials,
               [](const std::string& key) { return CollectionMaterialRowData{key}; });
  Ensure(collections.CollectionProductInventoryDic);
  Ensure(collections.CollectionEquipmentDic);
  Ensure(collections.CollectionSkillDic);
}

}  // namespace

void RepairPlayerData(PlayerData& player, const DocumentTables& tables, int serverNo) {
  RepairTitle(Ensure(player.PlayerTitleUseData), tables, serverNo);
  Ensure(player.MainStagePlayUseData);
  RepairInventory(Ensure(player.PlayerInventoryUseData), tables);
  RepairPresets(Ensure(player.SkillPlayUseData), tables);
  RepairQuests(Ensure(player.QuestUseData), tables);
  if (auto& cards = Ensure(player.ClassCardPlayUseData); !cards.ClassCardPresetDic) {
    auto& presets = cards.ClassCardPresetDic.emplace();
    for (int preset = 1; preset <= 5; ++preset) presets[preset].PrisetNo = preset;
  }
  EventData& events = Ensure(player.EventUseData);
  Ensure(events.ExchangeRecordDic);
  Ensure(events.BoardRouletteRewardGetList);
  RepairContents(Ensure(player.ContentPlayUseData), tables);
  RepairCollections(Ensure(player.CollectionPlayUseData), tables);
  Ensure(player.BuffPlayUseData);
  Ensure(player.PostPlayPlayUseData);
}

}  // namespace Tessera
