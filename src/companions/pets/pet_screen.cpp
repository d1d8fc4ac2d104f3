#include "companions/pets/pet_screen.h"

#include <algorithm>

#include "account/server_manager.h"
#include "battle/world_manager.h"
#include "companions/pets/pet_world.h"
#include "companions/pets/pets.h"
#include "core/events/update_manager.h"
#include "core/screens/alert.h"
#include "core/screens/held_amount.h"
#include "core/screens/key_texts.h"
#include "core/screens/ui_manager.h"
#include "engine/canvas/irreversible.h"
#include "engine/scene_object.h"
#include "engine/view/animator.h"
#include "engine/view/monster_look.h"
#include "engine/view/renderers.h"
#include "items/item_holdings.h"
#include "items/item_info.h"
#include "items/popups/item_look.h"
#include "items/price.h"
#include "stats/formulas/companion_formulas.h"
#include "stats/sources/companion_stats.h"
#include "stats/stat_texts.h"

namespace Tessera {

namespace {

using Pets = PetUIManager;
using enum Pets::ButtonEnum;
using enum Pets::TabContentEnum;
using Calculation::CalculationPetStatSystem::GetEndowmentStatValue;
using Calculation::CalculationPetStatSystem::GetEquipStatValue;

const TabGroup<Pets::TabContentEnum>::Row kTabs[] = {
    {Tab_Button_Upgrade, Tab_Content_Upgrade, Pets::GetObjectEnum::Get_Active_Tab_Button_Upgrade},
    {Tab_Button_Food, Tab_Content_Food, Pets::GetObjectEnum::Get_Active_Tab_Button_Food},
    {Tab_Button_Exchange, Tab_Content_Exchange, Pets::GetObjectEnum::Get_Active_Tab_Button_Exchange}};

constexpr int kPlaces = 3;   // for pets that follow the hero
constexpr int kClasses = 4;  // each adds an effect

const ItemInventoryData* HeldPet(std::string_view petKey) {
  return PetCheckSystem::IsHave(petKey) ? PetDataInfoSystem::GetPetInventoryData(petKey) : nullptr;
}

std::string LevelText(int level) {
  return GetWord::Key("Lang_Default_UI_Level_N", {std::to_string(level)});
}

// True if the pet has reached its maximum class and level, if the player doesn't have it, or if the table
// doesn't have its class.
bool HasNoNextStep(std::string_view petKey) {
  return !PetDataInfoSystem::GetPetUpgradeInfo(petKey) ||
         (PetCheckSystem::IsMaxClassLevel(petKey) && PetCheckSystem::IsMaxLevel(petKey));
}

bool IsClassStepDue(std::string_view petKey) {
  return !HasNoNextStep(petKey) && PetCheckSystem::IsNextStepClassUpgradeTrue(petKey);
}

// Returns the price of the pet's next level or class. Call only if HasNoNextStep() is false.
Price PriceOfGrowth(std::string_view petKey) {
  const PetUpgradeRowData& row = *PetDataInfoSystem::GetCurrentUpgradeInfo(petKey);
  return IsClassStepDue(petKey) ? Price{row.Class_Up_Need_Item, row.Class_Up_Need_Item_Amount}
                                : Price{row.Level_Up_Need_Item, row.Level_Up_Need_Item_Amount};
}

// Returns the text for the effect of one of the pet's classes, with its value now and after the next step.
std::string EndowmentText(std::string_view petKey, const StatInfoData& stat) {
  const ItemInventoryData* pet = HeldPet(petKey);
  const int level = pet ? pet->Level : 1;
  const auto at = [&](int each) {
    return GetWord::UnitValue(stat.Stat_Type, GetEndowmentStatValue(each, stat.Upgrade_Per));
  };
  const bool isFull = pet && PetCheckSystem::IsFullMaxLevel(petKey);
  return GetWord::Key(stat.Stat_Name_Value_Lang_Key,
                      {at(level), isFull ? GetWord::Key("Lang_Default_UI_Max")
                                         : at(IsClassStepDue(petKey) ? level : level + 1)});
}

Missing MissingForLevel(std::string_view petKey) {
  if (!PetCheckSystem::IsHave(petKey)) return "Lang_Pet_UI_Meet_First";
  if (PetCheckSystem::IsFullMaxLevel(petKey)) return "Lang_Pet_Level_Up_Max";
  if (!PetCheckSystem::IsNextStepLevelUpgradeTrue(petKey)) return "Lang_Pet_UI_Alert_Need_Class_Up";
  return MissingFor(PriceOfGrowth(petKey));
}

Missing MissingForClass(std::string_view petKey) {
  if (!PetCheckSystem::IsHave(petKey)) return "Lang_Pet_UI_Meet_First";
  if (!PetCheckSystem::IsNextStepClassUpgradeTrue(petKey)) return "Lang_Pet_UI_Alert_Reamin_Level_Up";
  if (PetCheckSystem::IsFullMaxLevel(petKey)) return "Lang_Pet_Level_Up_Max";
  return HasNoNextStep(petKey) ? "Lang_Default_UI_Max_Level_Over" : MissingFor(PriceOfGrowth(petKey));
}

Missing MissingForFollowing(std::string_view petKey) {
  if (!PetCheckSystem::IsHave(petKey)) return "Lang_Pet_UI_Meet_First";
  return !PetCheckSystem::IsEquip(petKey) && PetCheckSystem::IsEquipSlotFull() ? "Lang_Pet_UI_Equip_Max" : "";
}

void RecalculatePetStats() {
  StatPetEquipToStatDicSystem::SetPetEquipStatCalculateToDic();
  StatPetEquipToStatDicSystem::SetPetHaveStatCalculateToDic();
}

}  // namespace

// --- Entries

void PetEquipSlotUIEntity::Show(std::string_view petKey) {
  Image& icon = ImageUIic[ImageEnum::Set_Pet_Icon];
  icon.SetActive(!petKey.empty());
  if (!petKey.empty()) icon.Set(PetDataInfoSystem::GetPetProfileIcon(petKey));
  ButtonUIDic[ButtonEnum::Button_Un_Equip].SetActive(!petKey.empty());
  GetObjectUIDic[GetObjectEnum::Get_None_Equip].SetActive(petKey.empty());
}

void PetSlotUIEntity::OnInit(std::string_view key) {
  PetItemKey = key;
  ShowItemLook(key, ImageUIic[ImageEnum::Set_Pet_Icon], ImageUIic[ImageEnum::Set_Background]);
}

void PetSlotUIEntity::OnRefresh() {
  const ItemInventoryData* pet = HeldPet(PetItemKey);
  ImageUIic[ImageEnum::Set_Pet_Icon].Set(PetDataInfoSystem::GetPetProfileIcon(PetItemKey));
  ImageUIic[ImageEnum::Set_Star_Grade].Set(PetDataInfoSystem::GetPetStarGradeSprite(PetItemKey));
  TextUIDic[TextEnum::Set_Level].Set(pet ? LevelText(pet->Level) : "");
  GetObjectUIDic[GetObjectEnum::Get_Not_Have].SetActive(!pet);
  GetObjectUIDic[GetObjectEnum::Get_Equip].SetActive(pet && pet->IsEquip);
}

void PetEffectSlotUIEntity::Show(std::string_view typeKey, const StatInfoData& stat, std::string_view value) {
  TextUIDic[TextEnum::Set_Effect_Type].Set(GetWord::Key(typeKey));
  TextUIDic[TextEnum::Set_Effect_Name].Set(GetWord::Key(stat.Stat_Name_Lang_Key));
  TextUIDic[TextEnum::Set_Effect_Value].Set(value);
}

void PetEffectSlotUIEntity::ShowLock(bool isLocked, int classLevel) {
  GetObjectUIDic[GetObjectEnum::Get_Lock].SetActive(isLocked);
  ImageUIic[ImageEnum::Set_Lock_Condition].Set(ItemDataInfoSystem::GetItemStarGradeSprite(classLevel));
}

// --- The screen

void PetUIManager::OnInit() {
  SetKeyTexts(*this);
  tabs_.OnInit(*this, kTabs, [this](TabContentEnum tab) { OnSelectTab(tab); });
  using Need = Missing (*)(std::string_view);
  const auto bind = [this](ButtonEnum name, std::string_view sound, Action action, Need missing = nullptr) {
    Button& button = ButtonUIDic[name];
    ButtonExtension::OnAddClickSound(button, sound);
    button.OnClick.Add(std::move(action));
    if (missing) ButtonExtension::OnSetNeed(button, [this, missing] { return missing(SelectedPetItemKey); });
  };
  ButtonUIDic[Close_Button].OnClick.Add({this, &Pets::OnCloseUI});
  bind(Button_Equip, "Sound_Effect_Ui_Touch", {this, &Pets::OnEquipButtonClick}, MissingForFollowing);
  bind(Button_Equip_Level_Upgrade, "Sound_Effect_Stat_Up_Button", {this, &Pets::OnLevelUpgradeButtonClick},
       MissingForLevel);
  ButtonExtension::OnAddButtonRepeat(ButtonUIDic[Button_Equip_Level_Upgrade]);
  bind(Button_Equip_Grade_Upgrade, "Sound_Effect_Stat_Up_Button", {this, &Pets::OnGradeUpgradeButtonClick},
       MissingForClass);
  // Takes the place of the button for levels, which players tap quickly.
  ButtonUIDic[Button_Equip_Grade_Upgrade].Object().Add<Irreversible>();
  bind(Button_Food_Play, "Sound_Effect_Ui_Touch", [this] { FoodPlayButtonUISys.OnStartPlay(); });
  bind(Button_Food_Play_30, "Sound_Effect_Ui_Touch", [this] { FoodPlayButtonUISys.OnStartQuick30Play(); });
  MakeSlots();
  FoodPlayButtonUISys.OnInit();
  exchangeContentUISys.OnInit();
}

void PetUIManager::MakeSlots() {
  for (int slotNo = 0; slotNo < kPlaces; ++slotNo) {
    auto& slot = SlotUISystem::GetSlotToContent<PetEquipSlotUIEntity>(
        SlotContentUIDic[SlotContentEnum::Slot_Content_Equip_Pet]);
    slot.ButtonUIDic[PetEquipSlotUIEntity::ButtonEnum::Button_Un_Equip].OnClick.Add(
        [this, slotNo] { OnUnEquipSlotButtonClick(slotNo); });
    PetEquipSlotList.push_back(&slot);
  }
  for (const auto& [key, info] : PetSTO::GetInstance().PetInfoDic) {
    auto& slot =
        SlotUISystem::GetSlotToContent<PetSlotUIEntity>(SlotContentUIDic[SlotContentEnum::Slot_Content_Pet]);
    slot.OnInit(key);
    slot.ButtonUIDic[PetSlotUIEntity::ButtonEnum::Button_Select].OnClick.Add(
        [this, &slot] { OnPetSelectButtonClick(slot.PetItemKey); });
    PetSlotDic[key] = &slot;
  }
  for (int line = 0; line <= kClasses; ++line)
    PetEffectSlotList.push_back(&SlotUISystem::GetSlotToContent<PetEffectSlotUIEntity>(
        SlotContentUIDic[SlotContentEnum::Slot_Content_Effect]));
}

void PetUIManager::OnOpenUI() {
  if (SelectedPetItemKey.empty()) SelectedPetItemKey = PetSlotDic.begin()->first;
  OnSelectTab(Tab_Content_Upgrade);
  ShowScreen(*this);
}

void PetUIManager::OnCloseUI() {
  FoodPlayButtonUISys.OnStopPlay();
  HideScreen(*this);
}

void PetUIManager::OnSelectTab(TabContentEnum tab) {
  if (tab == Tab_Content_Upgrade) OnRefreshUpgradeUI();
  if (tab == Tab_Content_Food) FoodPlayButtonUISys.OnRefreshUI();
  if (tab == Tab_Content_Exchange) exchangeContentUISys.OnRefreshUI();
  tabs_.Choose(tab);
}

// --- The selected pet

void PetUIManager::OnRefreshUpgradeUI() {
  SetEquipPanelUI();
  SetPetInventoryUI();
  SetSelectedPetInfoPanelUI();
  SetFoodArea();
  SetEffectList();
  SetGrowthButtons();
}

void PetUIManager::SetEquipPanelUI() {
  for (int slotNo = 0; slotNo < kPlaces; ++slotNo)
    PetEquipSlotList[size_t(slotNo)]->Show(PetDataInfoSystem::GetEquipPetKeyInArray(slotNo));
  GetObjectUIDic[GetObjectEnum::Get_Follows].SetActive(PetCheckSystem::IsEquip(SelectedPetItemKey));
}

void PetUIManager::SetPetInventoryUI() {
  for (const auto& [key, slot] : PetSlotDic) {
    slot->OnRefresh();
    slot->GetObjectUIDic[PetSlotUIEntity::GetObjectEnum::Get_Selected].SetActive(key == SelectedPetItemKey);
  }
}

void PetUIManager::SetSelectedPetInfoPanelUI() {
  SceneObject& stage = GetObjectUIDic[GetObjectEnum::Get_Pet_Avatar];
  auto* figure = stage.GetInChildren<Animator>();
  if (!figure) {
    figure = &SceneObject::Create("Pet", &stage).Add<Animator>("companion");
    figure->Object().Add<SpriteRenderer>();
  }
  const std::string picture = PetDataInfoSystem::GetPetPicture(SelectedPetItemKey);
  ShowMonster(figure->Object(), picture);
  figure->Object().Get<SpriteRenderer>()->Picture = picture + "/Stage";
  figure->SetTrigger("OnIdle");
  TextUIDic[TextEnum::Set_Select_Pet_Name].Set(GetWord::ItemName(SelectedPetItemKey));
  TextUIDic[TextEnum::Set_Select_Pet_Level].Set(
      LevelText(PetDataInfoSystem::GetPetLevel(SelectedPetItemKey)));
  ImageUIic[ImageEnum::Set_Select_Star_Class_Level].Set(
      PetDataInfoSystem::GetPetStarGradeSprite(SelectedPetItemKey));
}

void PetUIManager::SetFoodArea() {
  TextUIDic[TextEnum::Set_Lang_Pet_UI_Meet_First].SetActive(!PetCheckSystem::IsHave(SelectedPetItemKey));
  const bool isShown = !HasNoNextStep(SelectedPetItemKey);
  GetObjectUIDic[GetObjectEnum::Get_Food_Area].SetActive(isShown);
  if (!isShown) return;
  const Price price = PriceOfGrowth(SelectedPetItemKey);
  const int64_t held = ItemGetInventorySystem::GetItemAmount(price.ItemKey);
  ImageUIic[ImageEnum::Set_Select_Pet_Food_Icon].Set(ItemDataInfoSystem::GetItemIcon(price.ItemKey));
  Text& amount = TextUIDic[TextEnum::Set_Select_Pet_Food_Amount];
  amount.Set(NumberSystem::HeldOfNeeded(held, price.Amount, HeldForm::ShortHeld));
  constexpr Colour kBlack{0, 0, 0, 1};
  amount.SetColour(held < price.Amount ? kTooFew : kBlack);
}

void PetUIManager::SetEffectList() {
  const ItemInventoryData* pet = HeldPet(SelectedPetItemKey);
  const int classLevel = pet ? pet->ClassLevel : 1;
  const StatInfoData& follows = *PetDataInfoSystem::GetEquipStatInfo(SelectedPetItemKey);
  const double value = GetEquipStatValue(classLevel, follows.Start_Value, follows.Upgrade_Per_2);
  PetEffectSlotList[0]->Show(
      "Lang_Pet_UI_Effect_Type_Equip", follows,
      GetWord::Key(follows.Stat_Name_Value_Lang_Key, {GetWord::UnitValue(follows.Stat_Type, value)}));
  PetEffectSlotList[0]->ShowLock(!pet, 1);
  const std::vector<const StatInfoData*> always = PetDataInfoSystem::GetEndowmentStatList(SelectedPetItemKey);
  for (int each = 1; each <= kClasses; ++each) {
    const StatInfoData& stat = *always[size_t(each - 1)];
    PetEffectSlotList[size_t(each)]->Show("Lang_Pet_UI_Effect_Type_Endowment", stat,
                                          EndowmentText(SelectedPetItemKey, stat));
    PetEffectSlotList[size_t(each)]->ShowLock(!pet || classLevel < each, each);
  }
}

void PetUIManager::SetGrowthButtons() {
  const bool isClassStep = IsClassStepDue(SelectedPetItemKey);
  ButtonUIDic[Button_Equip_Grade_Upgrade].SetActive(isClassStep);
  ButtonUIDic[Button_Equip_Level_Upgrade].SetActive(!isClassStep);
}

void PetUIManager::OnPetSelectButtonClick(std::string_view petItemKey) {
  SelectedPetItemKey = petItemKey;
  OnRefreshUpgradeUI();
  ShowAsWhole(Object());
}

// --- Equipping

void PetUIManager::OnEquipButtonClick() {
  if (PetCheckSystem::IsEquip(SelectedPetItemKey))
    return Alert::FlowNotice::Key("Lang_Pet_UI_Follows_Already");
  PetEquipSystem::OnEquipToInventory(SelectedPetItemKey);
  PetEquipSystem::OnEquipToSlotData(SelectedPetItemKey);
  RecalculatePetStats();
  PetSpawnSystem::OnPetCreateAndStart(*WorldManager::GetInstance().PlayerEnt, SelectedPetItemKey);
  OnRefreshUpgradeUI();
}

void PetUIManager::OnUnEquipSlotButtonClick(int slotNo) {
  const std::string petKey = PetDataInfoSystem::GetEquipPetKeyInArray(slotNo);
  PetEquipSystem::OnUnEquipToInventory(petKey);
  PetEquipSystem::OnUnEquipToSlotData(petKey);
  RecalculatePetStats();
  PetSpawnSystem::OnPetRelease(*WorldManager::GetInstance().PlayerEnt, petKey);
  OnRefreshUpgradeUI();
}

// --- Growing

void PetUIManager::OnLevelUpgradeButtonClick() {
  if (ButtonExtension::IsRefused(MissingForLevel(SelectedPetItemKey)) ||
      !Pay(PriceOfGrowth(SelectedPetItemKey)))
    return;
  PetLevelUpgradeSystem::OnLevelUp(SelectedPetItemKey);
  Replay(GetObjectUIDic[GetObjectEnum::Get_Upgrade_Particle]);
  RecalculatePetStats();
  OnRefreshUpgradeUI();
  // At the last level of a class, the button for the next class replaces this one. If the player is still
  // holding this button, a notice tells him why the levels have stopped.
  if (UpdateManager::GetInstance().IsButtonRepeatPlay)
    ButtonExtension::IsRefused(MissingForLevel(SelectedPetItemKey));
}

void PetUIManager::OnGradeUpgradeButtonClick() {
  if (ButtonExtension::IsRefused(MissingForClass(SelectedPetItemKey)) ||
      !Pay(PriceOfGrowth(SelectedPetItemKey)))
    return;
  PetClassUpgradeSystem::OnClassUpAndLevelReset(SelectedPetItemKey);
  Replay(GetObjectUIDic[GetObjectEnum::Get_Upgrade_Particle]);
  RecalculatePetStats();
  PetSpawnSystem::OnSetPetClass(*WorldManager::GetInstance().PlayerEnt, SelectedPetItemKey);
  ServerManager::GetInstance().EventLogSys.OnPetClassUpgradeLog(
      SelectedPetItemKey, PetDataInfoSystem::GetPetInventoryData(SelectedPetItemKey)->ClassLevel);
  OnRefreshUpgradeUI();
}

}  // namespace Tessera
