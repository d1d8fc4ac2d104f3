// Tests skills: how the player learns, upgrades and equips them.
#include "account/documents/get_data.h"
#include "account/documents/inventory_records.h"
#include "battle/stage/progress_records.h"
#include "battle/units/player_entity.h"
#include "battle/world_manager.h"
#include "core/screens/ui_manager.h"
#include "game/game_fixture.h"
#include "growth/collection/set_rules.h"
#include "growth/growth_records.h"
#include "items/item_adding.h"
#include "items/item_holdings.h"
#include "skills/active_skill_bar.h"
#include "skills/player_skill_component.h"
#include "skills/skill_data_info.h"
#include "skills/skill_effect_texts.h"
#include "skills/skill_enchant_screen.h"
#include "skills/skill_equip_screen.h"
#include "skills/skill_presets.h"
#include "stats/player_battle_data.h"
#include "stats/sources/collection_stats.h"

namespace Tessera {
namespace {

constexpr std::string_view kThunder = "Item_Skill_Active_02", kBlades = "Item_Skill_Active_03";
constexpr std::string_view kMastery = "Item_Skill_Passive_01";

class Skills : public GameTest {
 protected:
  Skills() {
    EXPECT_TRUE(isPlaying);
    game->Run(1);
    stage = 60;  // three slots are open
  }
  void HoldStones(int64_t amount) {
    ItemToInventorySystem::OnAddItemToInventory("Item_Skill_Stone", 0);
    ItemGetInventorySystem::GetItemInventoryData("Item_Skill_Stone")->Amount = amount;
  }
  void Learn(std::string_view key, int level) {
    ItemInventoryData& skill = *SkillDataInfoSystem::GetSkillInventoryData(key);
    skill.Level = level;
    skill.IsGet = level > 0;
  }
  int64_t Price(std::string_view key) {
    return SkillDataInfoSystem::GetSkillUpgradeNeedItemList(key).front().Amount;
  }

