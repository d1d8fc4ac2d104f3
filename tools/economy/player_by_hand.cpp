#include <algorithm>
#include <utility>

#include "account/documents/get_data.h"
#include "account/documents/title_records.h"
#include "battle/stage/quick_idle_reward.h"
#include "contents/content_table.h"
#include "contents/dungeon/dungeon_rules.h"
#include "contents/wheel/wheel_rules.h"
#include "core/managers/data_manager.h"
#include "core/screens/ui_manager.h"
#include "economy/player_tools.h"
#include "economy/simulated_player.h"
#include "economy/strength.h"
#include "growth/abilities/ability_screen.h"
#include "growth/relics/artifact_table.h"
#include "items/gear/batch_merge.h"
#include "items/gear/equip_enchant_screen.h"
#include "items/gear/equipment.h"
#include "items/item_holdings.h"
#include "items/summon/draw_play.h"
#include "items/summon/reveal_screen.h"
#include "quests/guide/guide_bar.h"
#include "quests/guide/guide_quests.h"
#include "quests/quest_tracker.h"
#include "quests/unlocks.h"
#include "social/helpers/helper_summon.h"
#include "stats/stat_manager.h"

namespace Tessera {

namespace {

// Returns the value of a piece's first stat when equipped. That is enough to compare pieces of a kind,
// because they all raise the same stat.
double WornValue(const ItemInventoryData& piece) {
  const StatInfoData& row = *StatManager::GetInstance().StatGetSTOSys.GetStatInfoFirst(
      ItemEquipmentSystem::GetEquipInfo(piece.ItemKey)->Equip_Stat_Key);
  return Calculation::EquipEnchantSystem::GetEquipStatValue(piece.Level, piece.EnchantLevel, row.Start_Value,
                                                            row.Upgrade_Per);
}

}  // namespace

void EconomyPlayer::PlayGuided(double seconds) {
  constexpr double kBetweenRounds = 50, kBetweenChecks = 60;
  for (const double end = Seconds() + seconds; Seconds() < end;) {
    Hand(kLook);
    if (Played() >= nextCheck_) {
      nextCheck_ = Played() + kBetweenChecks;
      LookForOpenings();
    }
    if (FollowBar()) continue;
    if (Played() < nextRound_) continue;
    LookAround();
    nextRound_ = Played() + kBetweenRounds;
  }
}

void EconomyPlayer::Hand(double seconds) {
  for (const double end = Seconds() + seconds; Seconds() < end;) {
    game_.Run(kLook);
    Watch();
  }
}

void EconomyPlayer::LookForOpenings() {
  constexpr double kToTry = 180;
  for (const auto& [source, worth] : HeroStrength::Worths()) {
    const auto known = std::ranges::find(openings_, source, &Opening::source);
    if (known == openings_.end()) {
      if (worth > 1.001) openings_.push_back({source, Stage(), Played(), worth});
    } else if (Played() <= known->at + kToTry) {
      known->worth = worth;
    }
  }
}

// Claims the reward of the guide bar or does what it asks for. Returns true if there was something to do.
bool EconomyPlayer::FollowBar() {
  constexpr double kToRead = 4;
  if (GuideGoal::Current().isReached) {
    if (!DataManager::GetInstance().IsGuideQuestEndAndRepeatStart)
      guideGoals_.emplace_back(GuideQuestDataSystem::GetCurrentGuideQuestKey(), Played() - guideSince_);
    guideSince_ = Played();
    CountDiamonds("play");
    Screen<GuideQuestUIManager>().ButtonUIDic["Button_Check"].Click();
    CountDiamonds("guide");
    Hand(1.5 + kToRead * double(GetData::PlayerQuestData()->GuideQuestPlayUseData->DialogueKeyList.size()));
    nextTry_ = 0;
    return true;
  }
  if (Played() < nextTry_) return false;
  const auto countBefore = GuideGoal::Current().count;
  const double before = Played();
  DoAsked();
  if (GuideGoal::Current().count == countBefore) nextTry_ = Played() + 15;
  return Played() > before;
}

void EconomyPlayer::DoAsked() {
  using enum QuestConditionTargetEnum;
  const GuideGoal goal = GuideGoal::Current();
  if (const std::string_view ability = TrainingAskedBy(goal.target); !ability.empty()) {
    Hand(2);
    return TrainByHand(ability, true);
  }
  if (goal.target >= Ui_Stage_Break_Through && goal.target <= Ui_Auto_Skill) {
    Hand(2);
    QuestTracker::SetInTutorial(goal.target);
    if (goal.target == Ui_Post) {
      Hand(4);
      ClaimMails();
    }
    return;
  }
  switch (goal.target) {
    case Touch_Ranking_Count:
      Hand(3);
      QuestTracker::Set(goal.target, 1, QuestAddType::Current);
      break;
    case Current_Level:
    case Lv_Point_Up_Atk_Count:
      Hand(2);
      TakeLevels();
      break;
    case Skill_Up_Count:
      Hand(2);
      RaiseSkills();
      break;
    case Equip_Skill_Count:
      Hand(5);
      RaiseSkills();
      EquipSkills();
      break;
    case Gacha_Weapon_Count:
      DrawAsked({"Item_Gacha_Weapon"});
      break;
    case Gacha_Equip_Count:
      DrawAsked({"Item_Gacha_Weapon", "Item_Gacha_Armor", "Item_Gacha_Glove", "Item_Gacha_Helmet"});
      break;
    case Gacha_Artifact_Count:
      DrawAsked({"Item_Gacha_Artifact"});
      break;
    case Artifact_Up_Count:
      Hand(4);
      MergeRelics();
      break;
    case Enchant_Equip_Count:
      Hand(4);
      WearBest(ItemTypeEnum::Weapon);
      break;
    case Merge_Equip_Count:
      Hand(4);
      for (const ItemTypeEnum kind : kGear) BatchMergeUISystem::OnBatchMerge(kind);
      // There were too few copies to merge, so he summons more.
      if (!GuideGoal::Current().isReached && DrawByHand("Item_Gacha_Weapon"))
        Screen<GachaUIManager>().OnCloseUI();
      break;
    case Equip_Upgrade_Count:
      Hand(3);
      RaiseGearByHand(true);
      break;
    case Content_Dungeon_Count:
      for (const auto& [key, dungeon] : ContentSTO::GetInstance().DungeonInfoDic)
        if (!GuideGoal::Current().isReached && DungeonCheckSystem::IsHaveTicketItemPerCount(key, 1))
          FightNextChapter(key);
      break;
    case Gold_King_Play_Count:
      TurnWheelByHand();
      break;
    case Class_Up_Count:
      RaiseClass();
      break;
    case Class_Card_Reset_Count:
      Hand(10);
      RollCards();
      break;
    case Collection_Up_Count:
      Hand(5);
      FillAlbum();
      break;
    case Content_Tower_Count:
      climbedAt_ = 0;
      ClimbTower();
      break;
    case Content_General_Count:
      FightBossOfMonth();
      break;
    case Clear_Quest_Count:
      Hand(4);
      ClaimQuests();
      break;
    default:
      break;
  }
}

bool EconomyPlayer::DrawByHand(std::string_view pool) {
  const int64_t price = ItemGachaSystem::GetGachaNeedAmount(pool, GachaCountEnum::Type1);
  if (price > Held(kDiamond)) return false;
  GachaPlayUISystem::OnGacha(pool, GachaCountEnum::Type1);
  drawnFor_[std::string(pool)] += double(price);
  spent_[std::string(kDiamond)] += double(price);
  Hand(ItemGachaSystem::IsArtifact(pool) ? 3 : 6);
  return true;
}

void EconomyPlayer::DrawAsked(std::initializer_list<std::string_view> pools) {
  const auto drawn = [this](std::string_view pool) { return drawnFor_[std::string(pool)]; };
  while (!GuideGoal::Current().isReached && DrawByHand(*std::ranges::min_element(pools, {}, drawn))) {
  }
  Screen<GachaUIManager>().OnCloseUI();
}

// Buys as many levels per press as the gold pays for, and holds the button. With `untilReached` he stops at
// the guide's goal; otherwise he keeps half of the gold.
void EconomyPlayer::TrainByHand(std::string_view ability, bool untilReached) {
  constexpr double kPressesASecond = 8, kToChooseLevels = .7;
  if (!CanTrain(ability)) return;
  AbilityInventoryUIManager& hero = Screen<AbilityInventoryUIManager>();
  const int64_t kept = untilReached ? 0 : Held(kGold) / 2;  // for the abilities that follow
  double seconds = 0;
  for (const int levels : {100, 10, 1}) {
    if (PriceOf(ability, levels) > Held(kGold) - kept) continue;
    if (hero.UpgradePerCount != levels) seconds += kToChooseLevels;
    hero.GoldUpgradePerCountSys.OnUpgradePerChange(levels);
    for (int64_t before = -1; before != Held(kGold) && PriceOf(ability, levels) <= Held(kGold) - kept &&
                              !(untilReached && GuideGoal::Current().isReached);
         seconds += 1 / kPressesASecond) {
      before = Held(kGold);
      hero.AbilityInventoryOnButtonSys.OnGoldAbilityUpgradeButton(ability);
      spent_[std::string(kGold)] += double(before - Held(kGold));
    }
  }
  Hand(seconds);
}

void EconomyPlayer::WearBest(ItemTypeEnum kind) {
  const ItemInventoryData* best = nullptr;
  for (const auto& [key, piece] : *InventoryOf(kind))
    if (piece.ItemType == kind && piece.IsGet && (!best || WornValue(piece) > WornValue(*best)))
      best = &piece;
  if (!best || best->IsEquip) return;
  Hand(4);
  Screen<EquipEnchantUIManager>().CurrentItemKey = best->ItemKey;
  Screen<EquipEnchantUIManager>().OnItemEquipButton();
}

void EconomyPlayer::TurnWheelByHand() {
  while (!GuideGoal::Current().isReached) {
    const SpinRewardInfo* sector = StartTurn();
    if (!sector) return;
    PayTurn(*sector);
    Hand(5);
  }
}

// Upgrades the equipped gear, the weapon first.
void EconomyPlayer::RaiseGearByHand(bool untilReached) {
  EquipEnchantUIManager& page = Screen<EquipEnchantUIManager>();
  int presses = 0;
  for (const ItemTypeEnum kind : kGear) {
    for (const auto& [key, piece] : *InventoryOf(kind))
      if (piece.ItemType == kind && piece.IsEquip) page.CurrentItemKey = key;
    for (int64_t before = -1;
         before != Held(kEnchantStone) && presses < 100 && !(untilReached && GuideGoal::Current().isReached);
         ++presses) {
      before = Held(kEnchantStone);
      page.OnItemUpgradeButton();
      page.OnEnchantButtonClick();
      spent_[std::string(kEnchantStone)] += double(before - Held(kEnchantStone));
    }
  }
  Hand(presses / 6.);
}

// Visits the screens to which red dots would lead him, and spends the gold.
void EconomyPlayer::LookAround() {
  lastSpending_ = Played();
  Hand(2);
  TakeLevels();
  TrainDownTheList();
  if (Stage() > 5) {
    Hand(1);
    RaiseSkills();
    EquipSkills();
  }
  if (std::exchange(isStuck_, false)) LookForHelp();
  // A guided player doesn't fight for wanted posters. Here, nextPoster_ is the time at which he looks at
  // mails, quests and boxes again.
  if (Stage() > 17 && Played() > nextPoster_) {
    nextPoster_ = Played() + 240;
    Hand(12);
    ClaimMails();
    ClaimQuests();
    OpenBoxes();
  }
  for (const ItemTypeEnum kind : kGear) WearBest(kind);
  bool hasRelics = false;
  for (const auto& [key, info] : ArtifactSTO::GetInstance().Dic) hasRelics |= Held(key) > 0;
  if (hasRelics) {
    Hand(4);
    MergeRelics();
  }
  if (IsOpen("Quick_Idle_Reward")) BuyQuickLoot();
  if (IsOpen("Partner") && Held("Item_Soul_Stone") >= 10) {
    const int64_t kept = std::exchange(partnersForDiamonds_, 1000000);  // prevents summons for diamonds
    Hand(8);
    SummonPartners();
    partnersForDiamonds_ = int(kept);
  }
  if (IsOpen("Menu_Pet_Fairy") && Held("Item_Ruby") >= 100) {
    const int kept = std::exchange(fairiesForDiamonds_, 1000000);
    Hand(8);
    KeepFairies();
    fairiesForDiamonds_ = kept;
  }
  if (IsOpen("Content_Collection")) {
    Hand(3);
    FillAlbum();
  }
}

// Trains the first abilities on the hero's screen from top to bottom, as far as they are unlocked.
void EconomyPlayer::TrainDownTheList() {
  constexpr std::string_view kRows[] = {
      "Ability_Gold_AttackStat", "Ability_Gold_CriticalChancePerStat", "Ability_Gold_CriticalAttackPerStat",
      "Ability_Gold_SuperCriticalChancePerStat", "Ability_Gold_SuperCriticalAttackPerStat"};
  // If the guide asks to train an ability, the gold is kept for that one.
  const GuideGoal goal = GuideGoal::Current();
  if (!TrainingAskedBy(goal.target).empty() && !goal.isReached) return;
  for (const std::string_view ability : kRows) TrainByHand(ability, false);
}

// Upgrades the gear. Uses blessings and helpers if the guide has already explained them.
void EconomyPlayer::LookForHelp() {
  const auto hasHeard = [](std::string_view goal) {
    const auto& goals = GuideQuestSTO::GetInstance().Dic;
    const GuideQuestInfo* now = goals.Find(GuideQuestDataSystem::GetCurrentGuideQuestKey());
    return now && now->Index_No >= goals.Find(goal)->Index_No;
  };
  RaiseGearByHand(false);
  if (hasHeard("Guide_16")) TakeBlessings();
  if (hasHeard("Guide_26") && HelperCheckSystem::IsHavePoint()) {
    Hand(2);
    HelperSpawnSystem::OnCheckAndSpawn();
  }
}

void EconomyPlayer::BuyQuickLoot() {
  while (StageQuickIdleRewardSystem::GetNextQuickRewardInfo() &&
         StageQuickIdleRewardSystem::GetNextQuickRewardInfo()->Need_Item_Amount <= Held(kDiamond)) {
    const int64_t before = Held(kDiamond);
    Screen<QuickIdleRewardUIManager>().ButtonUIDic["Button_Use"].Click();
    Hand(4);
    spent_[std::string(kDiamond)] += double(before - Held(kDiamond));
  }
}

}  // namespace Tessera
