// The windows of the fairies' screen in which some are chosen out of its list, to help another to grow or to
// go. The screen shows the list, and asks who of it is chosen.
#pragma once

#include <string>
#include <string_view>
#include <vector>

#include "companions/fairies/fairy_growth.h"
#include "companions/fairies/fairy_slots.h"
#include "core/screens/screen_window.h"
#include "core/screens/slot_list.h"

namespace Tessera {

class PetFairyUIManager;

// Promotion and enchantment: one in the middle, and three places for those who help her.
class FairyMergeWindow {
 public:
  // `name`, "Promote" or "Enchant", is within the names of its widgets and texts.
  FairyMergeWindow(PetFairyUIManager& screen, const FairyMerge& merge, std::string_view name,
                   std::string_view targetFrame)
      : screen_(screen), merge_(merge), name_(name), targetFrame_(targetFrame) {}

  void OnInit();
  void OnClear() { chosen_.clear(); }
  void OnRefreshUI();
  void OnSelectRecipe(int fairyId);  // or lets her go again
  void OnThisProcess();
  void OnCloseSuccessUI() { success_.Close(); }

  FairyList GetList() const;
  bool IsChosen(int fairyId) const;

 private:
  std::string Named(std::string_view before, std::string_view after = "") const;
  void ShowSuccess(const ItemInventoryData& before, const ItemInventoryData& after);

  PetFairyUIManager& screen_;
  const FairyMerge& merge_;
  std::string name_, targetFrame_;
  PetFairySlotUIEntity* target_ = nullptr;
  std::vector<PetFairySlotUIEntity*> places_;
  std::vector<int> chosen_;  // by place; 0 for a free one
  PetFairySlotUIEntity *before_ = nullptr, *after_ = nullptr;
  SlotList<PetFairyEffectSlotUIEntity> gains_;
  ScreenWindow success_;
};

// Those who go leave essences, which are shown before.
class DismantleSettingUISystem {
 public:
  explicit DismantleSettingUISystem(PetFairyUIManager& screen) : screen_(screen) {}

  void OnInit();
  void OnClear() { chosen_.clear(); }
  void OnRefreshUI();
  void OnSelectToDismantleList(int fairyId);  // or takes her back
  void OnThisDismantleProcess();
  // Asks, and lets all of a tier go.
  void OnDismantleBatchProcess(int tierLevel);
  void OnOpenBatchUI();
  void OnCloseBatchUI() { batch_.Close(); }

  bool IsChosen(int fairyId) const;

 private:
  void Dismantle(const std::vector<int>& fairyIds);

  PetFairyUIManager& screen_;
  std::vector<int> chosen_;
  SlotList<PetFairyItemRecipeSlotUIEntity> results_;
  ScreenWindow batch_;
};

}  // namespace Tessera
