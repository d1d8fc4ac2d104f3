#include "companions/pets/pet_exchange.h"

#include <algorithm>

#include "account/server_manager.h"
#include "battle/stage/stage_levels.h"
#include "companions/pets/pet_screen.h"
#include "companions/pets/pets.h"
#include "core/data/setting_sto.h"
#include "core/screens/alert.h"
#include "core/screens/held_amount.h"
#include "core/screens/key_texts.h"
#include "core/screens/ui_manager.h"
#include "core/screens/ui_tools.h"
#include "engine/canvas/irreversible.h"
#include "engine/scene_object.h"
#include "items/item_adding.h"
#include "items/item_holdings.h"
#include "items/item_info.h"
#include "items/item_packs.h"
#include "items/popups/consume_item_popup.h"
#include "items/popups/item_alerts.h"
#include "items/popups/item_look.h"
#include "items/price.h"
#include "stats/sources/equipment_stats.h"

namespace Tessera {

namespace {

// Only these pets are reported to the event log when the player makes them.
constexpr std::string_view kLoggedPets[] = {"Item_Pet_01", "Item_Pet_02", "Item_Pet_03", "Item_Pet_04",
                                            "Item_Pet_05"};

ItemList RecipeOf(std::string_view makerKey) {
  return ItemPackSystem::GetItemPackList(PetDataInfoSystem::GetMakeInfo(makerKey)->Recipe_Pack_Key);
}

// Whether the item only raises pets, and every pet already has its highest level.
bool IsForNoPet(std::string_view itemKey) {
  const PetSTO& table = PetSTO::GetInstance();
  return std::ranges::count(table.PetUpgradeList, itemKey, &PetUpgradeRowData::Level_Up_Need_Item) > 0 &&
         std::ranges::all_of(table.PetInfoDic, [](const auto& pet) {
           return PetCheckSystem::IsHave(pet.first) && PetCheckSystem::IsFullMaxLevel(pet.first);
         });
}

Missing MissingForMake(std::string_view makerKey) {
  if (StageDataInfoSystem::GetMaxPlayStage() < SettingSTO::PetExchangeStageLevelCondition)
    return {"Lang_Pet_UI_Alert_Stage_Level_Condition_N",
            {StageMainStageLevelSystem::GetStageName(SettingSTO::PetExchangeStageLevelCondition)}};
  if (PetCheckSystem::IsOnceThenHave(makerKey)) return "Lang_Pet_UI_Alert_Already_Once_Make";
  return IsForNoPet(PetDataInfoSystem::GetMakeInfo(makerKey)->Make_Item_Key) ? "Lang_Pet_UI_Alert_All_Grown"
                                                                             : MissingFor(RecipeOf(makerKey));
}

}  // namespace

// --- A recipe

void PetExchangeRecipeItemSlotUIEntity::OnInit(std::string_view key) {
  ItemKey = key;
  ShowItemLook(key, ImageUIic[ImageEnum::Set_Item_Icon], ImageUIic[ImageEnum::Set_Item_Background]);
  ButtonUIDic[ButtonEnum::Button_Item_Info].OnClick.Add(
      [this] { Screen<ConsumeItemPopupUIManager>().OnOpenUI(ItemKey, true); });
}

void PetExchangeRecipeItemSlotUIEntity::OnRefresh(std::string_view makerKey) {
  const int64_t held = ItemGetInventorySystem::GetItemAmount(ItemKey);
  const int64_t need = PetDataInfoSystem::GetExchangeNeedAmount(makerKey, ItemKey);
  ShowHeldOfNeeded(TextUIDic[TextEnum::Set_Need_Amount], held, need, HeldForm::Short);
}

void PetExchangeRecipeSlotUIEntity::OnInit(std::string_view slotKey) {
  MakerKey = slotKey;
  SetKeyTexts(*this);
  const PetMakerInfo& info = *PetDataInfoSystem::GetMakeInfo(slotKey);
  TextUIDic[TextEnum::Set_Pet_Name].Set(
      GetWord::Key("Lang_Pet_UI_Exchange_Description",
                   {GetWord::ItemName(info.Make_Item_Key), std::to_string(info.Make_Amount)}));
  ShowItemLook(info.Make_Item_Key, ImageUIic[ImageEnum::Set_Pet_Icon], ImageUIic[ImageEnum::Set_Pet_Ground]);
  for (const ItemInventoryData& line : RecipeOf(slotKey)) {
    auto& slot = SlotUISystem::GetSlotToContent<PetExchangeRecipeItemSlotUIEntity>(
        SlotContentUIDic[SlotContentEnum::Slot_Content_Recipe]);
    slot.OnInit(line.ItemKey);
    RecipeItemSlotList.push_back(&slot);
  }
}

void PetExchangeRecipeSlotUIEntity::OnRefresh() {
  const bool isShown = !PetCheckSystem::IsOnceThenHave(MakerKey);
  SetActive(isShown);
  if (!isShown) return;
  for (PetExchangeRecipeItemSlotUIEntity* slot : RecipeItemSlotList) slot->OnRefresh(MakerKey);
}

// --- The tab

void ExchangeContentUISystem::OnInit() {
  for (const auto& [makerKey, info] : PetSTO::GetInstance().PetMakerInfoDic) {
    auto& slot = SlotUISystem::GetSlotToContent<PetExchangeRecipeSlotUIEntity>(
        screen_.SlotContentUIDic["Slot_Content_Exchange_Recipe"]);
    slot.OnInit(makerKey);
    Button& make = slot.ButtonUIDic[PetExchangeRecipeSlotUIEntity::ButtonEnum::Button_Make];
    ButtonExtension::OnAddClickSound(make, "Sound_Item_Upgrade");
    make.OnClick.Add([this, &slot] { OnPetExchangeMakeButtonClick(slot.MakerKey); });
    make.Object().Add<Irreversible>();  // may be below the cross of a description
    ButtonExtension::OnSetNeed(make, [makerKey = makerKey] { return MissingForMake(makerKey); });
    ExchangeRecipeDic[makerKey] = &slot;
  }
}

void ExchangeContentUISystem::OnRefreshUI() {
  for (const auto& [makerKey, slot] : ExchangeRecipeDic) slot->OnRefresh();
}

void ExchangeContentUISystem::OnPetExchangeMakeButtonClick(std::string_view makerKey) {
  if (ButtonExtension::IsRefused(MissingForMake(makerKey))) return;
  const PetMakerInfo& info = *PetDataInfoSystem::GetMakeInfo(makerKey);
  ItemUseInventorySystem::OnUseItemListFromInventory(RecipeOf(makerKey));
  ItemToInventorySystem::OnAddItemToInventory(info.Make_Item_Key, info.Make_Amount);
  Alert::ItemGet::ToastList(info.Make_Item_Key, info.Make_Amount);
  OnRefreshUI();
  // A recipe that works only once has now disappeared, and the next recipe has moved to its place. An
  // accidental second tap mustn't use the next recipe.
  if (PetCheckSystem::IsOnceThenHave(makerKey))
    for (const auto& [key, slot] : ExchangeRecipeDic)
      slot->ButtonUIDic[PetExchangeRecipeSlotUIEntity::ButtonEnum::Button_Make].MarkActionChanged();
  StatGetItemToDicCalculationSystem::OnCalculationByGetItem(info.Make_Item_Key);
  if (std::ranges::find(kLoggedPets, info.Make_Item_Key) != std::end(kLoggedPets))
    ServerManager::GetInstance().EventLogSys.OnPetGetLog(info.Make_Item_Key);
}

}  // namespace Tessera
