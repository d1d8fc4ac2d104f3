#include "growth/relics/artifact_tab.h"

#include <cstdio>

#include "core/numbers/number_system.h"
#include "core/screens/alert.h"
#include "core/screens/key_texts.h"
#include "core/screens/ui_manager.h"
#include "core/screens/ui_tools.h"
#include "core/sound/sound_manager.h"
#include "growth/relics/artifacts.h"
#include "items/item_holdings.h"
#include "items/item_info.h"
#include "items/popups/item_look.h"
#include "items/popups/item_toasts.h"
#include "stats/stat_manager.h"
#include "stats/stat_texts.h"

namespace Tessera {

namespace {

// Returns the chance in percent, with two decimals below 1 %. Empty below 0.001 %.
std::string ChanceText(double chance) {
  if (chance >= .01) return NumberSystem::Grouped(chance * 100) + "%";
  char text[16] = "";
  if (chance >= .00001) std::snprintf(text, sizeof text, "%.2f%%", chance * 100);
  return text;
}

}  // namespace

// --- A relic

void ArtifactInventorySlotUIEntity::OnInit(std::string_view key) {
  ArtifactKey = key;
  SetKeyTexts(*this);
  TextUIDic[TextEnum::Set_Item_Name].Set(ItemDataInfoSystem::GetItemName(key));
  TextUIDic[TextEnum::Set_Item_Max_Level].Set(GetWord::Key(
      "Lang_Default_UI_Max_Level", {std::to_string(ItemArtifactSystem::GetArtifactInfo(key)->Max_Level)}));
  ImageUIic[ImageEnum::Set_Artifact_Icon].Set(ItemDataInfoSystem::GetItemIcon(key));
  ImageUIic[ImageEnum::Set_Ground].Set(GradeBackground("Kit/Tile_", key));
}

void ArtifactInventorySlotUIEntity::OnRefresh() {
  const ItemInventoryData* relic = ItemGetInventorySystem::GetItemInventoryData(ArtifactKey);
  ImageUIic[ImageEnum::Set_Lock].SetActive(!relic || !relic->IsGet);
  const bool isMax = ItemArtifactSystem::IsMaxLevel(ArtifactKey);
  for (const auto& [button, isShown] : {std::pair{ButtonEnum::Button_Refund, isMax},
                                        std::pair{ButtonEnum::Artifact_Upgrade_Button, !isMax}}) {
    ButtonUIDic[button].SetActive(isShown);
    ButtonUIDic[button].SetInteractable(isShown);
  }
  isMax ? ShowRefund() : ShowMerge();
  ShowEffect();
}

void ArtifactInventorySlotUIEntity::ShowMerge() {
  const int64_t held = ItemGetInventorySystem::GetItemAmount(ArtifactKey);
  const int64_t needed = ItemArtifactSystem::GetArtifactInfo(ArtifactKey)->Level_Up_Need_Amount;
  TextUIDic[TextEnum::Set_Upgrade_Item_Count].Set(NumberSystem::HeldOfNeeded(held, needed, HeldForm::Digits));
  TextUIDic[TextEnum::Set_Merge_Rate].Set(ChanceText(
      ItemArtifactMergeSystem::GetMergeChance(ItemArtifactSystem::GetArtifactLevel(ArtifactKey) + 1)));
}

void ArtifactInventorySlotUIEntity::ShowRefund() {
  const int64_t diamonds = ItemArtifactRefundSystem::GetRefundItemAmount(ArtifactKey);
  TextUIDic[TextEnum::Set_Artifact_Remain_Amount].Set(diamonds > 0 ? std::to_string(diamonds) : "Max");
  ImageUIic[ImageEnum::Set_Refund_Diamond_Icon].SetActive(diamonds > 0);
}

void ArtifactInventorySlotUIEntity::ShowEffect() {
  const int level = ItemArtifactSystem::GetArtifactLevel(ArtifactKey);
  TextUIDic[TextEnum::Set_Item_Level].Set(GetWord::Key("Lang_Default_UI_Lv_Dot", {std::to_string(level)}));
  const StatInfoData* stat = StatManager::GetInstance().StatGetSTOSys.GetStatInfoFirst(
      ItemArtifactSystem::GetArtifactInfo(ArtifactKey)->Stat_Key);
  if (!stat) return;
  const std::string now = GetWord::UnitValue(stat->Stat_Type, stat->ValueAt(level));
  const std::string next = ItemArtifactSystem::IsMaxLevel(ArtifactKey)
                               ? GetWord::Key("Lang_Default_UI_Max")
                               : GetWord::UnitValue(stat->Stat_Type, stat->ValueAt(level + 1));
  TextUIDic[TextEnum::Set_Stat_Name].Set(GetWord::Key(stat->Stat_Name_Lang_Key));
  TextUIDic[TextEnum::Set_Item_Effect].Set(
      GetWord::Key(ItemDataInfoSystem::GetItemDescKey(ArtifactKey), {now, next}));
}

void ArtifactInventorySlotUIEntity::OnShowOutcome(bool isGrown) {
  Replay(GetObjectUIDic[isGrown ? GetObjectEnum::Get_Merge_Success : GetObjectEnum::Get_Merge_Fail]);
}

// --- All of them

void ArtifactInventorySetSystem::OnInit() {
  SetKeyTexts(*this);
  ScrollView* scroll = GetObjectUIDic[GetObjectEnum::Get_Artifact_Scroll].Get<ScrollView>();
  for (const auto& [key, info] : ArtifactSTO::GetInstance().Dic) {
    auto& slot = SlotUISystem::GetSlotToContent<ArtifactInventorySlotUIEntity>(
        SlotContentUIDic[SlotContentEnum::Slot_Content_Artifact]);
    slot.OnInit(key);
    ArtifactSlotEntityDic[key] = &slot;
    Button& merge = slot.ButtonUIDic[ArtifactInventorySlotUIEntity::ButtonEnum::Artifact_Upgrade_Button];
    merge.OnClick.Add([this, &slot] { OnArtifactUpgradeButton(slot.ArtifactKey); });
    ButtonExtension::OnAddButtonRepeat(merge, scroll);
    ButtonExtension::OnSetNeed(merge, [key = key] { return ItemArtifactMergeSystem::MissingForMerge(key); });
    Button& refund = slot.ButtonUIDic[ArtifactInventorySlotUIEntity::ButtonEnum::Button_Refund];
    refund.OnClick.Add([this, &slot] { OnRefundButtonClick(slot.ArtifactKey); });
    ButtonExtension::OnSetNeed(refund, [key = key] {
      return ItemArtifactRefundSystem::GetRefundItemAmount(key) > 0
                 ? ""
                 : "Lang_Artifact_Inventory_UI_Max_Level_Warning";
    });
  }
}

void ArtifactInventorySetSystem::OnRefreshUI() {
  for (const auto& [key, slot] : ArtifactSlotEntityDic) slot->OnRefresh();
}

void ArtifactInventorySetSystem::OnArtifactUpgradeButton(std::string_view artifactKey) {
  using enum ItemArtifactMergeSystem::Outcome;
  const auto outcome = ItemArtifactMergeSystem::OnMerge(artifactKey);
  if (outcome == Refused) return;
  const bool isGrown = outcome == Grown;
  ArtifactInventorySlotUIEntity& slot = *ArtifactSlotEntityDic[artifactKey];
  slot.OnRefresh();
  slot.OnShowOutcome(isGrown);
  Alert::FlowNotice::Key(isGrown ? "Lang_Gacha_Artifact_Merge_Success" : "Lang_Gacha_Artifact_Merge_Fail");
  SoundManager::GetInstance().PlaySys.OnEffectSoundPlay(isGrown ? "Sound_Item_Success" : "Sound_Item_Fail");
}

void ArtifactInventorySetSystem::OnRefundButtonClick(std::string_view artifactKey) {
  const int64_t diamonds = ItemArtifactRefundSystem::OnRefund(artifactKey);
  if (diamonds <= 0) return;
  Screen<ToastGetItemUIManager>().OnOpenUI("Item_Diamond", diamonds);
  OnRefreshUI();
}

}  // namespace Tessera
