#include "items/summon/reveal.h"

#include <algorithm>
#include <functional>
#include <tuple>
#include <utility>

#include "companions/fairies/fairies.h"
#include "companions/partners/partner_table.h"
#include "companions/skins/avatar_looks.h"
#include "core/data/resource_load_system.h"
#include "core/numbers/number_system.h"
#include "core/screens/news.h"
#include "core/sound/sound_manager.h"
#include "core/text/get_word.h"
#include "engine/tween.h"
#include "engine/view/world_view.h"
#include "items/item_holdings.h"
#include "items/item_info.h"
#include "items/popups/item_look.h"
#include "items/reward_lists.h"

namespace Tessera {

namespace {

constexpr size_t kMostSingle = 30;  // more things than that are shown with their numbers
constexpr size_t kMostCards = 9;    // so many stand there whole

// Seconds.
constexpr double kSourceTrembles = .35, kBetweenThings = .045, kSparkle = .1;
constexpr double kOmen = .45, kOnStage = .85, kDrop = .2;
constexpr double kLastLands = .25;
constexpr double kLongestOmen = 1.5;  // on a slow device the light gathers until the thing can be drawn

constexpr double kSlotSize = .3, kCardSize = .5;  // of what drops into them

constexpr int kEpic = 4, kLegendary = 5, kMythic = 6;

void PlaySound(std::string_view key) {
  SoundManager::GetInstance().PlaySys.OnEffectSoundPlay(key);
}

std::tuple<int, int> Worth(std::string_view itemKey) {
  const ItemInfo& item = ItemDataInfoSystem::GetItemInfo(itemKey);
  return {item.Grade, item.Star};
}

int64_t TimesShown(const std::vector<GachaSlotUIEntity*>& things, std::string_view itemKey) {
  return std::ranges::count(things, itemKey, &GachaSlotUIEntity::ItemKey);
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

std::string GradeName(std::string_view itemKey) {
  using namespace PetFairyDataInfoSystem;
  return ItemDataInfoSystem::GetItemType(itemKey) == ItemTypeEnum::PetFairy
             ? GetPetFairyTierNameByTierLevel(GetFairyStartTier(itemKey))
             : ItemDataInfoSystem::GetClassGradeNameByLanguage(itemKey);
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

void GachaCardUIEntity::OnInit(const ItemInventoryData& item) {
  GachaSlotUIEntity::OnInit(item);
  const PartnerInfo* partner = PartnerSTO::GetInstance().PartnerInfoDic.Find(ItemKey);
  SceneObject& figure = GetObjectUIDic[GetObjectEnum::Get_Figure];
  figure.SetActive(partner);
  if (partner) ShowPartnerAvatar(figure, partner->Skin_Key, partner->Weapon_Item_Key);
  if (const std::string grand = GrandPicture(ItemKey); partner || !grand.empty())
    ImageUIic[ImageEnum::Set_Item_Icon].Set(partner ? "" : grand);
  ImageUIic[ImageEnum::Set_Class_Back].Set(GradeGround("Kit/Stage_", ItemKey));
  ImageUIic[ImageEnum::Set_Grade_Plaque].Set(GradeGround("Kit/Plaque_", ItemKey));
  TextUIDic[TextEnum::Set_Grade].Set(GradeName(ItemKey));
  TextUIDic[TextEnum::Set_Name].Set(GetWord::ItemName(ItemKey));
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
  Fill(items);
  isComing_ = true;
  RestartRoutine(show_, Show(isFollowUp, std::move(atEnd)), this);
}

void RevealUIEntity::Fill(const ItemList& items) {
  GetObjectUIDic[GetObjectEnum::Get_Over].SetActive(false);
  things_.clear();
  const auto fill = [this](auto& thing, const ItemInventoryData& item) {
    thing.OnInit(item);
    things_.push_back(&thing);
  };
  const bool areFew = items.size() <= kMostCards;
  cards_.Show(SlotContentUIDic[SlotContentEnum::Slot_Content_Card], areFew ? items : ItemList(), fill);
  slots_.Show(SlotContentUIDic[SlotContentEnum::Slot_Content_Item], areFew ? ItemList() : items, fill);
  best_.Show(SlotContentUIDic[SlotContentEnum::Slot_Content_Best], ItemList(), fill);
}

Routine RevealUIEntity::Show(bool isFollowUp, Action atEnd) {
  if (!isFollowUp) {
    PlaySound("Sound_Draw_Open");
    co_await Seconds(kSourceTrembles);
  }
  SceneObject &omen = GetObjectUIDic[GetObjectEnum::Get_Omen],
              &great = GetObjectUIDic[GetObjectEnum::Get_Great];
  std::vector<std::string> greeted;
  for (GachaSlotUIEntity* thing : things_) {
    const std::string& key = thing->ItemKey;
    const bool isAlone = things_.size() == 1;
    if ((isAlone || IsGreat(key, TimesShown(things_, key))) &&
        std::ranges::find(greeted, key) == greeted.end()) {
      greeted.push_back(key);
      ShowItemLook(key, ImageUIic[ImageEnum::Set_Great_Icon], ImageUIic[ImageEnum::Set_Great_Ground],
                   ImageUIic[ImageEnum::Set_Great_Star_Grade]);
      if (const std::string grand = GrandPicture(key); !grand.empty())
        ImageUIic[ImageEnum::Set_Great_Icon].Set(grand);
      TextUIDic[TextEnum::Set_Great_Name].Set(GetWord::ItemName(key));
      omen.SetActive(true);
      co_await Seconds(kOmen);
      co_await UntilOrTimeout([] { return GameWorldView().IsThere(); }, kLongestOmen - kOmen);
      PlaySound("Sound_Draw_Great");
      if (isAlone) {  // its own place is the stage
        omen.SetActive(false);
        thing->ShowAtOnce();
        co_await Seconds(kOnStage + kDrop);
        break;
      }
      great.SetPosition({});
      great.SetScale(1);
      great.SetActive(true);
      co_await Seconds(kOnStage);
      omen.SetActive(false);
      const Vec2 way = CanvasPlace(thing->Object()) - CanvasPlace(great);
      const double size = things_.size() > kMostCards ? kSlotSize : kCardSize;
      GameTweens().Start(great, 0, 1, kDrop, [&great, way, size](double share) {
        great.SetPosition(way * share);
        great.SetScale(1 + (size - 1) * share);
      });
      co_await Seconds(kDrop);
      great.SetActive(false);
    }
    PlaySound("Sound_Draw_Card");
    thing->Reveal();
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
  for (GachaSlotUIEntity* thing : things_) thing->ShowAtOnce();
}

void RevealUIEntity::OnOver() {
  SceneObject& over = GetObjectUIDic[GetObjectEnum::Get_Over];
  if (!over.IsActiveSelf() && things_.size() > kMostCards) ShowBest();
  over.SetActive(true);
  TellHaul();
}

void RevealUIEntity::ShowBest() {
  const GachaSlotUIEntity* best = *std::ranges::max_element(things_, {}, [](const GachaSlotUIEntity* thing) {
    return std::pair(Worth(thing->ItemKey), thing->ItemKey);
  });
  best_.Show(SlotContentUIDic[SlotContentEnum::Slot_Content_Best],
             ItemList{{.ItemKey = best->ItemKey, .Amount = 1}},
             [](GachaCardUIEntity& card, const ItemInventoryData& item) { card.OnInit(item); });
  best_[0].Reveal();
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
