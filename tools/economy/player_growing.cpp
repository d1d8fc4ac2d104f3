#include <algorithm>
#include <cmath>
#include <initializer_list>
#include <utility>
#include <vector>

#include "account/documents/get_data.h"
#include "account/documents/player_documents.h"
#include "battle/stage/quick_idle_reward.h"
#include "battle/stage/stage_start.h"
#include "battle/units/player_entity.h"
#include "battle/world_manager.h"
#include "companions/skins/skin_data.h"
#include "companions/skins/skin_maker.h"
#include "core/data/setting_sto.h"
#include "core/screens/ui_manager.h"
#include "economy/player_tools.h"
#include "economy/simulated_player.h"
#include "economy/strength.h"
#include "growth/abilities/ability_data.h"
#include "growth/abilities/ability_screen.h"
#include "growth/abilities/ability_tables.h"
#include "growth/classes/class_cards.h"
#include "growth/classes/class_grades.h"
#include "growth/classes/class_tab.h"
#include "growth/collection/collection_materials.h"
#include "growth/collection/collection_products.h"
#include "growth/collection/set_screen.h"
#include "growth/relics/artifacts.h"
#include "items/gear/batch_merge.h"
#include "items/gear/equip_enchant_screen.h"
#include "items/gear/equipment.h"
#include "items/item_adding.h"
#include "items/item_holdings.h"
#include "items/summon/draw_chances.h"
#include "items/summon/draw_play.h"
#include "items/summon/level_rewards.h"
#include "items/summon/reveal_screen.h"
#include "quests/guide/guide_bar.h"
#include "quests/unlocks.h"
#include "skills/active_skill_bar.h"
#include "skills/player_skill_component.h"
#include "skills/skill_data_info.h"
#include "skills/skill_enchant_screen.h"
#include "skills/skill_equip_screen.h"
#include "skills/skill_presets.h"
#include "stats/buffs.h"
#include "stats/player_level.h"
#include "stats/sources/growth_stats.h"

