// Owns every screen of the game. They are created at the start, inactive, and live for the whole run; code
// opens one through its field:
//
//   UIManager::GetInstance().RankingUIMgr->OnOpenUI();
//
// A screen is a class on UIBase with OnInit, which runs once, OnOpenUI and OnCloseUI. To open, it fills its
// widgets and calls ShowScreen(*this) last; to close, HideScreen(*this). A new screen takes a line in
// screen_table.cpp.
#pragma once

#include <vector>

#include "core/managers/singleton.h"
#include "core/screens/ui_prefabs.h"
#include "core/screens/ui_tools.h"
#include "engine/action.h"
#include "engine/ordered_map.h"

namespace Tessera {

class JoystickSystem;

// What the back key closes: the close actions of the open screens, the last one opened on top.
class UIAndroidBackButtonCloseSystem {
 public:
  void OnAddStack(Action close) { stack_.push_back(std::move(close)); }
  // Takes out every entry equal to `close`, wherever it lies; the others keep their order.
  void OnRemoveStack(const Action& close) { std::erase(stack_, close); }
  // Runs the top entry, which takes itself off the stack.
  void OnUseStack();
  bool IsHaveStack() const { return !stack_.empty(); }
  const std::vector<Action>& Stack() const { return stack_; }

 private:
  std::vector<Action> stack_;
};

// Keeps at most one of the big menu screens open.
class UIOnlyOnePopupSystem {
 public:
  // A menu calls this with its own value when it opens, before it shows itself: closes the one open before
  // it.
  void OnSetOnlyOnePopup(UIPrefabs selectUiObjectType);

 private:
  UIPrefabs currentOpenObject_ = UIPrefabs::None;
};

// The sets of screens of stages that aren't fights.
namespace UIClearSystem {
void OnBattleMapToTownMapUIClear();
void OnPrisonUIClear();
}  // namespace UIClearSystem

class UIManager : public Singleton<UIManager> {
 public:
  void OnInit();
  // A screen that has been open for long covers the others of its layer, as if it had just been opened.
  void BringToFront(SceneObject& screen);
  bool IsDone = false;

  OrderedMap<UIPrefabs, SceneObject*> UIObjectDic;

  UIAndroidBackButtonCloseSystem AndroidBackButtonCloseSys;
  UIOnlyOnePopupSystem OnlyOnePopupSys;
  JoystickSystem* JoystickSys = nullptr;

  bool IsAutoConsume = false;              // boxes open themselves, one batch after the other
  bool IsToastGetItemPopupUIOpen = false;  // the reward popup

  // --- The screens

  // Messages, rewards and waits
  class FlowNoticeUIManager* FlowNoticeUIMgr = nullptr;
  class NoticePopupUIManager* NoticePopupUIMgr = nullptr;
  class ChoicePopupUIManager* ChoicePopupUIMgr = nullptr;
  class BlackWallUIManager* BlackWallUIMgr = nullptr;
  class ToastGetItemPopupUIManager* ToastGetItemPopupUIMgr = nullptr;
  class ToastGetItemUIManager* ToastGetItemUIMgr = nullptr;
  class GetItemListUIManager* GetItemListUIMgr = nullptr;
  class GetItemPopupUIManager* GetItemPopupUIMgr = nullptr;
  class ConsumeItemPopupUIManager* ConsumeItemPopupUIMgr = nullptr;
  class ServerLoadingUIManager* ServerLoadingUIMgr = nullptr;

  // News and names
  class NewsPopupUIManager* NewsPopupUIMgr = nullptr;
  class ServerNoticeUIManager* ServerNoticeUIMgr = nullptr;
  class NicknameChangeUIManager* NicknameChangeUIMgr = nullptr;
  class LoginUIManager* LoginUIMgr = nullptr;  // only while the start scene shows it

  // Buffs
  class BuffInventoryUIManager* BuffInventoryUIMgr = nullptr;
  class BuffMiniInventoryUIManager* BuffMiniInventoryUIMgr = nullptr;
  class BuffHiddenUIManager* BuffHiddenUIMgr = nullptr;

  // Idle rewards
  class QuickIdleRewardUIManager* QuickIdleRewardUIMgr = nullptr;

  // Skills
  class SkillInventoryUIManager* SkillInventoryUIMgr = nullptr;
  class SkillEnchantUIManager* SkillEnchantUIMgr = nullptr;
  class SkillEquipUIManager* SkillEquipUIMgr = nullptr;
  class ActiveSkillUIManager* ActiveSkillUIMgr = nullptr;

  // The main screen
  class DamageUIManager* DamageUIMgr = nullptr;
  class WorldEffectUIManager* WorldEffectUIMgr = nullptr;
  class TopInfoUIManager* TopInfoUIMgr = nullptr;
  class GoodsUIManager* GoodsUIMgr = nullptr;
  class StageInfoUIManager* StageInfoUIMgr = nullptr;
  class BattleBarUIManager* BattleBarUIMgr = nullptr;
  class PlayerBattleUIManager* PlayerBattleUIMgr = nullptr;
  class MainIconUIManager* MainIconUIMgr = nullptr;
  class GlobalMenuUIManager* GlobalMenuUIMgr = nullptr;
  class StageListUIManager* StageListUIMgr = nullptr;
  class WorldMapUIManager* WorldMapUIMgr = nullptr;
  class PlayerInfoUIManager* PlayerInfoUIMgr = nullptr;
  class GameSettingUIManager* GameSettingUIMgr = nullptr;
  class PlayerDieUIManager* PlayerDieUIMgr = nullptr;
  class PowerSaveModeUIManager* PowerSaveModeUIMgr = nullptr;

