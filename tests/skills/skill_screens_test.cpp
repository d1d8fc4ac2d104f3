// Tests skills: how the player learns, upgrades and equips them.
#include "account/documents/get_data.h"
#include "account/documents/inventory_records.h"
#include "account/documents/title_records.h"
#include "battle/stage/progress_records.h"
#include "battle/units/player_entity.h"
#include "battle/world_manager.h"
#include "core/data/setting_sto.h"
#include "core/screens/ui_manager.h"
#include "engine/scene_object.h"
#include "game/game_fixture.h"
#include "game/pause.h"
#include "growth/collection/set_rules.h"
#include "growth/growth_records.h"
#include "items/item_adding.h"
#include "items/item_holdings.h"
#include "quests/quest_info.h"
#include "skills/active_skill_bar.h"
#include "skills/player_skill_component.h"
#include "skills/skill_data_info.h"
#include "skills/skill_effect_texts.h"
#include "skills/skill_enchant_screen.h"
#include "skills/skill_equip_screen.h"
#include "skills/skill_inventory_screen.h"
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
  ActiveSkillUIManager& bar = Screen<ActiveSkillUIManager>();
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
  EXPECT_EQ(QuestAccumulateRecordSystem::GetAccumulateData(QuestConditionTargetEnum::Skill_Up_Count), 3);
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
  EXPECT_TRUE(page.GetObjectUIDic["Get_Max_Lock"].IsActiveSelf());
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
  game->Run(.2);
  EXPECT_TRUE(bar.SlotEntityList[1]->ImageUIic["Set_Skill_Icon"].Get().ends_with(kBlades));

  // A locked slot isn't filled.
  for (int n = 4; n <= 7; ++n) Learn("Item_Skill_Active_0" + std::to_string(n), 1);
  for (int n = 4; n <= 7; ++n)
    SkillActiveSlotSystem::OnEquipToSlot("Item_Skill_Active_0" + std::to_string(n), 1);
  EXPECT_NE(skillIn(1, 2), "");
  EXPECT_EQ(skillIn(1, 3), "");
}

TEST_F(Skills, ThePresetButtonSwitchesThroughAllPresets) {
  Learn(kBlades, 1);
  SkillActiveSlotSystem::OnEquipToSlot(kBlades, 3);
  const auto& inPlay = WorldManager::GetInstance().PlayerEnt->PlayerSkillCom->ActiveSkillPlayList;
  for (const int preset : {2, 3, 1}) {
    bar.ButtonUIDic["Button_Preset"].Click();
    EXPECT_EQ(bar.TextUIDic["Set_Preset_Number"].Get(), std::to_string(preset));
    ASSERT_EQ(inPlay.size(), size_t(SkillPlayData::kSlots)) << preset;
    EXPECT_EQ(inPlay[0].IsUse, preset == 3);
    bar.SlotEntityList[1]->ButtonUIDic["Add_Button"].Click();
    EXPECT_EQ(presets.SelectedPresetTabNumber, preset);
    game->Run(1.5);  // until the button works again
    EXPECT_EQ(inPlay[0].CoolTime < inPlay[0].MaxCoolTime, preset == 3) << "its skills cool down";
  }
}

