#include "companions/partners/partner_tab.h"

#include <algorithm>
#include <vector>

#include "account/documents/get_data.h"
#include "account/documents/inventory_records.h"
#include "battle/effects/effect_manager.h"
#include "battle/stage/stage_kinds.h"
#include "battle/units/player_entity.h"
#include "battle/world_manager.h"
#include "companions/partners/partner_fighters.h"
#include "companions/partners/partner_summon_screen.h"
#include "companions/partners/partners.h"
#include "companions/skins/avatar_looks.h"
#include "core/numbers/number_system.h"
#include "core/screens/alert.h"
#include "core/screens/button_needs.h"
#include "core/screens/key_texts.h"
#include "core/screens/ui_manager.h"
#include "core/screens/ui_tools.h"
#include "core/sound/sound_manager.h"
#include "items/item_info.h"
#include "items/popups/item_look.h"
#include "stats/formulas/companion_formulas.h"
#include "stats/stat_manager.h"
#include "stats/stat_texts.h"

namespace Tessera {

namespace {

std::string LevelText(std::string_view partnerKey) {
  return GetWord::Key("Lang_Default_UI_Level_N",
                      {std::to_string(PartnerRecordSystem::GetPartnerLevel(partnerKey))});
}

void ShowCopies(const ItemInventoryData* partner, Text& amount, Image& gauge) {
  const int64_t held = partner ? partner->Amount : 0;
  const int64_t need = partner ? PartnerInfoSystem::GetPartnerNextLevelNeedAmount(partner->ItemKey) : 0;
  amount.Set(NumberSystem::HeldOfNeeded(held, need, HeldForm::Digits));
  gauge.SetFill(need > 0 ? std::min(1., double(held) / double(need)) : 0);
}

Missing MissingForFollowing(std::string_view partnerKey) {
  return !PartnerCheckSystem::IsEquipPartner(partnerKey) && PartnerCheckSystem::IsEquipMax()
             ? "Lang_Partner_UI_Equip_Max"
             : "";
}

bool CanGrow(std::string_view partnerKey) {
  const ItemInventoryData* partner = PartnerRecordSystem::GetPartnerInventoryDataOrNull(partnerKey);
  return partner && PartnerCheckSystem::IsPossibleMergeOrLevelUp(*partner);
}

Missing MissingForGrowth(std::string_view partnerKey) {
  return !PartnerCheckSystem::IsHavePartner(partnerKey) || CanGrow(partnerKey)
             ? ""
             : "Lang_Default_UI_Not_Enough_Goods";
}

Missing MissingForAnyGrowth() {
  for (const auto& [key, info] : PartnerSTO::GetInstance().PartnerInfoDic)
    if (CanGrow(key)) return "";
  return "Lang_Default_UI_Not_Enough_Goods";
}

struct StatLine {
  std::string nameKey, value;
};

std::vector<StatLine> StatLines(std::string_view partnerKey, const PartnerInfo& info) {
  const int level = PartnerRecordSystem::GetPartnerLevel(partnerKey);
  const bool isMax = level >= info.Upgrade_Max_Level;
  const BattleData& hero = WorldManager::GetInstance().PlayerEnt->BattleDataUse;
  std::vector<StatLine> lines = {
      {"Lang_Player_Info_UI_Stat_NormalDamage",
       GetWord::ShortNumber((info.Player_Damage_Start_Per + info.Player_Damage_Upgrade_Per * level) *
                            hero.NormalDamage)},
      {"Lang_Player_Info_UI_Stat_HyperCriticalDamage",
       GetWord::ShortNumber(
           (info.Player_Critical_Attack_Start_Per + info.Player_Critical_Attack_Upgrade_Per * level) *
           hero.CriticalDamage)}};
  for (const StatInfoData* stat : StatManager::GetInstance().StatGetSTOSys.GetStatInfoList(info.Stat_Key)) {
    const auto at = [stat](int each) {
      return GetWord::UnitValue(stat->Stat_Type,
                                Calculation::CalculationPartnerStatSystem::GetDefaultStatValue(*stat, each));
    };
    const std::string next = isMax ? "" : " -> <color=#c4ff8e>" + at(level + 1) + "</color>";
    lines.push_back({stat->Stat_Name_Lang_Key, at(level) + next});
  }
  return lines;
}

}  // namespace

// --- An entry of the list

void PartnerSlotUIEntity::OnInit(std::string_view key) {
  ItemPartnerKey = key;
  ShowItemLook(key, ImageUIic[ImageEnum::Set_Icon], ImageUIic[ImageEnum::Set_Background],
               ImageUIic[ImageEnum::Set_Start_Grade]);
}

void PartnerSlotUIEntity::OnRefresh() {
  const ItemInventoryData* partner = PartnerRecordSystem::GetPartnerInventoryDataOrNull(ItemPartnerKey);
  GetObjectUIDic[GetObjectEnum::Get_Not_Have].SetActive(!partner);
  GetObjectUIDic[GetObjectEnum::Get_Equip].SetActive(partner && partner->IsEquip);
  GetObjectUIDic[GetObjectEnum::Get_Item_Max_Layer].SetActive(PartnerCheckSystem::IsLevelMax(ItemPartnerKey));
  TextUIDic[TextEnum::Set_Level].Set(partner ? LevelText(ItemPartnerKey) : "");
  ShowCopies(partner, TextUIDic[TextEnum::Set_Amount], ImageUIic[ImageEnum::Set_Amount_Gauge]);
}

// --- The page

void PartnerUIManager::OnInit() {
  SetKeyTexts(*this);
  ButtonUIDic[ButtonEnum::Button_Equip].OnClick.Add({this, &PartnerUIManager::OnEquipProcess});
  ButtonUIDic[ButtonEnum::Button_Un_Equip].OnClick.Add({this, &PartnerUIManager::OnUnEquipProcess});
  ButtonUIDic[ButtonEnum::Button_Enchant].OnClick.Add({this, &PartnerUIManager::OnSelectPartnerLevelEnchant});
  ButtonUIDic[ButtonEnum::Button_All_Enchant].OnClick.Add(
      {this, &PartnerUIManager::OnAllPartnerLevelEnchant});
  ButtonExtension::OnSetNeed(ButtonUIDic[ButtonEnum::Button_Equip],
                             [this] { return MissingForFollowing(SelectedPartnerKey); });
  ButtonExtension::OnSetNeed(ButtonUIDic[ButtonEnum::Button_Enchant],
                             [this] { return MissingForGrowth(SelectedPartnerKey); });
  ButtonExtension::OnSetNeed(ButtonUIDic[ButtonEnum::Button_All_Enchant], MissingForAnyGrowth);
  ButtonUIDic[ButtonEnum::Button_Summon].OnClick.Add([] { Screen<PetSummonUIManager>().OnOpenUI(); });
  ButtonUIDic[ButtonEnum::Button_Guide].OnClick.Add(
      [] { Alert::Help::Key("Lang_Partner_UI_Guide", Speaker::Rubina); });
  for (const auto& [key, info] : PartnerSTO::GetInstance().PartnerInfoDic) {
    auto& slot = SlotUISystem::GetSlotToContent<PartnerSlotUIEntity>(
        SlotContentUIDic[SlotContentEnum::Slot_Content_Partner]);
    slot.OnInit(key);
    slot.ButtonUIDic[PartnerSlotUIEntity::ButtonEnum::Button_Select].OnClick.Add(
        [this, &slot] { OnSetPartnerSelect(slot.ItemPartnerKey); });
    PartnerSlotDic[key] = &slot;
  }
}

void PartnerUIManager::OnOpenUI() {
  if (!SelectedPartnerKey.empty()) return OnRefreshAllUI();
  std::string shown = PartnerSlotDic.begin()->first;
  // Skip partners that this version of the game doesn't know. The player may have got them in a newer
  // version.
  for (const auto& [key, partner] : *GetData::PlayerInventoryData()->PartnerInventoryDic)
    if (PartnerSlotDic.Find(key)) shown = key;
  OnSetPartnerSelect(shown);
  ScrollToSelected();
}

// Scrolls to the selected partner. He may be far down the list, below those the player hasn't met yet.
void PartnerUIManager::ScrollToSelected() {
  auto* scroll = GetObjectUIDic[GetObjectEnum::Get_Partner_Scroll].Get<ScrollView>();
  if (!scroll) return;
  ScrollRectExtension::ScrollToCore(*scroll, PartnerSlotDic[SelectedPartnerKey]->Object(), .5);
}

void PartnerUIManager::OnSetPartnerSelect(std::string_view partnerKey) {
  SelectedPartnerKey = partnerKey;
  OnRefreshAllUI();
  ShowAsWhole(Object());
}

void PartnerUIManager::OnRefreshAllUI() {
  ShowHeader();
  for (const auto& [key, slot] : PartnerSlotDic) {
    slot->OnRefresh();
    slot->OnSelected(key == SelectedPartnerKey);
  }
}

void PartnerUIManager::ShowHeader() {
  const PartnerInfo& info = *PartnerInfoSystem::GetPartnerInfo(SelectedPartnerKey);
  ImageUIic[ImageEnum::Set_Partner_Profile].Set(GetSprite::ItemIcon(SelectedPartnerKey));
  TextUIDic[TextEnum::Set_Partner_Name].Set(GetWord::ItemName(SelectedPartnerKey));
  ImageUIic[ImageEnum::Set_Grade_Ground].Set(GradeBackground("Kit/Stage_", SelectedPartnerKey));
  ShowItemLook(info.Weapon_Item_Key, ImageUIic[ImageEnum::Set_Equip_Weapon_Icon],
               ImageUIic[ImageEnum::Set_Equip_Weapon_Background]);
  ShowPartnerAvatar(GetObjectUIDic[GetObjectEnum::Get_Avatar], info.Skin_Key, info.Weapon_Item_Key);
  SetStatListPanel(info);
  ShowGrowth(PartnerRecordSystem::GetPartnerInventoryDataOrNull(SelectedPartnerKey));
}

void PartnerUIManager::ShowGrowth(const ItemInventoryData* partner) {
  const bool isEquip = partner && partner->IsEquip;
  TextUIDic[TextEnum::Set_Partner_Level].Set(partner ? LevelText(SelectedPartnerKey) : "");
  ShowCopies(partner, TextUIDic[TextEnum::Set_Have_Amount], ImageUIic[ImageEnum::Set_Level_Gauge]);
  ButtonUIDic[ButtonEnum::Button_Un_Equip].SetActive(isEquip);
  ButtonUIDic[ButtonEnum::Button_Equip].SetActive(!isEquip);
  ButtonUIDic[ButtonEnum::Button_Equip].SetInteractable(partner);
  ButtonUIDic[ButtonEnum::Button_Enchant].SetInteractable(partner);
}

void PartnerUIManager::SetStatListPanel(const PartnerInfo& info) {
  stats_.Show(SlotContentUIDic[SlotContentEnum::Slot_Content_Stat], StatLines(SelectedPartnerKey, info),
              [](PartnerStatSlotUIEntity& slot, const StatLine& line) {
                using enum PartnerStatSlotUIEntity::TextEnum;
                slot.TextUIDic[Set_Stat_Name].Set(GetWord::Key(line.nameKey));
                slot.TextUIDic[Set_Stat_Value].Set(line.value);
              });
}

// --- Equipping

void PartnerUIManager::OnEquipProcess() {
  const ItemInventoryData* partner = PartnerRecordSystem::GetPartnerInventoryDataOrNull(SelectedPartnerKey);
  if (!partner || partner->IsEquip || ButtonExtension::IsRefused(MissingForFollowing(SelectedPartnerKey)))
    return;
  PartnerRecordSystem::OnPartnerEquip(SelectedPartnerKey);
  // Duels, towns and the prison have no partners. A partner who is equipped there joins the hero in the next
  // stage that has partners.
  if (StageKind::Played().hasPartners) PartnerSpawnSystem::OnSpawnAndStart(SelectedPartnerKey, *partner);
  SoundManager::GetInstance().PlaySys.OnEffectSoundPlay("Sound_Partner_Call");
  StatManager::GetInstance().WaitBattleDataSys.SetWaitBattleDataAndPower(true);
  OnRefreshAllUI();
}

void PartnerUIManager::OnUnEquipProcess() {
  if (!PartnerCheckSystem::IsEquipPartner(SelectedPartnerKey)) return;
  PartnerRecordSystem::OnPartnerUnEquip(SelectedPartnerKey);
  PartnerClearSystem::OnPartnerClearAndRemove(SelectedPartnerKey);
  PartnerContainerRecordBattlePowerSystem::OnRemoveBattlePowerDic(SelectedPartnerKey);
  StatManager::GetInstance().WaitBattleDataSys.SetWaitBattleDataAndPower(true);
  OnRefreshAllUI();
}

// --- Growing

void PartnerUIManager::OnSelectPartnerLevelEnchant() {
  const ItemInventoryData* partner = PartnerRecordSystem::GetPartnerInventoryDataOrNull(SelectedPartnerKey);
  const Levels before = FightersLevels();
  if (!partner || !PartnerMergeOrLevelUpSystem::OnSetMergeOrLevelUpProcess(*partner)) return;
  OnGrown(before);
  Replay(GetObjectUIDic[GetObjectEnum::Get_Grown]);
}

void PartnerUIManager::OnAllPartnerLevelEnchant() {
  const Levels before = FightersLevels();
  const int level = PartnerRecordSystem::GetPartnerLevel(SelectedPartnerKey);
  if (!PartnerMergeOrLevelUpSystem::OnRaiseAllPartners()) return;
  OnGrown(before);
  if (PartnerRecordSystem::GetPartnerLevel(SelectedPartnerKey) > level)
    Replay(GetObjectUIDic[GetObjectEnum::Get_Grown]);
  Alert::FlowNotice::Key("Lang_Partner_Enchant_Success");
}

PartnerUIManager::Levels PartnerUIManager::FightersLevels() {
  Levels levels;
  for (const PlayerEntity* fighter : WorldManager::GetInstance().PartnerPlayerEntList) {
    const std::string& key = fighter->ObjectEnt->PartnerKey;
    levels[key] = PartnerRecordSystem::GetPartnerLevel(key);
  }
  return levels;
}

void PartnerUIManager::OnGrown(const Levels& before) {
  const Levels now = FightersLevels();
  PartnerContainerRecordBattlePowerSystem::OnCheckEquipPartnerAndBattlerPowerDicUpdate();
  for (const PlayerEntity* fighter : WorldManager::GetInstance().PartnerPlayerEntList)
    if (const std::string& key = fighter->ObjectEnt->PartnerKey; now.at(key) > before.at(key))
      EffectObjectOnlyOnePlaySystem::OnAttachAndEffectPlay("Level_Up", *fighter->ObjectEnt, false);
  SoundManager::GetInstance().PlaySys.OnEffectSoundPlay("Sound_Item_Success");
  OnRefreshAllUI();
}

}  // namespace Tessera
