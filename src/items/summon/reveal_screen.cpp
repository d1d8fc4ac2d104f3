#include "items/summon/reveal_screen.h"

#include <algorithm>
#include <cmath>
#include <tuple>

#include "account/save_load_manager.h"
#include "core/data/setting_sto.h"
#include "core/screens/key_texts.h"
#include "core/screens/ui_manager.h"
#include "core/sound/sound_manager.h"
#include "engine/tween.h"
#include "items/item_auto_tracking.h"
#include "items/item_holdings.h"
#include "items/item_info.h"
#include "items/popups/item_log.h"
#include "items/popups/item_look.h"
#include "items/reward_lists.h"
#include "items/summon/draw_play.h"

namespace Tessera {

namespace {

constexpr size_t kMostSingle = 30;  // more things than that are shown with their numbers

// Seconds.
constexpr double kSourceTrembles = .35, kBetweenThings = .045, kSparkle = .1;
constexpr double kOmen = .45, kOnStage = .85, kDrop = .2;
constexpr double kLastLands = .25;

constexpr int kLegendary = 5, kMythic = 6;

void PlaySound(std::string_view key) {
  SoundManager::GetInstance().PlaySys.OnEffectSoundPlay(key);
}

std::tuple<int, int> Worth(std::string_view itemKey) {
  const ItemInfo& item = ItemDataInfoSystem::GetItemInfo(itemKey);
  return {item.Grade, item.Star};
}

// Legendary gear, and what nothing that the player has surpasses, as long as it isn't common. Half of all
// relics are legendary, so they need more.
bool IsGreat(std::string_view itemKey) {
  const ItemInfo& item = ItemDataInfoSystem::GetItemInfo(itemKey);
  if (item.Item_Type == ItemTypeEnum::Artifact) return item.Grade >= kMythic;
  if (item.Grade >= kLegendary) return true;
  if (item.Grade < 2) return false;
  return std::ranges::none_of(*InventoryOf(item.Item_Type), [&](const auto& entry) {
    return entry.second.IsGet && entry.second.ItemType == item.Item_Type &&
           Worth(entry.first) > Worth(itemKey);
  });
}

}  // namespace

// --- A thing

void GachaSlotUIEntity::OnInit(const ItemInventoryData& item) {
  reveal_.Stop();
  ItemKey = item.ItemKey;
  ShowItemLook(ItemKey, ImageUIic[ImageEnum::Set_Item_Icon], ImageUIic[ImageEnum::Set_Class_Back],
               ImageUIic[ImageEnum::Set_Star_Grade]);
  TextUIDic[TextEnum::Set_Item_Amount].Set(item.Amount > 1 ? GetWord::ShortNumber(double(item.Amount)) : "");
  GetObjectUIDic[GetObjectEnum::Get_Item_Panel].SetActive(false);
  GetObjectUIDic[GetObjectEnum::Get_Particle_Panel].SetActive(false);
}

Routine GachaSlotUIEntity::Sparkle() {
  GetObjectUIDic[GetObjectEnum::Get_Particle_Panel].SetActive(true);
  co_await Seconds(kSparkle);
  ShowAtOnce();
}

void GachaSlotUIEntity::ShowAtOnce() {
  reveal_.Stop();
  GetObjectUIDic[GetObjectEnum::Get_Particle_Panel].SetActive(false);
  GetObjectUIDic[GetObjectEnum::Get_Item_Panel].SetActive(true);
}

// --- The screen

void GachaUIManager::OnInit() {
  SetKeyTexts(*this);
  constexpr ButtonEnum kRetries[] = {ButtonEnum::Retry_Type1_Button, ButtonEnum::Retry_Type2_Button,
                                     ButtonEnum::Retry_Type3_Button};
  for (int size = 0; size < EnumCount<GachaCountEnum>(); ++size)
    ButtonUIDic[kRetries[size]].OnClick.Add([this, size] { Retry(GachaCountEnum(size)); });
  ButtonUIDic[ButtonEnum::Skip_Button].OnClick.Add({this, &GachaUIManager::OnSkip});
  ButtonUIDic[ButtonEnum::Button_Continue].OnClick.Add({this, &GachaUIManager::OnContinueGachaButton});
  ButtonUIDic[ButtonEnum::Close_Button].OnClick.Add([this] {
    if (!isPrinting_) OnCloseUI();
  });
  TextUIDic[TextEnum::Set_Money].Object().Add<ItemAutoTracking>("Item_Diamond");
  slots_.Prepare(SlotContentUIDic[SlotContentEnum::Slot_Content_Item], kMostSingle);
}

void GachaUIManager::OnOpenUI(std::string_view gachaKey, const std::vector<std::string>& itemKeys) {
  CurrentGachaKey = gachaKey;
  ImageUIic[ImageEnum::Set_Pool_Icon].Set(ItemGachaSystem::GetGachaInfo(gachaKey).Gacha_Icon_Address);
  Screen<GetItemListUIManager>().OnCloseUI();
  PlaySound("Sound_Item_Open");

  ItemList items;
  for (const std::string& key : itemKeys) items.push_back({.ItemKey = key, .Amount = 1});
  if (items.size() > kMostSingle) items = ItemInventoryDataListMergeSystem::GetMergeToUniqueList(items);
  StopShow();
  slots_.Show(SlotContentUIDic[SlotContentEnum::Slot_Content_Item], items,
              [](GachaSlotUIEntity& slot, const ItemInventoryData& item) { slot.OnInit(item); });
  ShowScreen(*this);
  RestartRoutine(show_, Show(), this);
}

void GachaUIManager::OnCloseUI() {
  if (!IsOpenUI()) return;
  StopShow();
  SetContinue(false);
  continueGachaCount_ = 0;
  if (std::exchange(isSavePending_, false))
    SaveLoadManager::GetInstance().ServerPlayerDataSaveSys.Save("GachaSave");
  HideScreen(*this);
  Screen<GetItemListUIManager>().OnOpenUI();
}

// --- The reveal

Routine GachaUIManager::Show() {
  ShowButtons(true);
  if (!isContinueGacha_) {
    PlaySound("Sound_Draw_Open");
    co_await Seconds(kSourceTrembles);
  }
  SceneObject &omen = GetObjectUIDic[GetObjectEnum::Get_Omen],
              &great = GetObjectUIDic[GetObjectEnum::Get_Great];
  std::vector<std::string> greeted;
  for (size_t i = 0; i < slots_.Count(); ++i) {
    GachaSlotUIEntity& slot = slots_[i];
    const bool isGreat = slots_.Count() == 1 || IsGreat(slot.ItemKey);
    if (isGreat && std::ranges::find(greeted, slot.ItemKey) == greeted.end()) {
      greeted.push_back(slot.ItemKey);
      ShowItemLook(slot.ItemKey, ImageUIic[ImageEnum::Set_Great_Icon], ImageUIic[ImageEnum::Set_Great_Ground],
                   ImageUIic[ImageEnum::Set_Great_Star_Grade]);
      TextUIDic[TextEnum::Set_Great_Name].Set(GetWord::ItemName(slot.ItemKey));
      omen.SetActive(true);
      co_await Seconds(kOmen);
      PlaySound("Sound_Draw_Great");
      great.SetPosition({});
      great.SetScale(1);
      great.SetActive(true);
      co_await Seconds(kOnStage);
      omen.SetActive(false);
      const Vec2 way = CanvasPlace(slot.Object()) - CanvasPlace(great);
      GameTweens().Start(great, 0, 1, kDrop, [&great, way](double share) {
        great.SetPosition(way * share);
        great.SetScale(1 - .72 * share);
      });
      co_await Seconds(kDrop);
      great.SetActive(false);
    }
    PlaySound("Sound_Draw_Card");
    slot.Reveal();
    co_await Seconds(kBetweenThings);
  }
  co_await Seconds(kLastLands);

  continueGachaCount_ += int(slots_.Count());
  if (continueGachaCount_ > SettingSTO::GachaQuickSaveCountLimit) isSavePending_ = true;
  isPrinting_ = false;
  if (isContinueGacha_) {
    Retry(GachaCountEnum::Type3);
  } else {
    ShowButtons(false);
  }
}

void GachaUIManager::StopShow() {
  show_.Stop();
  SceneObject& great = GetObjectUIDic[GetObjectEnum::Get_Great];
  GameTweens().Stop(great);
  great.SetActive(false);
  GetObjectUIDic[GetObjectEnum::Get_Omen].SetActive(false);
  isPrinting_ = false;
}

void GachaUIManager::OnSkip() {
  if (!isPrinting_) return;
  StopShow();
  for (size_t i = 0; i < slots_.Count(); ++i) slots_[i].ShowAtOnce();
  ShowButtons(false);
}

// --- Drawing again

void GachaUIManager::Retry(GachaCountEnum size) {
  if (!isPrinting_) GachaPlayUISystem::OnGacha(CurrentGachaKey, size);
}

void GachaUIManager::OnContinueGachaButton() {
  if (isContinueGacha_) {
    SetContinue(false);
    return ShowButtons(isPrinting_);
  }
  const std::string& currency = ItemGachaSystem::GetGachaInfo(CurrentGachaKey).Gacha_Need_Item_Key;
  if (!ItemGetInventorySystem::IsEnoughItem(
          currency, ItemGachaSystem::GetGachaNeedAmount(CurrentGachaKey, GachaCountEnum::Type3)))
    return;
  SetContinue(true);
  continueGachaCount_ = 0;
  Retry(GachaCountEnum::Type3);
}

void GachaUIManager::SetContinue(bool isOn) {
  isContinueGacha_ = isOn;
  GetObjectUIDic[GetObjectEnum::Get_Continue_Check].SetActive(isOn);
}

void GachaUIManager::ShowButtons(bool isPrinting) {
  isPrinting_ = isPrinting;
  for (int size = 0; size < EnumCount<GachaCountEnum>(); ++size) {
    const std::string type = "Type" + std::to_string(size + 1);
    ShowDrawOffer(CurrentGachaKey, GachaCountEnum(size), TextUIDic["Set_Retry_" + type + "_Button"],
                  TextUIDic["Set_" + type + "_Need_Item_Amount"],
                  ImageUIic["Set_" + type + "_Need_Item_Icon"], GetObjectUIDic["Get_Poor_" + type]);
  }
  GetObjectUIDic[GetObjectEnum::Get_Gacha_Button_Panel].SetActive(!isPrinting);
  ButtonUIDic[ButtonEnum::Skip_Button].Object().SetActive(isPrinting && !isContinueGacha_);
  ButtonUIDic[ButtonEnum::Button_Continue].Object().SetActive(!isPrinting || isContinueGacha_);
  TextUIDic[TextEnum::Set_Button_Continue].Set(
      isPrinting
          ? GetWord::Key("Lang_Gacha_UI_Button_Continue_Stop")
          : GetWord::Key("Lang_Gacha_UI_Button_Continue", {std::to_string(ItemGachaSystem::GetSTOTypeCount(
                                                              CurrentGachaKey, GachaCountEnum::Type3))}));
}

}  // namespace Tessera