namespace Tessera {

namespace {

constexpr std::string_view kPoint = "Item_Stat_Point", kDice = "Item_Stat_Dice",
                           kSkillStone = "Item_Skill_Stone";
constexpr std::string_view kSkills[] = {
    "Item_Skill_Active_02",  "Item_Skill_Active_04",  "Item_Skill_Active_06",
    "Item_Skill_Active_08",  "Item_Skill_Active_10",  "Item_Skill_Passive_01",
    "Item_Skill_Passive_02", "Item_Skill_Passive_03", "Item_Skill_Passive_04"};
constexpr int kFirstWall = 13;  // about the stage at which the guide introduces summons

// Returns the key of the equipped piece of the same kind.
std::string WornLike(std::string_view itemKey) {
  const ItemTypeEnum kind = EquipmentTypeOf(itemKey);
  const auto& pieces = *InventoryOf(kind);
  return std::ranges::find_if(
             pieces,
             [kind](const auto& piece) { return piece.second.ItemType == kind && piece.second.IsEquip; })
      ->first;
}

}  // namespace

// Starts every blessing for an advertisement, unless it is running or has reached its daily limit.
void EconomyPlayer::TakeBlessings() {
  if (!manner_.watchesAds) return;
  for (const auto& [key, blessing] : BuffSTO::GetInstance().BuffInfoDic)
    if (!BuffPlayDataSystem::IsOverDailyLimit(key)) BuffStartSystem::OnSetAddPlayItemBuff(key);
}

void EconomyPlayer::TakeLevels() {
  AbilityInventoryOnButtonSystem& buttons = Screen<AbilityInventoryUIManager>().AbilityInventoryOnButtonSys;
  while (!PlayerLevelSystem::IsMaxLevel() && PlayerLevelSystem::IsLevelUp()) buttons.OnLevelUpButton();
  Screen<AbilityInventoryUIManager>().UpgradePerCount = int(Held(kPoint));
  if (Held(kPoint) > 0) buttons.OnStatPointAbilityUpgradeButton("Ability_Stat_Point_AttackStat");
}

void EconomyPlayer::Train() {
  const int64_t before = Held(kGold);
  // Up to a tenth of the gold goes into higher gold gain, which pays off later.
  for (int levels = 100; manner_.training == Training::BestValue && levels > 0; levels /= 2) {
    Screen<AbilityInventoryUIManager>().UpgradePerCount = levels;
    while (AbilityGoldSystem::GetRemainToMaxLevel("Ability_Gold_GetGoldPerStat", levels) == levels &&
           PriceOf("Ability_Gold_GetGoldPerStat", levels) < (Held(kGold) - before * 9 / 10))
      Screen<AbilityInventoryUIManager>().AbilityInventoryOnButtonSys.OnGoldAbilityUpgradeButton(
          "Ability_Gold_GetGoldPerStat");
  }
  while (TrainOnce()) {
  }
  const int64_t paid = before - Held(kGold);
  spent_[std::string(kGold)] += double(paid);
}

// Buys some levels of the ability that `manner_.training` prefers. Returns false if he can't afford them or
// there is nothing left to train.
bool EconomyPlayer::TrainOnce() {
  const double now = std::log(HeroStrength::BlowOf(HeroStrength::Sum()));
  double best = 0;
  int64_t bestPrice = 0;
  std::string_view choice;
  for (const auto& [key, ability] : AbilitySTO::GetInstance().GoldUpDic) {
    AbilityInventoryData& trained = *GetData::PlayerTitleData()->AbilityInventoryDic->Find(key);
    const int levels = std::min(ability.Upgrade_Max_Level - trained.Level, 1 + trained.Level / 50);
    if (levels <= 0 || !CanTrain(key)) continue;
    if (manner_.training == Training::AttackOnly && key != kAttack) continue;
    const int64_t price = PriceOf(key, levels);
    double worth = 1. / double(price);
    if (manner_.training == Training::BestValue) {
      trained.Level += levels;
      StatAbilityInventorySystem::SetGoldAbilityCalculateToDic();
      worth *= std::log(HeroStrength::BlowOf(HeroStrength::Sum())) - now;
      trained.Level -= levels;
    }
    if (worth <= best) continue;
    best = worth;
    bestPrice = price;
    choice = key;
    Screen<AbilityInventoryUIManager>().UpgradePerCount = levels;
  }
  StatAbilityInventorySystem::SetGoldAbilityCalculateToDic();
  if (choice.empty() || bestPrice > Held(kGold)) return false;
  Screen<AbilityInventoryUIManager>().AbilityInventoryOnButtonSys.OnGoldAbilityUpgradeButton(choice);
  return true;
}

// Raises the active skills that he uses and the passive ones evenly.
void EconomyPlayer::RaiseSkills() {
  SkillEnchantUIManager& page = Screen<SkillEnchantUIManager>();
  const int64_t before = Held(kSkillStone);
  for (;;) {
    const std::string_view key = *std::ranges::min_element(kSkills, {}, SkillDataInfoSystem::GetSkillLevel);
    if (SkillCheckSystem::IsMax(key) || !SkillCheckSystem::IsUpgradePossible(key)) break;
    page.SelectedSkillItemKey = key;
    page.OnUpgrade();
  }
  spent_[std::string(kSkillStone)] += double(before - Held(kSkillStone));
}

void EconomyPlayer::EquipSkills() {
  SkillEquipUIManager& presets = Screen<SkillEquipUIManager>();
  const GuideGoal goal = GuideGoal::Current();
  const bool isAsked = goal.target == QuestConditionTargetEnum::Equip_Skill_Count && !goal.isReached;
  if (isAsked || SkillActiveSlotSystem::IsHaveEmptySlot(1)) {
    presets.OnOpenUI(1);
    for (const std::string_view key : kSkills)
      if (IsActiveSkill(key)) presets.OnEquipButtonClick(key);
    presets.OnCloseUI();
  }
  const PlayerSkillComponent& skills = *WorldManager::GetInstance().PlayerEnt->PlayerSkillCom;
  if (!skills.IsUseAutoSkill && Level() >= SettingSTO::GetInstance().AutoSkillConditionLevel)
    Screen<ActiveSkillUIManager>().ButtonUIDic["Auto_Skill_Button"].Click();
}

// Buys two hours' loot once a day and spends the rest on summons, in fixed shares for relics and for each
// kind of gear. While the guide asks for gear, he summons no relics.
void EconomyPlayer::SpendDiamonds() {
  const auto day = int64_t(Days());
  if (day > lastLoot_ && IsOpen("Quick_Idle_Reward")) {
    const int64_t before = Held(kDiamond);
    Screen<QuickIdleRewardUIManager>().ButtonUIDic["Button_Use"].Click();
    game_.Run(.1);
    spent_[std::string(kDiamond)] += double(before - Held(kDiamond));
    lastLoot_ = day;
  }
  // Diamonds bought with money, in addition to those earned by playing.
  constexpr double kFreeADay = 4000;
  const double passed = Days() - std::exchange(paidUntil_, Days());
  if (const auto bought = int64_t((manner_.income - 1) * kFreeADay * passed); bought > 0)
    ItemToInventorySystem::OnAddItemToInventory(kDiamond, bought);
  CountDiamonds("purchases");

  if (Stage() >= kFirstWall) {
    for (const auto& [pool, info] : ItemGachaSTO::GetInstance().InfoDic) {
      if (!manner_.watchesAds || ItemGachaAdCountSystem::IsAdGachaDailyLimitOverTrue(pool) ||
          ItemGachaAdCountSystem::GetAdGachaDelayTime(pool) > 0)
        continue;
      AdGachaPlayUISystem::OnAdShowComplete(pool);
      Screen<GachaUIManager>().OnSkip();
    }
    while (DrawOnce()) {
    }
    Screen<GachaUIManager>().OnCloseUI();
    for (const auto& [reward, info] : ItemGachaSTO::GetInstance().LevelRewardInfoDic)
      if (ItemGachaLevelRewardSystem::IsLevelPass(reward)) ItemGachaLevelRewardSystem::OnClaim(reward);
    CountDiamonds("summon levels");
  }
}

// Buys the smallest offer of a pool, such as ten pieces of gear. Returns false if he can't afford it.
bool EconomyPlayer::DrawOnce() {
  constexpr double kRelics = 1.5;  // diamonds for relics, for each diamond spent on one kind of gear
  using enum QuestConditionTargetEnum;
  const GuideGoal goal = GuideGoal::Current();
  const bool asksForGear = goal.target == Gacha_Weapon_Count || goal.target == Gacha_Equip_Count;
  std::string_view choice;
  double least = 0;
  for (const auto& [pool, info] : ItemGachaSTO::GetInstance().InfoDic) {
    const bool isRelics = ItemGachaSystem::IsArtifact(pool);
    if (isRelics && ((asksForGear && !goal.isReached) || ItemGachaArtifactSystem::IsAllMaxLevel())) continue;
    const double share = drawnFor_[pool] / (isRelics ? kRelics : 1);
    if (!choice.empty() && share >= least) continue;
    choice = pool;
    least = share;
  }
  const int64_t price = ItemGachaSystem::GetGachaNeedAmount(choice, GachaCountEnum::Type1);
  if (price > Held(kDiamond)) return false;
  GachaPlayUISystem::OnGacha(choice, GachaCountEnum::Type1);
  Screen<GachaUIManager>().OnSkip();
  drawnFor_[std::string(choice)] += double(price);
  spent_[std::string(kDiamond)] += double(price);
  return true;
}

// Merges what he can, and upgrades one piece of each kind evenly. A new piece takes over only if it is so
// much better that it will soon be the stronger one.
void EconomyPlayer::UseGear() {
  constexpr int kMuchBetter = 3;
  EquipEnchantUIManager& page = Screen<EquipEnchantUIManager>();
  const int64_t stones = Held(kEnchantStone), mithril = Held(kMithril);
  std::vector<std::string> raised;
  for (const ItemTypeEnum kind : kGear) {
    BatchMergeUISystem::OnBatchMerge(kind);
    std::string& key = raised_[kind];
    for (const auto& [itemKey, piece] : *InventoryOf(kind)) {
      if (piece.ItemType != kind || !piece.IsGet) continue;
      if (key.empty() || ItemEquipmentSystem::GetEquipInfo(itemKey)->Index_No >=
                             ItemEquipmentSystem::GetEquipInfo(key)->Index_No + kMuchBetter)
        key = itemKey;
    }
    raised.push_back(key);
  }
  const auto wealth = [] { return Held(kEnchantStone) + Held(kMithril); };
  for (int64_t before = -1; before != wealth();) {
    before = wealth();
    for (const std::string& key : raised) {
      page.CurrentItemKey = key;
      page.OnItemUpgradeButton();
      page.OnEnchantButtonClick();
    }
  }
  spent_[std::string(kEnchantStone)] += double(stones - Held(kEnchantStone));
  spent_[std::string(kMithril)] += double(mithril - Held(kMithril));

  for (const std::string& key : raised) {
    if (ItemEquipmentSystem::IsEquip(key)) continue;
    const double before = HeroStrength::BlowOf(HeroStrength::Sum());
    const std::string worn = WornLike(key);
    page.CurrentItemKey = key;
    page.OnItemEquipButton();
    if (HeroStrength::BlowOf(HeroStrength::Sum()) >= before) continue;
    page.CurrentItemKey = worn;
    page.OnItemEquipButton();
  }
}

void EconomyPlayer::MergeRelics() {
  for (const auto& [key, info] : ArtifactSTO::GetInstance().Dic)
    while (Held(key) > 0 && !ItemArtifactSystem::IsMaxLevel(key)) ItemArtifactMergeSystem::OnMerge(key);
}

// Fights the next guardian as soon as that is allowed, but waits for kBetweenExams after a lost fight.
void EconomyPlayer::RaiseClass() {
  int stage = 0;
  if (Played() < nextExam_ || AbilityClassGradeCheckSystem::IsFullClear() ||
      !AbilityClassGradeCheckSystem::IsCorrectConditionStageLevel(stage))
    return;
  const int grade = GetData::PlayerTitleData()->ClassGradeLevel;
  StageStartSystem::OnStart(StageEnum::ClassChallenge);
  FightToTheEnd(StageEnum::ClassChallenge);
  if (GetData::PlayerTitleData()->ClassGradeLevel == grade) nextExam_ = Played() + kBetweenExams;
}

// Rolls the class cards again until all have a certain quality, then goes for the next higher one. With the
// last dice he accepts the lowest quality.
void EconomyPlayer::RollCards() {
  constexpr double kQualities[] = {1.3, 1.5, 1.7, 2.1, 3.2};
  constexpr int kLastRolls = 5;
  auto& page = *Screen<AbilityInventoryUIManager>().Object().GetInChildren<AbilityClassTabUIEntity>();
  const auto& presets = *GetData::PlayerClassCard()->ClassCardPresetDic;
  const int64_t before = Held(kDice);
  page.ClassChallengeSettingUISys.OnRefreshUI();
  const auto rollUntilAllHave = [&](double quality, int rollsKept) {
    for (;;) {
      for (const auto& [grade, card] : presets.Find(1)->ClassCardDataDic)
        card.StatValue >= quality ? AbilityClassGradeCardSettingSystem::OnCardLock(grade)
                                  : AbilityClassGradeCardSettingSystem::OnCardUnLock(grade);
      if (AbilityClassGradeCheckSystem::IsAllCardLock()) return;
      if (Held(kDice) <= rollsKept * AbilityClassGradeDataInfoSystem::GetResetCardSlotNeedItemAmount() ||
          MissingFor(AbilityClassGradeDataInfoSystem::GetClassCardSetNeedItem()))
        return;
      page.ClassCardResetButtonUISys.OnClassCardReset();
      // If the game asks whether to give up a great card, he agrees, and the reroll follows in this frame.
      game_.RunFrame(GameSession::kFrame);
    }
  };
  for (const double quality : kQualities) rollUntilAllHave(quality, kLastRolls);
  rollUntilAllHave(kQualities[0], 0);
  spent_[std::string(kDice)] += double(before - Held(kDice));
}

// Spends trophies first on treasures and the goods needed for them, then on the trophies' own pages.
void EconomyPlayer::FillAlbum() {
  for (CollectionSetsScreen* sets : std::initializer_list<CollectionSetsScreen*>{
           &Screen<CollectionEquipmentUIManager>(), &Screen<CollectionSkillUIManager>()})
    for (const auto& [key, set] : sets->SetItemSlotDic) sets->OnUpgradeButtonClick(key);
  const CollectionSTO& table = CollectionSTO::GetInstance();
  if (IsOpen("Collection_Product"))
    for (const auto& [key, product] : table.CollectionProductInfoDic) {
      for (const ItemInventoryData& item : CollectionProductDataInfoSystem::GetProductRecipeItemList(key))
        while (!CollectionProductCheckSystem::IsMaxLevel(key) && Held(item.ItemKey) < item.Amount &&
               table.CollectionInventoryProductInfoDic.Has(item.ItemKey) &&
               CollectionInventoryProductDataInfoSystem::IsMakePossible(item.ItemKey))
          CollectionInventoryProductDataInfoSystem::OnMakeInventoryProduct(item.ItemKey);
      if (CollectionProductCheckSystem::IsMakePossible(key))
        CollectionProductUpgradeSystem::OnMakeProduct(key);
    }
  if (!IsOpen("Content_Collection")) return;
  for (const auto& [key, page] : table.CollectionMaterialInfoDic)
    while (CollectionMaterialUpgradeSystem::IsUpgradePossible(key)) {
      spent_[key] += double(CollectionMaterialUpgradeSystem::GetMaterialUpgradeNeedAmount(
          key, CollectionDataInfoSystem::GetMaterialLevel(key)));
      CollectionMaterialUpgradeSystem::OnUpgradeMaterial(key);
    }
}

// Makes every look that he lacks, if his level allows it and he can pay for it.
void EconomyPlayer::VisitTailor() {
  SkinMakerUIManager& tailor = Screen<SkinMakerUIManager>();
  for (const auto& [key, look] : SkinSTO::GetInstance().SkinMakerInfoDic) {
    if (Level() < look.Level_Condition || SkinCheckSystem::IsHaveInventory(key)) continue;
    if (!ItemGetInventorySystem::IsEnoughItemList(SkinInfoDataSystem::GetSkinMakerRecipeList(key))) continue;
    tailor.OnOpenUI(key);
    tailor.OnMakeButtonClick();
  }
}

}  // namespace Tessera
