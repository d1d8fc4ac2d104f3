// The windows of the fairy screen in which the player chooses fairies from its list, to use them up for an
// upgrade or to dismantle them. The screen shows the list and asks these windows which fairies are chosen.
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

// The window for promotion or enchantment. It shows the fairy to upgrade, and places for the three fairies
// that the upgrade uses up.
class FairyMergeWindow {
 public:
  // `name` is "Promote" or "Enchant", a part of the names of the window's widgets and texts.
  FairyMergeWindow(PetFairyUIManager& screen, const FairyMerge& merge, std::string_view name,
                   std::string_view targetFrame)
      : screen_(screen), merge_(merge), name_(name), targetFrame_(targetFrame) {}

  void OnInit();
  void OnClear() { chosen_.clear(); }
  void OnRefreshUI();
  void OnSelectRecipe(int fairyId);  // chooses the fairy, or removes it from the choice
  void OnUpgradeSelected();          // asks first if this uses up a fairy that the player has raised
  void OnCloseSuccessUI() { success_.Close(); }

  FairyList GetList() const;
  bool IsChosen(int fairyId) const;

 private:
  std::string FullWidgetName(std::string_view before, std::string_view after = "") const;
  void Upgrade();
  void ShowSuccess(const ItemInventoryData& before, const ItemInventoryData& after);

  PetFairyUIManager& screen_;
  const FairyMerge& merge_;
  std::string name_, targetFrame_;
  PetFairySlotUIEntity* target_ = nullptr;
  std::vector<PetFairySlotUIEntity*> places_;
  std::vector<int> chosen_;  // fairy ids by place; 0 for an empty place
  PetFairySlotUIEntity *before_ = nullptr, *after_ = nullptr;
  SlotList<PetFairyEffectSlotUIEntity> gains_;
  ScreenWindow success_;
};

// The window for dismantling. It shows in advance which essences the chosen fairies yield.
class DismantleSettingUISystem {
 public:
  explicit DismantleSettingUISystem(PetFairyUIManager& screen) : screen_(screen) {}

  void OnInit();
  void OnClear() { chosen_.clear(); }
  void OnRefreshUI();
  void OnSelectToDismantleList(int fairyId);  // chooses the fairy, or removes it from the choice
  void OnThisDismantleProcess();
  // Dismantles all fairies of a tier, if the player confirms it. Equipped and locked ones stay.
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
