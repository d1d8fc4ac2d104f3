#include "items/summon/reveal.h"

#include <algorithm>
#include <functional>
#include <tuple>
#include <utility>

#include "companions/fairies/fairies.h"
#include "core/data/resource_load_system.h"
#include "core/numbers/number_system.h"
#include "core/screens/news.h"
#include "core/sound/sound_manager.h"
#include "core/text/get_word.h"
#include "engine/tween.h"
#include "items/item_holdings.h"
#include "items/item_info.h"
#include "items/popups/item_look.h"
#include "items/reward_lists.h"

namespace Tessera {

namespace {

constexpr size_t kMostSingle = 30;  // more things than that are shown with their numbers

// Seconds.
constexpr double kSourceTrembles = .35, kBetweenThings = .045, kSparkle = .1;
constexpr double kOmen = .45, kOnStage = .85, kDrop = .2;
constexpr double kLastLands = .25;

constexpr int kEpic = 4, kLegendary = 5, kMythic = 6;

void PlaySound(std::string_view key) {
  SoundManager::GetInstance().PlaySys.OnEffectSoundPlay(key);
}

std::tuple<int, int> Worth(std::string_view itemKey) {
  const ItemInfo& item = ItemDataInfoSystem::GetItemInfo(itemKey);
  return {item.Grade, item.Star};
}

int64_t TimesShown(const SlotList<GachaSlotUIEntity>& slots, std::string_view itemKey) {
  int64_t times = 0;
  for (size_t i = 0; i < slots.Count(); ++i) times += slots[i].ItemKey == itemKey;
  return times;
}

// Nobody whom the player knew before this draw.
bool IsNewPartner(std::string_view itemKey, int64_t drawn) {
  const ItemInventoryData* partner = InventoryOf(ItemTypeEnum::Partner)->Find(itemKey);
  return partner && partner->Level == 0 && partner->Amount <= drawn;
}

// Legendary gear, and what nothing that the player has surpasses, as long as it isn't common. Half of all
// relics are legendary, so they need more, and no fairy begins there; partners are greeted when they are met.
bool IsGreat(std::string_view itemKey, int64_t drawn) {
  const ItemInfo& item = ItemDataInfoSystem::GetItemInfo(itemKey);
  if (item.Item_Type == ItemTypeEnum::Partner) return IsNewPartner(itemKey, drawn);
  if (item.Item_Type == ItemTypeEnum::PetFairy) return item.Grade >= kEpic;
  if (item.Item_Type == ItemTypeEnum::Artifact) return item.Grade >= kMythic;
  if (item.Grade >= kLegendary) return true;
  if (item.Grade < 2) return false;
  return std::ranges::none_of(*InventoryOf(item.Item_Type), [&](const auto& entry) {
    return entry.second.IsGet && entry.second.ItemType == item.Item_Type &&
           Worth(entry.first) > Worth(itemKey);
  });
}

// As large as it stands on the stage; empty for what is only drawn for lists.
std::string GrandPicture(std::string_view itemKey) {
  return ItemDataInfoSystem::GetItemType(itemKey) == ItemTypeEnum::PetFairy
             ? PetFairyDataInfoSystem::GetFullProfileImage(itemKey)
             : GetSprite::Path("Grand/" + std::string(itemKey));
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

// --- All of them

void RevealUIEntity::OnInit(Speaker speaker) {
  speaker_ = speaker;
  slots_.Prepare(SlotContentUIDic[SlotContentEnum::Slot_Content_Item], kMostSingle);
}

void RevealUIEntity::OnShow(std::string_view vesselIcon, const std::vector<std::string>& itemKeys,
                            Action atEnd, bool isFollowUp) {
  Halt();
  PlaySound("Sound_Item_Open");
  ImageUIic[ImageEnum::Set_Pool_Icon].Set(vesselIcon);
  ItemList items;
  for (const std::string& key : itemKeys) items.push_back({.ItemKey = key, .Amount = 1});
  haul_.insert(haul_.end(), items.begin(), items.end());
  ++draws_;
  if (items.size() > kMostSingle) items = ItemInventoryDataListMergeSystem::GetMergeToUniqueList(items);
  slots_.Show(SlotContentUIDic[SlotContentEnum::Slot_Content_Item], items,
              [](GachaSlotUIEntity& slot, const ItemInventoryData& item) { slot.OnInit(item); });
  isComing_ = true;
  RestartRoutine(show_, Show(isFollowUp, std::move(atEnd)), this);
}

Routine RevealUIEntity::Show(bool isFollowUp, Action atEnd) {
  if (!isFollowUp) {
    PlaySound("Sound_Draw_Open");
    co_await Seconds(kSourceTrembles);
  }
  SceneObject &omen = GetObjectUIDic[GetObjectEnum::Get_Omen],
              &great = GetObjectUIDic[GetObjectEnum::Get_Great];
  std::vector<std::string> greeted;
  for (size_t i = 0; i < slots_.Count(); ++i) {
    GachaSlotUIEntity& slot = slots_[i];
    const bool isGreat = slots_.Count() == 1 || IsGreat(slot.ItemKey, TimesShown(slots_, slot.ItemKey));
    if (isGreat && std::ranges::find(greeted, slot.ItemKey) == greeted.end()) {
      greeted.push_back(slot.ItemKey);
      ShowItemLook(slot.ItemKey, ImageUIic[ImageEnum::Set_Great_Icon], ImageUIic[ImageEnum::Set_Great_Ground],
                   ImageUIic[ImageEnum::Set_Great_Star_Grade]);
      if (const std::string grand = GrandPicture(slot.ItemKey); !grand.empty())
        ImageUIic[ImageEnum::Set_Great_Icon].Set(grand);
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
  isComing_ = false;
  if (atEnd) atEnd();
}

void RevealUIEntity::Halt() {
  show_.Stop();
  isComing_ = false;
  SceneObject& great = GetObjectUIDic[GetObjectEnum::Get_Great];
  GameTweens().Stop(great);
  great.SetActive(false);
  GetObjectUIDic[GetObjectEnum::Get_Omen].SetActive(false);
}

void RevealUIEntity::OnSkip() {
  Halt();
  for (size_t i = 0; i < slots_.Count(); ++i) slots_[i].ShowAtOnce();
}

void RevealUIEntity::TellHaul() {
  ItemList haul = std::exchange(haul_, {});
  const bool isChain = std::exchange(draws_, 0) > 1;
  if (!isChain && !isComing_) return;
  const std::string title = GetWord::Key("Lang_Gacha_UI_Haul", {NumberSystem::Grouped(double(haul.size()))});
  std::ranges::stable_sort(haul, std::greater(),
                           [](const ItemInventoryData& item) { return Worth(item.ItemKey); });
  // After whatever the player is reading just now.
  Tell(News::Question, [title, subject = Subject{speaker_, ThingsOf(haul)}] {
    Alert::NoticePopup::OpenBig(title, {"", subject});
  });
}

void RevealUIEntity::OnStop() {
  TellHaul();
  Halt();
}

}  // namespace Tessera
