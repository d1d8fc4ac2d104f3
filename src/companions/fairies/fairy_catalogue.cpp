#include "companions/fairies/fairy_catalogue.h"

#include <algorithm>

#include "companions/fairies/fairies.h"
#include "core/screens/key_texts.h"
#include "core/screens/ui_manager.h"
#include "engine/scene_object.h"
#include "items/item_info.h"

namespace Tessera {

namespace {

using Catalogue = PetFairyCollectionUIManager;

std::vector<std::string> KindsInOrder() {
  const auto& rows = PetFairySTO::GetInstance().PetFairyInfoDic;
  std::vector<std::string> keys;
  for (const auto& [key, info] : rows) keys.push_back(key);
  std::ranges::stable_sort(keys, {}, [&](const std::string& key) { return rows.Find(key)->Sort_Index; });
  return keys;
}

}  // namespace

void PetFairyCollectionUIManager::OnInit() {
  using enum ButtonEnum;
  SetKeyTexts(*this);
  for (const ButtonEnum close : {BlackWall, Button_Close})
    ButtonUIDic[close].OnClick.Add({this, &Catalogue::OnCloseUI});
  ButtonUIDic[Button_Win_Close].OnClick.Add({this, &Catalogue::OnCloseInfoWindowUI});
  ButtonUIDic[Button_Left].OnClick.Add([this] { Step(-1); });
  ButtonUIDic[Button_Right].OnClick.Add([this] { Step(1); });
  for (const std::string& key : KindsInOrder()) {
    const int tier = PetFairyDataInfoSystem::GetFairyStartTier(key);
    auto& slot = SlotUISystem::GetSlotToContent<PetFairySlotUIEntity>(
        SlotContentUIDic["Slot_Content_" + PetFairyDataInfoSystem::GetPetFairyTierNameByTierLevel(tier)]);
    slot.ShowKind(key);
    slot.ButtonUIDic[PetFairySlotUIEntity::ButtonEnum::Button_Select].OnClick.Add(
        [this, key] { OnOpenInfoWindowUI(key); });
    slots_.push_back(&slot);
  }
}

void PetFairyCollectionUIManager::OnOpenUI() {
  ShowScreen(*this);
}

void PetFairyCollectionUIManager::OnCloseUI() {
  OnCloseInfoWindowUI();
  HideScreen(*this);
}

void PetFairyCollectionUIManager::OnOpenInfoWindowUI(std::string_view fairyKey) {
  SelectedFairyKey = fairyKey;
  ImageUIic[ImageEnum::Set_Full_Profile].Set(PetFairyDataInfoSystem::GetFullProfileImage(fairyKey));
  TextUIDic[TextEnum::Set_Fairy_Name].Set(GetWord::ItemName(fairyKey));
  effects_.Show(SlotContentUIDic[SlotContentEnum::Slot_Content_Effect],
                AllLinesOf(fairyKey, PetFairyDataInfoSystem::GetFairyStartTier(fairyKey), 0, 0),
                [](PetFairyEffectSlotUIEntity& slot, const FairyLine& line) { slot.Show(line); });
  info_.Open(WindowUIDic[WindowEnum::Window_Fairy_Info], {this, &Catalogue::OnCloseInfoWindowUI});
}

void PetFairyCollectionUIManager::Step(int by) {
  const auto shown = std::ranges::find(slots_, SelectedFairyKey, &PetFairySlotUIEntity::ItemFairyKey);
  const auto next = shown - slots_.begin() + by;
  if (next >= 0 && next < std::ssize(slots_))
    OnOpenInfoWindowUI(std::string(slots_[size_t(next)]->ItemFairyKey));
}

}  // namespace Tessera
