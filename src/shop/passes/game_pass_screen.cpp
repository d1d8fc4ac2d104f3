#include "shop/passes/game_pass_screen.h"

#include <algorithm>
#include <ranges>

#include "battle/stage/stage_levels.h"
#include "core/numbers/number_system.h"
#include "core/screens/alert.h"
#include "core/screens/button_needs.h"
#include "core/screens/key_texts.h"
#include "core/screens/ui_manager.h"
#include "engine/canvas/irreversible.h"
#include "engine/scene_object.h"
#include "items/item_info.h"
#include "items/item_packs.h"
#include "items/popups/item_alerts.h"
#include "items/popups/item_look.h"
#include "quests/new_icons.h"
#include "shop/passes/game_passes.h"
#include "shop/purchases/price_texts.h"
#include "shop/purchases/purchase_records.h"

namespace Tessera {

namespace {

using Slot = GamePassRewardSlotUIEntity;

// The free or the paid reward in a section of a pass: its table column and its widgets.
struct Side {
  GamePassKindEnum kind;
  std::string ShopPassInfo::*pack;
  Slot::ButtonEnum button;
  Slot::ImageEnum ground, icon;
  Slot::TextEnum amount;
  Slot::GetObjectEnum complete, lock;
};
constexpr Side kSides[] = {{GamePassKindEnum::Free, &ShopPassInfo::Free_Pack_Key,
                            Slot::ButtonEnum::Button_Free_Reward, Slot::ImageEnum::Set_Free_Item_Ground,
                            Slot::ImageEnum::Set_Free_Item_Icon, Slot::TextEnum::Set_Free_Item_Amount,
                            Slot::GetObjectEnum::Get_Free_Item_Complete, Slot::GetObjectEnum::Get_Free_Lock},
                           {GamePassKindEnum::Paid, &ShopPassInfo::Paid_Pack_Key,
                            Slot::ButtonEnum::Button_Paid_Reward, Slot::ImageEnum::Set_Paid_Item_Ground,
                            Slot::ImageEnum::Set_Paid_Item_Icon, Slot::TextEnum::Set_Paid_Item_Amount,
                            Slot::GetObjectEnum::Get_Paid_Item_Complete, Slot::GetObjectEnum::Get_Paid_Lock}};

bool IsForMe(const Side& side, std::string_view passKey) {
  return side.kind == GamePassKindEnum::Free || ItemShopGamePassSystem::IsAlreadyPurchase(passKey);
}

std::string ConditionText(const ShopPassInfo& pass, int sectionKey) {
  const int level = ItemShopGamePassSystem::GetSectionLevel(pass, sectionKey);
  return pass.Game_Pass_Type == GamePassEnum::Stage ? StageMainStageLevelSystem::GetStageName(level)
                                                    : std::to_string(level);
}

}  // namespace

// --- A section

void GamePassRewardSlotUIEntity::Show(const std::string& passKey, int sectionKey) {
  SlotPassKey = passKey;
  SlotSectionKey = sectionKey;
  const ShopPassInfo& pass = *PurchaseDataInfoSystem::GetPassInfo(passKey);
  TextUIDic[TextEnum::Set_Condition].Set(ConditionText(pass, sectionKey));
  for (const Side& side : kSides) {
    const ItemInventoryData item = ItemPackSystem::GetFirstPackItem(pass.*side.pack);
    ShowItemLook(item.ItemKey, ImageUIic[side.icon], ImageUIic[side.ground]);
    TextUIDic[side.amount].Set(std::to_string(item.Amount * sectionKey));
  }
  OnRefreshUI();
}

void GamePassRewardSlotUIEntity::OnRefreshUI() {
  const bool isReached = ItemShopGamePassSystem::IsConditionVerify(
      *PurchaseDataInfoSystem::GetPassInfo(SlotPassKey), SlotSectionKey);
  for (const Side& side : kSides) {
    const bool isOpen = isReached && IsForMe(side, SlotPassKey);
    ButtonUIDic[side.button].SetInteractable(isOpen);
    GetObjectUIDic[side.lock].SetActive(!isOpen);
    GetObjectUIDic[side.complete].SetActive(
        ItemShopGamePassRecordSystem::IsRewardClaim(side.kind, SlotPassKey, SlotSectionKey));
  }
}

bool GamePassRewardSlotUIEntity::CanClaim() const {
  return std::ranges::any_of(kSides, [this](const Side& side) {
    return ItemShopGamePassClaimSystem::IsClaimPossible(side.kind, SlotPassKey, SlotSectionKey);
  });
}

// --- A pass

void GamePassContentSlotUIEntity::OnInit() {
  SetKeyTexts(*this);
  Button& purchase = ButtonUIDic[ButtonEnum::Button_Purchase];
  purchase.Object().Add<Irreversible>().TakesMoney = true;
  purchase.OnClick.Add({this, &GamePassContentSlotUIEntity::OnGamePassPurchase});
  ButtonExtension::OnSetNeed(purchase, [this] {
    const ShopPassInfo* pass = PurchaseDataInfoSystem::GetPassInfo(PassKey);
    const bool isNext = !pass || ItemShopGamePassSystem::IsAlreadyPrePurchaseGet(*pass);
    return Missing(isNext ? "" : "Lang_Game_Pass_Need_Pre_Pass_Ticket");
  });
  Button& all = ButtonUIDic[ButtonEnum::Button_All_Claim];
  all.OnClick.Add({this, &GamePassContentSlotUIEntity::OnAllClaim});
  ButtonExtension::OnSetNeed(all, [this] {
    for (size_t i = 0; i < PassRewardSlotList.Count(); ++i)
      if (PassRewardSlotList[i].CanClaim()) return Missing();
    return Missing("Lang_Game_Pass_UI_Alert_Empty_Claim");
  });
  PassRewardSlotList.OnMade = [](GamePassRewardSlotUIEntity& slot) {
    for (const Side& side : kSides) {
      Button& button = slot.ButtonUIDic[side.button];
      button.OnClick.Add([&slot, kind = side.kind] {
        const ItemList items =
            ItemShopGamePassClaimSystem::OnClaim(kind, slot.SlotPassKey, slot.SlotSectionKey);
        slot.OnRefreshUI();
        Alert::ItemGet::ToastList(items);
      });
      ButtonExtension::OnAddClickSound(button, "Sound_Item_Upgrade");
    }
  };
}

void GamePassContentSlotUIEntity::Show(const std::string& passKey) {
  PassKey = passKey;
  const ShopPassInfo& pass = *PurchaseDataInfoSystem::GetPassInfo(passKey);
  const int sections = ItemShopGamePassSystem::GetSectionCount(pass);
  const ItemInventoryData prize = ItemPackSystem::GetFirstPackItem(pass.Paid_Pack_Key);
  TextUIDic[TextEnum::Set_Pass_Type_Name].Set(GetWord::Key(pass.Section_Language_Key));
  TextUIDic[TextEnum::Set_Desc].Set(
      GetWord::Key("Lang_Game_Pass_Content_Slot_UI_Total",
                   {ItemDataInfoSystem::GetItemName(prize.ItemKey),
                    NumberSystem::Grouped(double(prize.Amount * sections * (sections + 1) / 2))}));
  TextUIDic[TextEnum::Set_Mileage_Amount].Set(GetWord::Key(
      "Lang_Default_UI_Plus_N", {std::to_string(ItemPackSystem::GetFirstItemAmount(pass.Mileage_Pack_Key))}));
  ImageUIic[ImageEnum::Set_Pass_Ground].Set(GradeBackground("Kit/Stage_", prize.ItemKey));
  ImageUIic[ImageEnum::Set_Pass_Icon].Set(ItemDataInfoSystem::GetItemIcon(prize.ItemKey));
  ShowPrice();
  PassRewardSlotList.Show(
      SlotContentUIDic[SlotContentEnum::Slot_Content_Pass_List], std::views::iota(1, sections + 1),
      [&](GamePassRewardSlotUIEntity& slot, int section) { slot.Show(passKey, section); });
}

void GamePassContentSlotUIEntity::ShowPrice() {
  const ShopPassInfo& pass = *PurchaseDataInfoSystem::GetPassInfo(PassKey);
  const bool isBought = ItemShopGamePassSystem::IsAlreadyPurchase(PassKey);
  ButtonUIDic[ButtonEnum::Button_Purchase].SetInteractable(!isBought);
  TextUIDic[TextEnum::Set_Price].Set(isBought ? GetWord::Key("Lang_Pass_Content_List_System_Pass_Purchase")
                                              : PurchasePriceTextSystem::GetPriceText(pass));
}

void GamePassContentSlotUIEntity::ScrollToRemainReward() {
  auto* scroll = GetObjectUIDic[GetObjectEnum::Get_Scroll_Rect].Get<ScrollView>();
  if (!scroll || PassRewardSlotList.Count() == 0) return;
  const auto isRemaining = [this](int section) {
    return std::ranges::any_of(kSides, [&](const Side& side) {
      return IsForMe(side, PassKey) &&
             !ItemShopGamePassRecordSystem::IsRewardClaim(side.kind, PassKey, section);
    });
  };
  int section = 1;
  while (section < int(PassRewardSlotList.Count()) && !isRemaining(section)) ++section;
  ScrollRectExtension::ScrollToCore(*scroll, PassRewardSlotList[size_t(section - 1)].Object(), 1);
}

void GamePassContentSlotUIEntity::OnGamePassPurchase() {
  if (!ItemShopGamePassSystem::IsAlreadyPurchase(PassKey)) ItemShopGamePassSystem::OnPurchasePass(PassKey);
}

void GamePassContentSlotUIEntity::OnAllClaim() {
  const ItemList items = ItemShopGamePassClaimSystem::OnAllClaim(PassKey);
  if (items.empty()) return;
  Show(std::string(PassKey));
  ScrollToRemainReward();
  Alert::ItemGet::ToastPop(items);
}

// --- The screen

void GamePassUIManager::OnInit() {
  SetKeyTexts(*this);
  ButtonUIDic[ButtonEnum::Button_Close].OnClick.Add({this, &GamePassUIManager::OnCloseUI});
  ButtonUIDic[ButtonEnum::Tab_Button_Level].OnClick.Add([this] { OnSelectTab(GamePassEnum::Level); });
  Button& stages = ButtonUIDic[ButtonEnum::Tab_Button_Stage];
  stages.OnClick.Add([this] { OnSelectTab(GamePassEnum::Stage); });
  ButtonExtension::OnAddNewIconAreaThenOnClickEvent(stages, NewIconObjectEnum::StagePassTab);

  using Tab = GamePassTabSlotUIEntity;
  TabSlotList.Show(
      SlotContentUIDic[SlotContentEnum::Slot_Content_Tab], ShopSTO::GetInstance().PassDic,
      [this](Tab& slot, const auto& row) {
        slot.PassKey = row.first;
        slot.PassType = row.second.Game_Pass_Type;
        slot.TextUIDic[Tab::TextEnum::Set_Tab_Name].Set(GetWord::Key(row.second.Title_Language_Key));
        slot.ButtonUIDic[Tab::ButtonEnum::Button_Tab].OnClick.Add(
            [this, &slot] { OnTabChange(slot.PassKey); });
      });
  ContentSlot = &SlotUISystem::GetSlotToContent<GamePassContentSlotUIEntity>(
      SlotContentUIDic[SlotContentEnum::Slot_Content_Area]);
  ContentSlot->OnInit();
}

void GamePassUIManager::OnOpenUI() {
  ShowScreen(*this);
  OnSelectTab(ActivePassKey.empty() ? GamePassEnum::Level
                                    : PurchaseDataInfoSystem::GetPassInfo(ActivePassKey)->Game_Pass_Type);
}

void GamePassUIManager::OnCloseUI() {
  HideScreen(*this);
}

void GamePassUIManager::OnSelectTab(GamePassEnum type) {
  const bool isStage = type == GamePassEnum::Stage;
  GetObjectUIDic[GetObjectEnum::Get_Active_Tab_Button_Level].SetActive(!isStage);
  GetObjectUIDic[GetObjectEnum::Get_Active_Tab_Button_Stage].SetActive(isStage);
  if (isStage) AlarmManager::GetInstance().NewIconAreaSys.OnHide(NewIconObjectEnum::StagePassTab);
  for (size_t i = 0; i < TabSlotList.Count(); ++i) TabSlotList[i].SetActive(TabSlotList[i].PassType == type);

  const ShopPassInfo* active = ShopSTO::GetInstance().PassDic.Find(ActivePassKey);
  OnTabChange(active && active->Game_Pass_Type == type
                  ? std::string(ActivePassKey)
                  : ItemShopGamePassRecordSystem::GetRemainRewardPassKey(type));
}

void GamePassUIManager::OnTabChange(const std::string& passKey) {
  if (passKey.empty()) return;
  ActivePassKey = passKey;
  for (size_t i = 0; i < TabSlotList.Count(); ++i) {
    GamePassTabSlotUIEntity& tab = TabSlotList[i];
    tab.GetObjectUIDic[GamePassTabSlotUIEntity::GetObjectEnum::Get_Active].SetActive(tab.PassKey ==
                                                                                     ActivePassKey);
  }
  ContentSlot->Show(ActivePassKey);
  ContentSlot->ScrollToRemainReward();
  ShowAsWhole(ContentSlot->Object());
}

}  // namespace Tessera
