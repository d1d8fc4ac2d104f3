#include "companions/fairies/fairy_windows.h"

#include <algorithm>
#include <iterator>

#include "companions/fairies/fairy_screen.h"
#include "core/screens/alert.h"
#include "core/screens/ui_manager.h"
#include "core/sound/sound_manager.h"
#include "core/text/get_word.h"
#include "engine/canvas/irreversible.h"
#include "engine/scene_object.h"
#include "items/item_info.h"
#include "items/popups/item_alerts.h"
#include "items/popups/item_look.h"

namespace Tessera {

namespace {

constexpr size_t kMaxResults = 10;

PetFairySlotUIEntity& NewSlot(SceneObject& parent) {
  return SlotUISystem::GetSlotToContent<PetFairySlotUIEntity>(parent);
}

void ShowWithoutEquipMark(PetFairySlotUIEntity& slot, const ItemInventoryData& fairy) {
  slot.Show(fairy);
  slot.GetObjectUIDic[PetFairySlotUIEntity::GetObjectEnum::Get_Equip].SetActive(false);
}

bool IsRaised(const ItemInventoryData& fairy) {
  return fairy.Level > 1 || fairy.EnchantLevel > 0;
}

// Returns the fairy's level and, if she is enchanted, her enchantment, as in "Lv.20 +3".
std::string GrowthOf(const ItemInventoryData& fairy) {
  const std::string level = GetWord::Key("Lang_Default_UI_Lv_Dot", {std::to_string(fairy.Level)});
  return fairy.EnchantLevel > 0 ? level + " +" + std::to_string(fairy.EnchantLevel) : level;
}

// Lists the fairies that will leave. Raised ones come first, each with her level and enchantment. Otherwise
// the player could overlook them among the others.
std::vector<PopupItem> Leaving(const FairyList& fairies) {
  std::vector<PopupItem> raised;
  ItemList others;
  for (const ItemInventoryData* fairy : fairies)
    if (IsRaised(*fairy))
      raised.push_back(ThingOf(fairy->ItemKey, GrowthOf(*fairy)));
    else
      others.push_back(*fairy);
  std::ranges::move(ThingsOf(others), std::back_inserter(raised));
  return raised;
}

}  // namespace

// --- Promotion and enchantment

std::string FairyMergeWindow::FullWidgetName(std::string_view before, std::string_view after) const {
  return std::string(before) + name_ + std::string(after);
}

void FairyMergeWindow::OnInit() {
  using ButtonEnum = PetFairySlotUIEntity::ButtonEnum;
  target_ = &NewSlot(screen_.GetObjectUIDic[targetFrame_]);
  for (size_t place = 0; place < FairyMerge::kNeed; ++place) {
    PetFairySlotUIEntity& slot =
        NewSlot(screen_.SlotContentUIDic[FullWidgetName("Slot_Content_", "_Recipe")]);
    slot.ButtonUIDic[ButtonEnum::Button_Select].OnClick.Add([this, &slot] { OnSelectRecipe(slot.FairyId); });
    places_.push_back(&slot);
  }
  before_ = &NewSlot(screen_.GetObjectUIDic[FullWidgetName("Get_", "_Prev_Slot")]);
  after_ = &NewSlot(screen_.GetObjectUIDic[FullWidgetName("Get_", "_Next_Slot")]);
  // These two entries cover part of the background, on which a tap closes the window. So a tap on them closes
  // the window, too.
  for (PetFairySlotUIEntity* slot : {before_, after_})
    slot->ButtonUIDic[ButtonEnum::Button_Select].OnClick.Add({this, &FairyMergeWindow::OnCloseSuccessUI});
  Button& upgrade = screen_.ButtonUIDic[FullWidgetName("Button_This_")];
  upgrade.OnClick.Add({this, &FairyMergeWindow::OnUpgradeSelected});
  upgrade.Object().Add<Irreversible>();  // uses up the chosen fairies
  screen_.ButtonUIDic[FullWidgetName("Black_Wall_", "_Success")].OnClick.Add(
      {this, &FairyMergeWindow::OnCloseSuccessUI});
}

FairyList FairyMergeWindow::GetList() const {
  return merge_.GetMaterialList(screen_.SelectedFairyId);
}

bool FairyMergeWindow::IsChosen(int fairyId) const {
  return std::ranges::find(chosen_, fairyId) != chosen_.end();
}

void FairyMergeWindow::OnRefreshUI() {
  chosen_.resize(FairyMerge::kNeed);
  if (const ItemInventoryData* target =
          PetFairyDataInfoSystem::GetPetFairyInventoryData(screen_.SelectedFairyId)) {
    target_->Show(*target);
    screen_.ImageUIic[FullWidgetName("Set_", "_Target_Profile")].Set(
        PetFairyDataInfoSystem::GetFullProfileImage(target->ItemKey));
  }
  for (size_t place = 0; place < places_.size(); ++place) {
    const ItemInventoryData* fairy = PetFairyDataInfoSystem::GetPetFairyInventoryData(chosen_[place]);
    places_[place]->SetActive(fairy);
    if (fairy) places_[place]->Show(*fairy);
  }
  // The button stays active at the maximum: a press then tells the player that the fairy has reached it.
  screen_.ButtonUIDic[FullWidgetName("Button_This_")].SetInteractable(merge_.isMax(screen_.SelectedFairyId) ||
                                                                      !IsChosen(0));
}

void FairyMergeWindow::OnSelectRecipe(int fairyId) {
  const auto own = std::ranges::find(chosen_, fairyId), free = std::ranges::find(chosen_, 0);
  if (own != chosen_.end())
    *own = 0;
  else if (free != chosen_.end())
    *free = fairyId;
  screen_.OnRefreshMarks();
  OnRefreshUI();
}

void FairyMergeWindow::OnUpgradeSelected() {
  const ItemInventoryData* target = PetFairyDataInfoSystem::GetPetFairyInventoryData(screen_.SelectedFairyId);
  if (!target) return;
  if (merge_.isMax(target->ItemId))
    return Alert::FlowNotice::Key(FullWidgetName("Lang_Pet_Fairy_Alert_", "_Max"));
  FairyList raised;
  for (const int id : chosen_)
    if (const ItemInventoryData* fairy = PetFairyDataInfoSystem::GetPetFairyInventoryData(id);
        fairy && IsRaised(*fairy))
      raised.push_back(fairy);
  if (raised.empty()) return Upgrade();
  Alert::ChoicePopup::Open(
      GetWord::Key("Lang_Default_Notice"),
      {GetWord::Key("Lang_Pet_Fairy_UI_Choice_Use_Raised"), {Speaker::Serafin_Weeping, Leaving(raised)}},
      {this, &FairyMergeWindow::Upgrade}, GetWord::Key("Lang_Default_UI_Enter_Button"));
}

void FairyMergeWindow::Upgrade() {
  const ItemInventoryData* target = PetFairyDataInfoSystem::GetPetFairyInventoryData(screen_.SelectedFairyId);
  if (!target) return;
  const ItemInventoryData before = *target;
  if (!merge_.OnUpgrade(target->ItemId, chosen_)) return;
  OnClear();
  screen_.OnRefreshUI();
  ShowSuccess(before, *target);
}

void FairyMergeWindow::ShowSuccess(const ItemInventoryData& before, const ItemInventoryData& after) {
  screen_.ImageUIic[FullWidgetName("Set_", "_Success_Profile")].Set(
      PetFairyDataInfoSystem::GetFullProfileImage(after.ItemKey));
  screen_.TextUIDic[FullWidgetName("Set_", "_Success_Fairy_Name")].Set(GetWord::ItemName(after.ItemKey));
  ShowWithoutEquipMark(*before_, before);
  ShowWithoutEquipMark(*after_, after);
  gains_.Show(screen_.SlotContentUIDic[FullWidgetName("Slot_Content_", "_Success_Effect")],
              LinesUnder(FullWidgetName("Lang_Pet_Fairy_UI_Title_"), merge_.gainsOf(before)),
              [](PetFairyEffectSlotUIEntity& slot, const FairyLine& line) { slot.Show(line); });
  SoundManager::GetInstance().PlaySys.OnEffectSoundPlay("Sound_Draw_Great");
  success_.Open(screen_.WindowUIDic[FullWidgetName("Window_", "_Success")],
                {this, &FairyMergeWindow::OnCloseSuccessUI});
}

// --- Dismantling

void DismantleSettingUISystem::OnInit() {
  using enum PetFairyUIManager::ButtonEnum;
  auto& buttons = screen_.ButtonUIDic;
  results_.OnMade = [](PetFairyItemRecipeSlotUIEntity& slot) { slot.OnInit(); };
  buttons[Button_This_Dismantle].OnClick.Add({this, &DismantleSettingUISystem::OnThisDismantleProcess});
  buttons[Button_This_Dismantle].Object().Add<Irreversible>();
  buttons[Button_This_Dismantle_Batch].OnClick.Add({this, &DismantleSettingUISystem::OnOpenBatchUI});
  for (const auto button : {Button_Dismantle_Batch_Cancel, Back_Wall_Dismantle_Close})
    buttons[button].OnClick.Add({this, &DismantleSettingUISystem::OnCloseBatchUI});
  const std::pair<PetFairyUIManager::ButtonEnum, FairyTierEnum> batches[] = {
      {Button_Dismantle_Batch_N, FairyTierEnum::N},
      {Button_Dismantle_Batch_R, FairyTierEnum::R},
      {Button_Dismantle_Batch_SR, FairyTierEnum::SR},
      {Button_Dismantle_Batch_SSR, FairyTierEnum::SSR}};
  for (const auto& [button, tier] : batches)
    buttons[button].OnClick.Add([this, tier = int(tier)] { OnDismantleBatchProcess(tier); });
}

bool DismantleSettingUISystem::IsChosen(int fairyId) const {
  return std::ranges::find(chosen_, fairyId) != chosen_.end();
}

void DismantleSettingUISystem::OnRefreshUI() {
  ItemList items = PetFairyDismantleResultSystem::GetDismantleItemList(chosen_);
  if (items.size() > kMaxResults) items.resize(kMaxResults);
  results_.Show(screen_.SlotContentUIDic[PetFairyUIManager::SlotContentEnum::Slot_Content_Dismantle_Result],
                items,
                [](PetFairyItemRecipeSlotUIEntity& slot, const ItemInventoryData& item) { slot.Show(item); });
  screen_.ButtonUIDic[PetFairyUIManager::ButtonEnum::Button_This_Dismantle].SetInteractable(!chosen_.empty());
}

void DismantleSettingUISystem::OnSelectToDismantleList(int fairyId) {
  if (std::erase(chosen_, fairyId) == 0) chosen_.push_back(fairyId);
  screen_.OnRefreshMarks();
  OnRefreshUI();
}

void DismantleSettingUISystem::OnThisDismantleProcess() {
  if (!chosen_.empty()) Dismantle(std::vector(chosen_));
}

void DismantleSettingUISystem::Dismantle(const std::vector<int>& fairyIds) {
  const ItemList items = PetFairyDismantleResultSystem::OnDismantle(fairyIds);
  OnClear();
  Alert::ItemGet::ToastList(items);
  screen_.OnRefreshUI();
}

void DismantleSettingUISystem::OnOpenBatchUI() {
  batch_.Open(screen_.WindowUIDic[PetFairyUIManager::WindowEnum::Window_Dismantle_Batch],
              {this, &DismantleSettingUISystem::OnCloseBatchUI});
}

void DismantleSettingUISystem::OnDismantleBatchProcess(int tierLevel) {
  std::vector<int> targets;
  FairyList leaving;
  for (const ItemInventoryData* fairy : PetFairyDataInfoSystem::GetFairyList()) {
    if (fairy->TierLevel != tierLevel || !PetFairyCheckSystem::IsExpendable(*fairy)) continue;
    targets.push_back(fairy->ItemId);
    leaving.push_back(fairy);
  }
  if (targets.empty()) return Alert::FlowNotice::Key("Lang_Pet_Fairy_UI_Alert_Not_Target");
  const std::string count = std::to_string(targets.size());
  Alert::ChoicePopup::Open(
      GetWord::Key("Lang_Default_Notice"),
      {GetWord::Key("Lang_Pet_Fairy_UI_Choice_Dismantle_N", {count}),
       {Speaker::Serafin_Weeping, Leaving(leaving)}},
      [this, targets = std::move(targets)] {
        Dismantle(targets);
        OnCloseBatchUI();
      },
      GetWord::Key("Lang_Default_UI_Enter_Button"), {}, GetWord::Key("Lang_Default_UI_Close"));
}

}  // namespace Tessera
