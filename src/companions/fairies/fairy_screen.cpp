#include "companions/fairies/fairy_screen.h"

#include "companions/fairies/fairy_catalogue.h"
#include "core/data/setting_sto.h"
#include "core/numbers/number_system.h"
#include "core/screens/alert.h"
#include "core/screens/key_texts.h"
#include "core/screens/ui_manager.h"
#include "core/screens/ui_tools.h"
#include "core/sound/sound_manager.h"
#include "engine/canvas/irreversible.h"
#include "engine/scene_object.h"
#include "items/item_auto_tracking.h"
#include "items/item_info.h"
#include "items/price.h"
#include "mainscreen/global_menu.h"
#include "quests/unlocks.h"

namespace Tessera {

namespace {

using Fairies = PetFairyUIManager;
using enum Fairies::ButtonEnum;
using enum Fairies::WindowEnum;
using enum PetFairyGachaInfoKeyEnum;

struct SortWay {
  Fairies::ButtonEnum button;
  FairyList (*sort)(FairyList);
  std::string_view nameKey;
};
// In the order of FairySortEnum.
constexpr SortWay kSorts[] = {
    {Button_Fairy_Sort_1, PetFairySortSystem::GetSortDefaultByTierEnchantLevel,
     "Lang_Pet_Fairy_UI_Button_Fairy_Sort_1"},
    {Button_Fairy_Sort_2, PetFairySortSystem::GetSortByEnchantLevel, "Lang_Pet_Fairy_UI_Button_Fairy_Sort_2"},
    {Button_Fairy_Sort_3, PetFairySortSystem::GetSortByLevel, "Lang_Pet_Fairy_UI_Button_Fairy_Sort_3"},
    {Button_Fairy_Sort_4, PetFairySortSystem::GetSortFairyId, "Lang_Pet_Fairy_UI_Button_Fairy_Sort_4"},
};

struct DrawButton {
  Fairies::ButtonEnum button;
  PetFairyGachaInfoKeyEnum gacha;
  int count;
  std::string_view pool, size;  // parts of widget names: "Set_" + pool + "_Need_Item_Icon_" + size
};
constexpr DrawButton kDraws[] = {
    {Button_Gacha_One, Pet_Ruby_Gacha, 1, "Gacha", "One"},
    {Button_Gacha_Ten, Pet_Ruby_Gacha, 9, "Gacha", "Ten"},
    {Button_Dia_Gacha_One, Pet_Dia_Gacha, 1, "Dia_Gacha", "One"},
    {Button_Dia_Gacha_Ten, Pet_Dia_Gacha, 9, "Dia_Gacha", "Ten"},
};

}  // namespace

void PetFairyUIManager::OnInit() {
  SetKeyTexts(*this);
  ShowPurse(TextUIDic[TextEnum::Set_Level_Up_Need_Item_1_Amount_Monitor],
            ImageUIic[ImageEnum::Set_Level_Up_Need_Item_1_Icon_Monitor],
            SettingSTO::PetFairyLevelUpRecipeFirstItemKey, 1);
  ShowPurse(TextUIDic[TextEnum::Set_Level_Up_Need_Item_2_Amount_Monitor],
            ImageUIic[ImageEnum::Set_Level_Up_Need_Item_2_Icon_Monitor],
            SettingSTO::PetFairyLevelUpRecipeSecondItemKey, 1);
  FairySlotList.OnMade = [this](PetFairySlotUIEntity& slot) {
    Button& select = slot.ButtonUIDic[PetFairySlotUIEntity::ButtonEnum::Button_Select];
    select.OnClick.Add([this, &slot] { OnSelectButtonClick(slot.FairyId); });
    ButtonExtension::OnIgnoreSecondTap(select);
  };
  FairySlotList.Prepare(SlotContentUIDic[SlotContentEnum::Slot_Content_Fairy_list],
                        size_t(SettingSTO::PetFairyInventoryMax));
  levelUpCost_.OnMade = [](PetFairyItemRecipeSlotUIEntity& slot) { slot.OnInit(); };
  BindButtons();
  BindGacha();
  promote_.OnInit();
  enchant_.OnInit();
  dismantle_.OnInit();
}

void PetFairyUIManager::BindButtons() {
  const auto opens = [this](ButtonEnum button, WindowEnum window) {
    ButtonUIDic[button].OnClick.Add([this, window] { OnTabOpen(window); });
  };
  opens(Tab_Button_Pet_List, Window_Pet_List);
  opens(Tab_Button_Gacha, Window_Gacha);
  opens(Tab_Button_Dismantle, Window_Dismantle);
  opens(Button_Promote, Window_Promote);
  opens(Button_Enchant, Window_Enchant);
  for (const ButtonEnum back : {Button_Promote_Back, Button_Enchant_Back, Button_Dismantle_Back})
    opens(back, Window_Pet_List);

  ButtonUIDic[Close_Button].OnClick.Add({this, &Fairies::OnCloseUI});
  ButtonUIDic[Button_Guide].OnClick.Add(
      [] { Alert::Help::Key("Lang_Pet_Fairy_UI_Guide", Speaker::Serafin); });
  ButtonUIDic[Button_Collection].OnClick.Add([] { Screen<PetFairyCollectionUIManager>().OnOpenUI(); });
  ButtonUIDic[Button_Fairy_Lock].OnClick.Add({this, &Fairies::OnCheckLockAndUnLock});
  ButtonUIDic[Button_Level_Up].OnClick.Add({this, &Fairies::OnLevelUpButtonClick});
  ButtonExtension::OnAddButtonRepeat(ButtonUIDic[Button_Level_Up]);
  ButtonExtension::OnSetNeed(ButtonUIDic[Button_Level_Up], [this]() -> Missing {
    return SelectedFairyId == 0 || PetFairyCheckSystem::IsMaxLevel(SelectedFairyId)
               ? ""  // the button is disabled then, so it needs no reason
               : MissingFor(PetFairyLevelUpSystem::GetLevelUpNeedItemList(SelectedFairyId));
  });
  ButtonUIDic[Button_Equip].OnClick.Add([this] {
    if (!PetFairyEquipSystem::OnFairyEquip(SelectedFairyId)) return;
    SoundManager::GetInstance().PlaySys.OnEffectSoundPlay("Sound_Fairy_Call");
    OnRefreshUI();
  });
  ButtonUIDic[Button_Un_Equip].OnClick.Add([this] {
    PetFairyEquipSystem::OnFairyUnEquip(SelectedFairyId);
    OnRefreshUI();
  });

  ButtonUIDic[Button_Fairy_Sort_Main].OnClick.Add(
      [this] { OnSetSortWindow(!WindowUIDic[Window_Fairy_Sort].IsActiveSelf()); });
  for (size_t type = 0; type < std::size(kSorts); ++type)
    ButtonUIDic[kSorts[type].button].OnClick.Add(
        [this, type] { OnSortTypeButtonClick(FairySortEnum(type)); });
}

// --- Opening and closing

void PetFairyUIManager::OnOpenUI() {
  constexpr auto kButton = GlobalMenuUIManager::ButtonEnum::Pet_Button;
  if (OpenCheckSystem::IsNotYetOpenAndNotice("Menu_Pet_Fairy"))
    return Screen<GlobalMenuUIManager>().MenuSelectToNoneSys.OnToNoneMenu(kButton);
  OnTabOpen(Window_Pet_List);
  ShowMenu(*this, kButton);
}

void PetFairyUIManager::OnCloseUI() {
  if (!IsOpenUI()) return;
  SelectedFairyId = 0;
  promote_.OnCloseSuccessUI();
  enchant_.OnCloseSuccessUI();
  dismantle_.OnCloseBatchUI();
  OnCloseWindowGachaListUI();
  HideMenu(*this, GlobalMenuUIManager::ButtonEnum::Pet_Button);
}

void PetFairyUIManager::OnTabOpen(WindowEnum window) {
  if (window != CurrentWindowEnum) {
    promote_.OnClear();
    enchant_.OnClear();
    dismantle_.OnClear();
  }
  CurrentWindowEnum = window;
  for (const WindowEnum each :
       {Window_Pet_List, Window_Promote, Window_Enchant, Window_Dismantle, Window_Gacha})
    WindowUIDic[each].SetActive(each == window);
  WindowUIDic[Window_Fairy_List].SetActive(window != Window_Gacha);
  GetObjectUIDic[GetObjectEnum::Get_Active_Tab_Button_Pet_List].SetActive(window == Window_Pet_List);
  GetObjectUIDic[GetObjectEnum::Get_Active_Tab_Button_Gacha].SetActive(window == Window_Gacha);
  GetObjectUIDic[GetObjectEnum::Get_Active_Tab_Button_Dismantle].SetActive(window == Window_Dismantle);
  OnSetSortWindow(false);
  OnRefreshUI();
  ShowAsWhole(Object());
}

void PetFairyUIManager::OnRefreshUI() {
  TextUIDic[TextEnum::Set_Inventory_Count].Set(std::to_string(PetFairyDataInfoSystem::GetFairyHaveAmount()) +
                                               "/" + std::to_string(SettingSTO::PetFairyInventoryMax));
  TextUIDic[TextEnum::Set_Fairy_Sort_Current].Set(GetWord::Key(kSorts[size_t(CurrentSortType)].nameKey));
  const FairyList fairies = ListOfWindow();
  if (CurrentWindowEnum == Window_Pet_List && !PetFairyCheckSystem::IsHavePetFairy(SelectedFairyId))
    SelectedFairyId = fairies.empty() ? 0 : fairies.front()->ItemId;
  OnSetList(fairies);
  if (CurrentWindowEnum == Window_Pet_List) OnRefreshSelected();
  if (CurrentWindowEnum == Window_Promote) promote_.OnRefreshUI();
  if (CurrentWindowEnum == Window_Enchant) enchant_.OnRefreshUI();
  if (CurrentWindowEnum == Window_Dismantle) dismantle_.OnRefreshUI();
  if (CurrentWindowEnum == Window_Gacha) OnRefreshPrices();
}

// --- The list

FairyList PetFairyUIManager::ListOfWindow() const {
  if (CurrentWindowEnum == Window_Promote) return promote_.GetList();
  if (CurrentWindowEnum == Window_Enchant) return enchant_.GetList();
  if (CurrentWindowEnum == Window_Dismantle) return PetFairyDismantleResultSystem::GetDismantleList();
  if (CurrentWindowEnum == Window_Gacha) return {};
  return kSorts[size_t(CurrentSortType)].sort(PetFairyDataInfoSystem::GetFairyList());
}

void PetFairyUIManager::OnSetList(const FairyList& fairies) {
  FairySlotList.Show(SlotContentUIDic[SlotContentEnum::Slot_Content_Fairy_list], fairies,
                     [](PetFairySlotUIEntity& slot, const ItemInventoryData* fairy) { slot.Show(*fairy); });
  GetObjectUIDic[GetObjectEnum::Get_Empty_Slot].SetActive(fairies.empty());
  OnRefreshMarks();
}

bool PetFairyUIManager::IsMarked(int fairyId) const {
  if (CurrentWindowEnum == Window_Promote) return promote_.IsChosen(fairyId);
  if (CurrentWindowEnum == Window_Enchant) return enchant_.IsChosen(fairyId);
  if (CurrentWindowEnum == Window_Dismantle) return dismantle_.IsChosen(fairyId);
  return fairyId == SelectedFairyId;
}

void PetFairyUIManager::OnRefreshMarks() {
  for (size_t i = 0; i < FairySlotList.Count(); ++i)
    FairySlotList[i].OnSelected(IsMarked(FairySlotList[i].FairyId));
}

void PetFairyUIManager::OnSelectButtonClick(int fairyId) {
  if (CurrentWindowEnum == Window_Promote) return promote_.OnSelectRecipe(fairyId);
  if (CurrentWindowEnum == Window_Enchant) return enchant_.OnSelectRecipe(fairyId);
  if (CurrentWindowEnum == Window_Dismantle) return dismantle_.OnSelectToDismantleList(fairyId);
  SelectedFairyId = fairyId;
  OnRefreshMarks();
  OnRefreshSelected();
  ShowAsWhole(Object());
}

void PetFairyUIManager::OnSortTypeButtonClick(FairySortEnum type) {
  const SortWay& way = kSorts[size_t(type)];
  CurrentSortType = type;
  TextUIDic[TextEnum::Set_Fairy_Sort_Current].Set(GetWord::Key(way.nameKey));
  OnSetList(way.sort(ListOfWindow()));
  OnSetSortWindow(false);
}

void PetFairyUIManager::OnSetSortWindow(bool isOpen) {
  WindowUIDic[Window_Fairy_Sort].SetActive(isOpen);
}

// --- The selected fairy

void PetFairyUIManager::OnRefreshSelected() {
  const ItemInventoryData* fairy = PetFairyDataInfoSystem::GetPetFairyInventoryData(SelectedFairyId);
  OnSetFairyProfileUI(fairy);
  OnRefreshButtonsUI(fairy);
  OnSetLevelUpPanelUI(fairy);
  effects_.Show(SlotContentUIDic[SlotContentEnum::Slot_Content_Select_Pet_Effect],
                fairy ? AllLinesOf(fairy->ItemKey, fairy->TierLevel, fairy->Level, fairy->EnchantLevel)
                      : std::vector<FairyLine>(),
                [](PetFairyEffectSlotUIEntity& slot, const FairyLine& line) { slot.Show(line); });
}

void PetFairyUIManager::OnSetFairyProfileUI(const ItemInventoryData* fairy) {
  using namespace PetFairyDataInfoSystem;
  ImageUIic[ImageEnum::Set_Full_Profile].Set(GetFullProfileImage(fairy ? fairy->ItemKey : ""));
  ImageUIic[ImageEnum::Set_Fairy_Family].Set(fairy ? GetPetFairyFamilyIcon(fairy->ItemKey) : "");
  ImageUIic[ImageEnum::Set_Tier_Plaque].Set(fairy ? "Kit/Plaque_" + std::to_string(8 - fairy->TierLevel)
                                                  : "");
  TextUIDic[TextEnum::Set_Fairy_Name].Set(fairy ? GetWord::ItemName(fairy->ItemKey) : "");
  TextUIDic[TextEnum::Set_Fairy_Tier].Set(fairy ? GetPetFairyTierNameByTierLevel(fairy->TierLevel) : "");
  TextUIDic[TextEnum::Set_Fairy_Level].Set(
      fairy ? GetWord::Key("Lang_Default_UI_Level_N", {std::to_string(fairy->Level)}) : "");
  if (!fairy) return;
  GetObjectUIDic[GetObjectEnum::Get_Fairy_Lock].SetActive(fairy->IsLock);
  GetObjectUIDic[GetObjectEnum::Get_Fairy_Un_Lock].SetActive(!fairy->IsLock);
}

void PetFairyUIManager::OnRefreshButtonsUI(const ItemInventoryData* fairy) {
  const int id = fairy ? fairy->ItemId : 0;
  const bool isEquip = fairy && fairy->IsEquip;
  ButtonUIDic[Button_Un_Equip].Object().SetActive(isEquip);
  ButtonUIDic[Button_Equip].Object().SetActive(!isEquip);
  ButtonUIDic[Button_Equip].SetInteractable(fairy && !PetFairyCheckSystem::IsAlreadyEquipItemKey(id));
  ButtonUIDic[Button_Promote].SetInteractable(!PetFairyPromoteSystem.isMax(id));
  ButtonUIDic[Button_Enchant].SetInteractable(!PetFairyEnchantSystem.isMax(id));
}

void PetFairyUIManager::OnSetLevelUpPanelUI(const ItemInventoryData* fairy) {
  const bool canGrow = fairy && !PetFairyCheckSystem::IsMaxLevel(fairy->ItemId);
  const ItemList cost = canGrow ? PetFairyLevelUpSystem::GetLevelUpNeedItemList(fairy->ItemId) : ItemList();
  levelUpCost_.Show(
      SlotContentUIDic[SlotContentEnum::Slot_Content_Levelup_Recipe], cost,
      [](PetFairyItemRecipeSlotUIEntity& slot, const ItemInventoryData& line) { slot.Show(line); });
  ButtonUIDic[Button_Level_Up].SetInteractable(canGrow);
  if (fairy) GetObjectUIDic[GetObjectEnum::Get_Level_Max].SetActive(!canGrow);
}

void PetFairyUIManager::OnCheckLockAndUnLock() {
  ItemInventoryData* fairy = PetFairyDataInfoSystem::GetPetFairyInventoryData(SelectedFairyId);
  if (!fairy) return;
  fairy->IsLock = !fairy->IsLock;
  ButtonUIDic[Button_Fairy_Lock].MarkActionChanged();
  OnRefreshUI();
}

void PetFairyUIManager::OnLevelUpButtonClick() {
  if (!PetFairyLevelUpSystem::OnUpgradeLevel(SelectedFairyId)) return;
  SoundManager::GetInstance().PlaySys.OnEffectSoundPlay("Sound_Item_Success");
  OnRefreshUI();
  Replay(GetObjectUIDic[GetObjectEnum::Get_Grown]);
}

// --- Summoning

void PetFairyUIManager::BindGacha() {
  ShowPurse(TextUIDic[TextEnum::Set_Gacha_Need_Item_Have_Amount],
            ImageUIic[ImageEnum::Set_Gacha_Need_Item_Icon],
            PetFairyDrawSystem::GetPrice(Pet_Ruby_Gacha, 1).ItemKey, .5);
  ShowPurse(TextUIDic[TextEnum::Set_Dia_Gacha_Need_Item_Have_Amount],
            ImageUIic[ImageEnum::Set_Dia_Gacha_Need_Item_Icon],
            PetFairyDrawSystem::GetPrice(Pet_Dia_Gacha, 1).ItemKey, .5);
  for (const DrawButton& draw : kDraws) {
    ButtonUIDic[draw.button].OnClick.Add([this, &draw] { OnPlayGacha(draw.gacha, draw.count); });
    ButtonUIDic[draw.button].Object().Add<Irreversible>();  // may be below the result's close button
    ButtonExtension::OnSetNeed(ButtonUIDic[draw.button], [&draw] {
      return MissingFor(PetFairyDrawSystem::GetPrice(draw.gacha, draw.count));
    });
  }
  ButtonUIDic[Button_Gacha_Rate_Guide].OnClick.Add([] {
    Alert::Help::Text({GetWord::Key("Lang_Pet_Fairy_UI_Rate_Guide"),
                       {Speaker::Serafin, PetFairyDrawSystem::GetChances(Pet_Ruby_Gacha)}});
  });
  ButtonUIDic[Button_Dia_Gacha_Rate_Guide].OnClick.Add([] {
    Alert::Help::Text({GetWord::Key("Lang_Pet_Fairy_UI_Dia_Rate_Guide"),
                       {Speaker::Serafin, PetFairyDrawSystem::GetChances(Pet_Dia_Gacha)}});
  });
  reveal_ = &SlotUISystem::GetSlotToContent<RevealUIEntity>(
      SlotContentUIDic[SlotContentEnum::Slot_Content_Gacha_List]);
  reveal_->OnInit({.between = .1, .sound = "Sound_Item_Pick_Up"});
  ButtonUIDic[Button_Gacha_List_Close].OnClick.Add({this, &Fairies::OnCloseWindowGachaListUI});
}

void PetFairyUIManager::OnRefreshPrices() {
  for (const DrawButton& draw : kDraws) {
    const Price price = PetFairyDrawSystem::GetPrice(draw.gacha, draw.count);
    const std::string pool(draw.pool), size(draw.size);
    Text& amount = TextUIDic["Set_" + pool + "_Need_Item_Amount_" + size];
    ShowPrice(price, amount, ImageUIic["Set_" + pool + "_Need_Item_Icon_" + size]);
    amount.Set(NumberSystem::Grouped(double(price.Amount)));
  }
}

void PetFairyUIManager::OnPlayGacha(PetFairyGachaInfoKeyEnum gacha, int count) {
  const std::vector<std::string> fairies = PetFairyDrawSystem::OnPlayGacha(gacha, count);
  if (fairies.empty()) return;
  OnRefreshUI();
  gachaList_.Open(GetObjectUIDic[GetObjectEnum::Get_Gacha_List], {this, &Fairies::OnCloseWindowGachaListUI});
  reveal_->OnShow(fairies);
}

void PetFairyUIManager::OnCloseWindowGachaListUI() {
  reveal_->OnStop();
  gachaList_.Close();
}

}  // namespace Tessera