  // Equipment and summons
  class EquipmentInventoryUIManager* EquipmentInventoryUIMgr = nullptr;
  class EquipEnchantUIManager* EquipEnchantUIMgr = nullptr;
  class GachaInventoryUIManager* GachaInventoryUIMgr = nullptr;
  class GachaUIManager* GachaUIMgr = nullptr;

  // Growth and collections
  class AbilityInventoryUIManager* AbilityInventoryUIMgr = nullptr;
  class CollectionUIManager* CollectionUIMgr = nullptr;
  class CollectionEquipmentUIManager* CollectionEquipmentUIMgr = nullptr;
  class CollectionSkillUIManager* CollectionSkillUIMgr = nullptr;

  // Skins, fairies, partners and pets
  class SkinPopupUIManager* SkinPopupUIMgr = nullptr;
  class SkinMakerUIManager* SkinMakerUIMgr = nullptr;
  class PetFairyUIManager* PetFairyUIMgr = nullptr;
  class PetFairyCollectionUIManager* PetFairyCollectionUIMgr = nullptr;
  class PartnerUIManager* PartnerUIMgr = nullptr;
  class PetSummonUIManager* PetSummonUIMgr = nullptr;
  class PartnerWeaponUIManager* PartnerWeaponUIMgr = nullptr;

  // Quests and guidance
  class QuestListUIManager* QuestListUIMgr = nullptr;
  class RewardMissionUIManager* RewardMissionUIMgr = nullptr;
  class SevenDayQuestUIManager* SevenDayQuestUIMgr = nullptr;
  class GuideQuestUIManager* GuideQuestUIMgr = nullptr;
  class OpenNoticeUIManager* OpenNoticeUIMgr = nullptr;
  class DialogueUIManager* DialogueUIMgr = nullptr;

  // Other players
  class RankingUIManager* RankingUIMgr = nullptr;
  class ChatUIManager* ChatUIMgr = nullptr;
  class PostBoxUIManager* PostBoxUIMgr = nullptr;
  class HelperPopupUIManager* HelperPopupUIMgr = nullptr;

  // Contents
  class ContentInventoryUIManager* ContentInventoryUIMgr = nullptr;
  class ContentArenaUIManager* ContentArenaUIMgr = nullptr;
  class ArenaBattleUIManager* ArenaBattleUIMgr = nullptr;
  class WorldBossUIManager* WorldBossUIMgr = nullptr;
  class ContentDungeonUIManager* contentDungeonUIMgr = nullptr;
  class SpinKingUIManager* SpinKingUIMgr = nullptr;
  class ContentTowerUIManager* ContentTowerUIMgr = nullptr;
  class GeneralBossUIManager* GeneralBossUIMgr = nullptr;
  class ContentWantedUIManager* wantedUIMgr = nullptr;
  class ContentStoryUIManager* ContentStoryUIMgr = nullptr;

  // Shop
  class ShopInventoryUIManager* ShopInventoryUIMgr = nullptr;
  class GamePassUIManager* GamePassUIMgr = nullptr;
  class EventShopUIManager* EventShopUIMgr = nullptr;
  class ShopTargetUIManager* ShopTargetUIMgr = nullptr;
  class ShopTargetMainGuideUIManager* ShopTargetMainGuideUIMgr = nullptr;

  // Events
  class RotationAttendanceUIManager* RotationAttendanceUIMgr = nullptr;
  class EventNoviceUIManager* EventNoviceUIMgr = nullptr;
  class ExchangeUIManager* ExchangeUIMgr = nullptr;
  class GameRecommendUIManager* GameRecommendUIMgr = nullptr;
  class AttendancePassUIManager* AttendancePassUIMgr = nullptr;
  class AttendanceSevenDayUIManager* AttendanceSevenDayUIMgr = nullptr;
  class RouletteUIManager* RouletteUIMgr = nullptr;
  class BoardRouletteUIManager* BoardRouletteUIMgr = nullptr;
  class DiceMarbleUIManager* DiceMarbleUIMgr = nullptr;
  class HotTimeUIManager* HotTimeUIMgr = nullptr;
};

// Shows a screen in front of its like and lets the back key close it.
template <class Screen>
void ShowScreen(Screen& screen) {
  screen.Object().SetActive(true);
  UIManager::GetInstance().AndroidBackButtonCloseSys.OnAddStack(Action(&screen, &Screen::OnCloseUI));
}
// Hides a screen; nothing when it isn't open.
template <class Screen>
void HideScreen(Screen& screen) {
  screen.Object().SetActive(false);
  UIManager::GetInstance().AndroidBackButtonCloseSys.OnRemoveStack(Action(&screen, &Screen::OnCloseUI));
}

}  // namespace Tessera
