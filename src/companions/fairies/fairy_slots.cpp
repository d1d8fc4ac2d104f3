#include "companions/fairies/fairy_slots.h"

#include "companions/fairies/fairies.h"
#include "core/screens/ui_manager.h"
#include "core/text/get_word.h"
#include "engine/scene_object.h"
#include "items/item_info.h"
#include "items/popups/consume_item_popup.h"
#include "items/popups/item_look.h"

namespace Tessera {

// --- A fairy

void PetFairySlotUIEntity::Show(const ItemInventoryData& fairy) {
  const auto level = [](int number) {
    return GetWord::Key("Lang_Default_UI_Level_N", {std::to_string(number)});
  };
  ItemFairyKey = fairy.ItemKey;
  FairyId = fairy.ItemId;
  ImageUIic[ImageEnum::Set_Pet_Icon].Set(GetSprite::ItemIcon(fairy.ItemKey));
  ShowTier(fairy.TierLevel);
  TextUIDic[TextEnum::Set_Pet_Level].Set(level(fairy.Level));
  TextUIDic[TextEnum::Set_Enchant_Level].Set(level(fairy.EnchantLevel));
  GetObjectUIDic[GetObjectEnum::Get_Encahnt_Layer].SetActive(true);
  GetObjectUIDic[GetObjectEnum::Get_Equip].SetActive(fairy.IsEquip);
  GetObjectUIDic[GetObjectEnum::Get_Lock].SetActive(fairy.IsLock);
}

void PetFairySlotUIEntity::ShowKind(std::string_view fairyKey) {
  ItemFairyKey = fairyKey;
  ImageUIic[ImageEnum::Set_Pet_Icon].Set(GetSprite::ItemIcon(fairyKey));
  ShowTier(PetFairyDataInfoSystem::GetFairyStartTier(fairyKey));
}

void PetFairySlotUIEntity::OnSelected(bool isSelected) {
  GetObjectUIDic[GetObjectEnum::Get_Selected].SetActive(isSelected);
}

void PetFairySlotUIEntity::ShowTier(int tierLevel) {
  TextUIDic[TextEnum::Set_Pet_Tier].Set(PetFairyDataInfoSystem::GetPetFairyTierNameByTierLevel(tierLevel));
  ImageUIic[ImageEnum::Set_Pet_Background].Set(
      PetFairyDataInfoSystem::GetFairyTierInfo(tierLevel).Background_Address);
}

// --- Stats

std::vector<FairyLine> LinesUnder(std::string_view titleKey, const StatValueList& stats) {
  std::vector<FairyLine> lines;
  for (const StatValueData& stat : stats) lines.push_back({lines.empty() ? std::string(titleKey) : "", stat});
  return lines;
}

std::vector<FairyLine> AllLinesOf(std::string_view fairyKey, int tierLevel, int level, int enchantLevel) {
  using namespace PetFairyStatSystem;
  std::vector<FairyLine> lines =
      LinesUnder("Lang_Pet_Fairy_UI_Title_Equip", GetLevelUpStatList(fairyKey, level));
  for (const auto& more :
       {LinesUnder("Lang_Pet_Fairy_UI_Title_Enchant", GetEnchantStatList(tierLevel, enchantLevel)),
        LinesUnder("Lang_Pet_Fairy_UI_Title_Promote", GetPromoteStatList(fairyKey, tierLevel))})
    lines.insert(lines.end(), more.begin(), more.end());
  return lines;
}

void PetFairyEffectSlotUIEntity::Show(const FairyLine& line) {
  TextUIDic[TextEnum::Set_Title].Set(line.titleKey.empty() ? "" : GetWord::Key(line.titleKey));
  TextUIDic[TextEnum::Set_Stat_Name].Set(line.stat.StatNameText);
  TextUIDic[TextEnum::Set_Stat_Value].Set(line.stat.StatValueText);
}

// --- Costs and yields

void PetFairyItemRecipeSlotUIEntity::OnInit() {
  ButtonUIDic[ButtonEnum::Button_Item_Info].OnClick.Add(
      [this] { Screen<ConsumeItemPopupUIManager>().OnOpenUI(ItemKey, true); });
}

void PetFairyItemRecipeSlotUIEntity::Show(const ItemInventoryData& line) {
  ItemKey = line.ItemKey;
  ShowItemLook(ItemKey, ImageUIic[ImageEnum::Set_Item_Icon], ImageUIic[ImageEnum::Set_Item_Background]);
  TextUIDic[TextEnum::Set_Need_Amount].Set(GetWord::ShortNumber(double(line.Amount)));
}

}  // namespace Tessera