  const bool isPlaying = game->StartToPlay();  // comes first: the members below need a player
  SkillEnchantUIManager& page = Screen<SkillEnchantUIManager>();
  SkillEquipUIManager& presets = Screen<SkillEquipUIManager>();
  int& stage = GetData::PlayerMainStageData()->StageLevel;
};

TEST_F(Skills, AHeldButtonBuysLevelsUntilTheStonesAreSpent) {
  int64_t stones = 0;
  for (int level = 0; level < 3; ++level) {
    Learn(kMastery, level);
    stones += Price(kMastery);
  }
  Learn(kMastery, 0);
  HoldStones(stones + 1);
  const double before = StatPlayerBattleDataSetSystem::GetNormalBattleData().NormalDamage;

  page.OnOpenUI(kMastery);
  Button& button = page.ButtonUIDic["Upgrade_Button"];
  button.OnPointerDown.Raise();
  for (int frame = 0; frame < 60; ++frame) game->RunFrame(1. / 60);
  button.OnPointerUp.Raise();
  EXPECT_EQ(SkillDataInfoSystem::GetSkillLevel(kMastery), 3);
  EXPECT_TRUE(SkillCheckSystem::IsGet(kMastery));
  EXPECT_EQ(ItemGetInventorySystem::GetItemAmount("Item_Skill_Stone"), 1);
  ItemToInventorySystem::OnAddItemToInventory("Item_Skill_Stone", 4);  // as if earned in the fight
  game->RunFrame(1. / 60);
  EXPECT_TRUE(page.NeedItemSlotList[0].TextUIDic["Set_Item_Count"].Get().starts_with("5/"));
  EXPECT_GT(StatPlayerBattleDataSetSystem::GetNormalBattleData().NormalDamage, before);

  const int maxLevel = SkillDataInfoSystem::GetMaxLevel(kMastery);
  Learn(kMastery, maxLevel);
  HoldStones(1'000'000'000);
  page.OnRefreshUI();
  page.OnUpgrade();
  EXPECT_EQ(SkillDataInfoSystem::GetSkillLevel(kMastery), maxLevel);
}

TEST_F(Skills, FillTheFirstFreeSlotAndReachTheFightWhenTheScreenCloses) {
  for (const std::string_view key : {kThunder, kBlades}) Learn(key, 1);
  const auto skillIn = [](int preset, int slot) {
    const ActiveSkillRowData& row = SkillPresetSystem::GetPresetSlotData(preset, slot);
    return row.IsUse ? row.SkillItemKey : "";
  };
  presets.OnOpenUI(1);
  presets.OnEquipButtonClick(kThunder);
  presets.OnEquipButtonClick(kThunder);                // already equipped
  presets.OnEquipButtonClick("Item_Skill_Active_05");  // not learned
  presets.OnEquipButtonClick(kBlades);
  presets.OnUnEquipButtonClick(0);
  EXPECT_EQ(skillIn(1, 0), "");
  EXPECT_EQ(skillIn(1, 1), kBlades);
  presets.OnEquipButtonClick(kThunder);
  EXPECT_EQ(skillIn(1, 0), kThunder);

  // The fight keeps using the active preset, whichever was edited last.
  presets.OnTabChange(2);
  presets.OnEquipButtonClick(kBlades);
  presets.OnCloseUI();
  const auto& inPlay = WorldManager::GetInstance().PlayerEnt->PlayerSkillCom->ActiveSkillPlayList;
  ASSERT_EQ(inPlay.size(), 5u);
  EXPECT_EQ(inPlay[0].SkillItemKey, kThunder);
  EXPECT_EQ(inPlay[1].SkillItemKey, kBlades);

  // A locked slot isn't filled.
  for (int n = 4; n <= 7; ++n) Learn("Item_Skill_Active_0" + std::to_string(n), 1);
  for (int n = 4; n <= 7; ++n)
    SkillActiveSlotSystem::OnEquipToSlot("Item_Skill_Active_0" + std::to_string(n), 1);
  EXPECT_NE(skillIn(1, 2), "");
  EXPECT_EQ(skillIn(1, 3), "");
}

TEST_F(Skills, ThePresetButtonSwitchesThroughAllPresets) {
  ActiveSkillUIManager& bar = Screen<ActiveSkillUIManager>();
  Learn(kBlades, 1);
  SkillActiveSlotSystem::OnEquipToSlot(kBlades, 3);
  const auto& inPlay = WorldManager::GetInstance().PlayerEnt->PlayerSkillCom->ActiveSkillPlayList;
  for (const int preset : {2, 3, 1}) {
    bar.ButtonUIDic["Button_Preset"].Click();
    EXPECT_EQ(bar.TextUIDic["Set_Preset_Number"].Get(), std::to_string(preset));
    ASSERT_EQ(inPlay.size(), size_t(SkillPlayData::kSlots)) << preset;
    EXPECT_EQ(inPlay[0].IsUse, preset == 3);
    game->Run(1.5);  // until the button works again
  }
}

TEST_F(Skills, ShowTheirNumbersInTheirTexts) {
  for (const auto& [key, info] : SkillSTO::GetInstance().ActiveDic) Learn(key, 9);
  const auto text = &SkillEffectTextSystem::GetSkillLevelEffectText;
  for (const auto& [key, skill] : *GetData::PlayerInventoryData()->SkillInventoryDic) {
    EXPECT_FALSE(text(key, 9).empty()) << key;
    EXPECT_EQ(text(key, 9).find('{'), std::string::npos) << text(key, 9);
  }
  EXPECT_NE(text(kThunder, 9), text(kThunder, 10));
  EXPECT_NE(text(kMastery, 10).find("22%"), std::string::npos) << text(kMastery, 10);

  page.OnOpenUI(kMastery);
  EXPECT_EQ(page.TextUIDic["Set_Now_Effect"].Get(), "-") << "the skill isn't learned yet";
  EXPECT_EQ(page.TextUIDic["Set_Next_Effect"].Get(), text(kMastery, 1));
}

TEST_F(Skills, TheWeakestSkillLimitsTheLevelOfItsSet) {
  constexpr std::string_view kSet = "Collection_Skill_Passive_01";
  const std::vector<std::string>& keys =
      SkillCollectionInfoSystem::GetCollectionInfo(kSet)->Collection_Item_Keys;
  const struct {
    int setLevel, skillLevel, weakest;
    bool isPossible;
  } cases[] = {
      {0, 10, 9, false}, {0, 10, 10, true}, {1, 40, 19, false}, {1, 20, 20, true}, {2, 40, 40, true}};
  for (const auto& [setLevel, skillLevel, weakest, isPossible] : cases) {
    (*GetData::PlayerCollectionData()->CollectionSkillDic)[kSet].Level = setLevel;
    for (const std::string& key : keys) Learn(key, skillLevel);
    Learn(keys.back(), weakest);
    EXPECT_EQ(SkillCollectionCheckSystem::IsPossibleUpgrade(kSet), isPossible) << setLevel << ", " << weakest;
  }
  const double before = StatPlayerBattleDataSetSystem::GetNormalBattleData().NormalDamage;
  SkillCollectionRecordSystem::OnUpgradeToRecord(kSet);
  StatSkillCollectionStatToDicSystem::SetCalculateToDic();
  EXPECT_GT(StatPlayerBattleDataSetSystem::GetNormalBattleData().NormalDamage, before);
}

}  // namespace
}  // namespace Tessera