TEST_F(Skills, TheListShowsWhatIsLearnedEquippedAndAffordable) {
  SkillInventoryUIManager& list = Screen<SkillInventoryUIManager>();
  SkillInventorySlotUIEntity &thunder = *list.ActiveSlotEntityDic[kThunder],
                             &blades = *list.ActiveSlotEntityDic[kBlades],
                             &mastery = *list.PassiveSlotEntityDic[kMastery];
  const auto isAffordable = [](SkillInventorySlotUIEntity& slot) {
    return slot.GetObjectUIDic["Get_New_Icon"].IsActiveSelf();
  };
  const auto isLocked = [](SkillInventorySlotUIEntity& slot) {
    return slot.ImageUIic["Set_Lock"].Object().IsActiveSelf();
  };
  const auto isEquipped = [](SkillInventorySlotUIEntity& slot) {
    return slot.GetObjectUIDic["Get_Equip_Panel"].IsActiveSelf();
  };
  const auto upgradeOnPage = [&](SkillInventorySlotUIEntity& slot) {
    slot.ButtonUIDic["Skill_Info_Button"].Click();
    page.ButtonUIDic["Upgrade_Button"].Click();
    page.OnCloseUI();
  };

  Learn(kBlades, 1);
  bar.ButtonUIDic["Button_Preset"].Click();
  SkillActiveSlotSystem::OnEquipToSlot(kBlades, 2);
  list.OnOpenUI();
  EXPECT_FALSE(isAffordable(thunder)) << "the player has no stones yet";
  list.OnCloseUI();
  HoldStones(Price(kThunder));
  list.OnOpenUI();
  EXPECT_FALSE(isLocked(blades));
  EXPECT_TRUE(isEquipped(blades));
  EXPECT_TRUE(isLocked(thunder));
  EXPECT_FALSE(isEquipped(thunder));
  EXPECT_TRUE(isAffordable(thunder));

  upgradeOnPage(thunder);
  EXPECT_FALSE(isLocked(thunder)) << "the list below the page shows the new level, too";
  EXPECT_FALSE(isAffordable(thunder)) << "the stones are spent";
  HoldStones(1'000'000'000);
  list.ButtonUIDic["Tab_Button_Passive_Skill"].Click();
  EXPECT_TRUE(isLocked(mastery));
  upgradeOnPage(mastery);
  EXPECT_FALSE(isLocked(mastery));
  Learn(kThunder, SkillDataInfoSystem::GetMaxLevel(kThunder));
  list.ButtonUIDic["Tab_Button_Active_Skill"].Click();
  EXPECT_FALSE(isAffordable(thunder)) << "it can't rise any further";
  EXPECT_TRUE(isAffordable(blades));
}

TEST_F(Skills, ArrowsLeadToTheOtherSkillsOfTheSameKind) {
  const Text& shown = page.TextUIDic["Set_Skill_Name"];
  const auto leafThrough = [&](const auto& rows) {
    std::string name;
    page.OnOpenUI(rows.begin()->first);
    for (const auto& [key, info] : rows) {
      name = SkillDataInfoSystem::GetSkillName(key);
      EXPECT_EQ(shown.Get(), name);
      page.ButtonUIDic["Right_Tab_Enchant_Button"].Click();
    }
    EXPECT_EQ(shown.Get(), name) << "nothing follows the last skill";
    page.ButtonUIDic["Left_Tab_Enchant_Button"].Click();
    EXPECT_NE(shown.Get(), name);
  };
  leafThrough(SkillSTO::GetInstance().ActiveDic);
  leafThrough(SkillSTO::GetInstance().PassiveDic);
}

TEST_F(Skills, ThePresetScreenShowsEachPresetAndOffersLearnedSkills) {
  presets.OnOpenUI(1);
  presets.OnCloseUI();  // the second opening must show the new skill
  Learn(kBlades, 1);
  presets.OnOpenUI(1);
  SkillEquipSlotUIEntity& blades = *presets.SkillEquipSlotDic[kBlades];
  EXPECT_TRUE(blades.IsOpenUI());
  EXPECT_FALSE(presets.SkillEquipSlotDic[kThunder]->IsOpenUI());
  EXPECT_FALSE(presets.PresetSlotDic[2]->GetObjectUIDic["Get_Lock"].IsActiveSelf());
  EXPECT_TRUE(presets.PresetSlotDic[3]->GetObjectUIDic["Get_Lock"].IsActiveSelf());

  SkillEquipPresetSlotUIEntity& first = *presets.PresetSlotDic[0];
  const auto isEquipped = [&] { return blades.GetObjectUIDic["Get_Equip_Panel"].IsActiveSelf(); };
  presets.ButtonUIDic["Tab_Button_Preset_2"].Click();
  blades.ButtonUIDic["Button_Equip"].Click();
  EXPECT_TRUE(isEquipped());
  EXPECT_TRUE(first.ImageUIic["Set_Skill_Icon"].Get().ends_with(kBlades));
  presets.ButtonUIDic["Tab_Button_Preset_1"].Click();
  EXPECT_FALSE(isEquipped());
  presets.ButtonUIDic["Tab_Button_Preset_2"].Click();
  EXPECT_TRUE(isEquipped());
  first.ButtonUIDic["Button_UnEquip"].Click();
  EXPECT_FALSE(isEquipped());
}

TEST_F(Skills, ATappedSkillIsCastOnceAndCoolsDown) {
  Learn(kThunder, 1);
  ActiveSkillSlotUIEntity& slot = *bar.SlotEntityList[0];
  slot.ButtonUIDic["Add_Button"].Tap();
  ASSERT_TRUE(presets.IsOpenUI());
  presets.SkillEquipSlotDic[kThunder]->ButtonUIDic["Button_Equip"].Click();
  presets.ButtonUIDic["Button_Close"].Click();
  game->Run(.2);
  EXPECT_FALSE(slot.ButtonUIDic["Add_Button"].Object().IsActiveSelf());
  EXPECT_TRUE(slot.ImageUIic["Set_Skill_Icon"].Get().ends_with(kThunder));

  const Text& count = slot.TextUIDic["Set_Skill_Cool_Time_Count"];
  Button& cast = slot.ButtonUIDic["Active_Button"];
  const auto isReady = [&] { return cast.Object().IsActiveSelf(); };
  const auto isCooling = [&] { return count.Object().IsActiveSelf(); };
  for (int i = 0; i < 2; ++i) {
    ASSERT_TRUE(isCooling());
    const double before = std::stod(count.Get());
    game->Run(2);
    EXPECT_NEAR(std::stod(count.Get()), before - 2, .2);
    ASSERT_TRUE(game->RunUntil(isReady, 60));
    game->Run(2);
    EXPECT_TRUE(isReady()) << "it isn't cast without a tap";
    cast.Tap();
    EXPECT_TRUE(slot.GetObjectUIDic["Get_Wait_Panel"].IsActiveSelf());
    ASSERT_TRUE(game->RunUntil(isCooling, 20));
  }
  EXPECT_EQ(QuestAccumulateRecordSystem::GetAccumulateData(QuestConditionTargetEnum::Skill_Use_Count), 2);
}

TEST_F(Skills, AreCastAutomaticallyFromTheChosenPresetEvenAfterARestart) {
  Learn(kThunder, 1);
  bar.ButtonUIDic["Button_Preset"].Click();
  presets.OnOpenUI(2);
  presets.OnEquipButtonClick(kThunder);
  presets.OnCloseUI();
  GetData::PlayerTitleData()->Level = SettingSTO::GetInstance().AutoSkillConditionLevel;
  game->Run(.2);
  EXPECT_FALSE(bar.ButtonUIDic["Auto_Skill_Lock_Button"].Object().IsActiveSelf());
  bar.ButtonUIDic["Auto_Skill_Button"].Click();
  EXPECT_TRUE(bar.ImageUIic["Set_Auto_Skill_On"].Object().IsActiveSelf());
  const auto isCast = [] {
    return WorldManager::GetInstance().PlayerEnt->AvatarStatusType == AvatarStatusEnum::SkillPlay;
  };
  EXPECT_TRUE(game->RunUntil(isCast, 30));
  AppPauseSystem::OnApplicationPause(true);  // phones often end paused games
  Restart();
  ASSERT_TRUE(game->StartToPlay());
  EXPECT_TRUE(game->RunUntil(isCast, 30));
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

  page.OnOpenUI(kThunder);
  EXPECT_EQ(page.TextUIDic["Set_Now_Effect"].Get(), text(kThunder, 9));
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
