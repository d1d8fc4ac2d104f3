#include "items/consumables_tab.h"

#include <algorithm>
#include <vector>

#include "core/screens/key_texts.h"
#include "core/screens/ui_manager.h"
#include "core/text/get_word.h"
#include "engine/scene_object.h"
#include "items/item_holdings.h"
#include "items/item_info.h"
#include "items/popups/consume_item_popup.h"
#include "items/popups/item_look.h"

namespace Tessera {

void EquipmentInventoryConsumeItemSlotUIEntity::OnInit(std::string_view key) {
  ItemKey = key;
  TextUIDic[TextEnum::Set_Grade].Set(ItemDataInfoSystem::GetClassGradeNameByLanguage(key));
  TextUIDic[TextEnum::Set_Item_Name].Set(ItemDataInfoSystem::GetItemName(key));
  ImageUIic[ImageEnum::Set_Item_Icon].Set(ItemDataInfoSystem::GetItemIcon(key));
  ImageUIic[ImageEnum::Set_Item_Background].Set(GradeBackground("Kit/Tile_", key));
  GetObjectUIDic[GetObjectEnum::Get_New_Icon].SetActive(ItemCheckSystem::IsRandomBoxTrue(key));
  ButtonUIDic[ButtonEnum::Button_Info].OnClick.Add(
      [this] { Screen<ConsumeItemPopupUIManager>().OnOpenUI(ItemKey, true); });
}

void EquipmentInventoryConsumeItemSlotUIEntity::OnRefreshUI() {
  const int64_t amount = ItemGetInventorySystem::GetItemAmount(ItemKey);
  if (amount > 0) TextUIDic[TextEnum::Set_Item_Amount].Set(GetWord::ShortNumber(double(amount)));
  SetActive(amount > 0);
}

void EquipmentInventoryInvenUISystem::OnInit() {
  SetKeyTexts(*this);
  std::vector<std::pair<int, std::string_view>> consumables;
  for (const auto& [key, info] : ItemSTO::GetInstance().Dic)
    if (info.Item_Use_Type == ItemUseEnum::Consume) consumables.emplace_back(info.Sort_Index, key);
  std::ranges::stable_sort(consumables, {}, [](const auto& each) { return each.first; });
  for (const auto& [order, key] : consumables) {
    auto& slot = SlotUISystem::GetSlotToContent<EquipmentInventoryConsumeItemSlotUIEntity>(
        SlotContentUIDic[SlotContentEnum::Slot_Content_Inventory]);
    slot.OnInit(key);
    ConsumeItemSlotEntityDic[key] = &slot;
  }
}

void EquipmentInventoryInvenUISystem::OnRefreshUI() {
  for (const auto& [key, slot] : ConsumeItemSlotEntityDic) slot->OnRefreshUI();
  GetObjectUIDic[GetObjectEnum::Get_Empty].SetActive(std::ranges::none_of(
      ConsumeItemSlotEntityDic, [](const auto& row) { return row.second->Object().IsActiveSelf(); }));
}

void EquipmentInventoryInvenUISystem::OnEnable() {
  UIBase::OnEnable();
  RestartRoutine(following_, FollowAmounts(), this);
}

void EquipmentInventoryInvenUISystem::OnDisable() {
  UIBase::OnDisable();
  following_.Stop();
}

Routine EquipmentInventoryInvenUISystem::FollowAmounts() {
  constexpr double kPause = 3;
  for (;;) {
    OnRefreshUI();
    co_await Seconds(kPause);
  }
}

}  // namespace Tessera
