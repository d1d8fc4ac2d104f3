#include "items/summon/reveal.h"

#include <utility>

#include "companions/fairies/fairies.h"
#include "companions/partners/partner_table.h"
#include "companions/skins/avatar_looks.h"
#include "core/data/resource_load_system.h"
#include "core/sound/sound_manager.h"
#include "core/text/get_word.h"
#include "engine/view/world_view.h"
#include "items/item_info.h"
#include "items/popups/item_look.h"
#include "items/reward_lists.h"

namespace Tessera {

namespace {

constexpr size_t kMaxSingle = 30;  // in larger draws, equal items share an entry
constexpr size_t kMaxCards = 10;   // results of up to this many entries are shown as large cards
constexpr double kSparkle = .1, kPictureTimeout = .5;

// Returns the item's large picture for its card. Empty if there is only a small one.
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

// --- One item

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
  ImageUIic[ImageEnum::Set_Class_Back].Set(GradeBackground("Kit/Stage_", ItemKey));
  ImageUIic[ImageEnum::Set_Grade_Plaque].Set(GradeBackground("Kit/Plaque_", ItemKey));
  TextUIDic[TextEnum::Set_Grade].Set(GradeName(ItemKey));
  TextUIDic[TextEnum::Set_Name].Set(GetWord::ItemName(ItemKey));
}

// --- The whole result

void RevealUIEntity::OnInit(Pace pace) {
  pace_ = pace;
  slots_.Prepare(SlotContentUIDic[SlotContentEnum::Slot_Content_Item], kMaxSingle);
}

void RevealUIEntity::OnShow(const std::vector<std::string>& itemKeys, Action atEnd) {
  SoundManager::GetInstance().PlaySys.OnEffectSoundPlay("Sound_Item_Open");
  ItemList items;
  for (const std::string& key : itemKeys) items.push_back({.ItemKey = key, .Amount = 1});
  if (items.size() > kMaxSingle) items = ItemInventoryDataListMergeSystem::GetMergeToUniqueList(items);

  things_.clear();
  const auto fill = [this](auto& thing, const ItemInventoryData& item) {
    thing.OnInit(item);
    things_.push_back(&thing);
  };
  const bool areFew = items.size() <= kMaxCards;
  cards_.Show(SlotContentUIDic[SlotContentEnum::Slot_Content_Card], areFew ? items : ItemList(), fill);
  slots_.Show(SlotContentUIDic[SlotContentEnum::Slot_Content_Item], areFew ? ItemList() : items, fill);
  ShowAsWhole(Object());
  RestartRoutine(show_, Show(std::move(atEnd)), this);
}

Routine RevealUIEntity::Show(Action atEnd) {
  // Wait for the pictures, which are requested at the end of this frame. Otherwise the player would
  // miss the first items, because the window keeps its previous contents until the pictures are loaded.
  co_await NextFrame();
  co_await UntilOrTimeout(GameWorldView().WhenPicturesLoaded(), kPictureTimeout);
  for (GachaSlotUIEntity* thing : things_) {
    if (!pace_.sound.empty()) SoundManager::GetInstance().PlaySys.OnEffectSoundPlay(pace_.sound);
    thing->Reveal();
    if (pace_.between > 0)
      co_await Seconds(pace_.between);
    else
      co_await NextFrame();
  }
  if (atEnd) atEnd();
}

void RevealUIEntity::OnSkip() {
  show_.Stop();
  for (GachaSlotUIEntity* thing : things_) thing->ShowAtOnce();
}

}  // namespace Tessera
