#include "mainscreen/player_info.h"

#include "account/documents/get_data.h"
#include "account/documents/user_info_records.h"
#include "companions/skins/avatar_looks.h"
#include "companions/skins/skin_data.h"
#include "core/numbers/number_system.h"
#include "core/screens/key_texts.h"
#include "core/screens/ui_manager.h"
#include "growth/families.h"
#include "items/gear/equipment.h"
#include "items/item_info.h"
#include "mainscreen/player_table.h"
#include "social/nickname_screen.h"
#include "stats/player_battle_data.h"

namespace Tessera {

namespace {

using ImageEnum = PlayerInfoUIManager::ImageEnum;

struct GearPlace {
  ImageEnum frame, icon;
  std::string (*worn)();
};

constexpr GearPlace kGear[] = {
    {ImageEnum::Set_Weapon_Frame, ImageEnum::Set_Equip_Icon_Weapon, ItemEquipmentSystem::GetEquipWeaponKey},
    {ImageEnum::Set_Armor_Frame, ImageEnum::Set_Equip_Icon_Armor, ItemEquipmentSystem::GetEquipArmorKey},
    {ImageEnum::Set_Glove_Frame, ImageEnum::Set_Equip_Icon_Glove, ItemEquipmentSystem::GetEquipGloveKey},
    {ImageEnum::Set_Helmet_Frame, ImageEnum::Set_Equip_Icon_Helmet, ItemEquipmentSystem::GetEquipHelmetKey},
};

double ValueOf(BattleStatEnum stat, const BattleData& battleData) {
  double found = 0;
  BattleData::VisitFields(battleData, [&](std::string_view name, const auto& value) {
    if (name == EnumName(stat)) found = double(value);
  });
  return found;
}

std::string InPercent(double value) {
  std::string text = NumberSystem::Decimal(value * 100, 4) + "%";
  std::erase(text, ',');
  return text;
}

std::string Written(double value, UnitEnum unit) {
  switch (unit) {
    case UnitEnum::BigNumber:
      return GetWord::ShortNumber(value);
    case UnitEnum::Percent:
      return InPercent(value);
    case UnitEnum::Int:
      return NumberSystem::Decimal(value, 0);
    case UnitEnum::Float: {
      const std::string text = NumberSystem::Decimal(value, 1);
      return text.find('.') == text.npos ? text + ".0" : text;
    }
    case UnitEnum::None:
      break;
  }
  return "";
}

}  // namespace

void PlayerInfoStatSlotUIEntity::Show(const PlayerStatUIRowData& row, const BattleData& battleData) {
  TextUIDic[TextEnum::Set_Stat_Name].Set(GetWord::Key(row.Name_Language_Key));
  TextUIDic[TextEnum::Set_Stat_Value].Set(Written(ValueOf(row.Stat_Type, battleData), row.Unit_Type));
}

void PlayerInfoUIManager::OnInit() {
  ButtonUIDic[ButtonEnum::BlackWall].OnClick.Add({this, &PlayerInfoUIManager::OnCloseUI});
  ButtonUIDic[ButtonEnum::Close_Button].OnClick.Add({this, &PlayerInfoUIManager::OnCloseUI});
  ButtonUIDic[ButtonEnum::Button_Nickname_Change].OnClick.Add(
      [] { Screen<NicknameChangeUIManager>().OnOpenUI(false); });
  SetKeyTexts(*this);
}

void PlayerInfoUIManager::OnOpenUI() {
  if (IsOpenUI()) return;
  ShowHero();
  ShowNumbers();
  ShowScreen(*this);
}

void PlayerInfoUIManager::OnCloseUI() {
  HideScreen(*this);
}

void PlayerInfoUIManager::ShowHero() {
  TextLegacyUIDic[TextEnum::Set_Nickname].Set(GetData::UserInfo()->DisplayNickname);
  ShowOnHero(GetObjectUIDic[GetObjectEnum::Get_Avatar], SkinInfoDataSystem::GetEquipSkinItemKey());
  ImageUIic[ImageEnum::Set_Equip_Icon_Class].Set(AbilityFamilySystem::GetPlayerFamilyIcon());
  for (const GearPlace& place : kGear) {
    const std::string key = place.worn();
    ImageUIic[place.icon].SetActive(!key.empty());
    if (key.empty()) continue;
    ImageUIic[place.icon].Set(GetSprite::ItemIcon(key));
    ImageUIic[place.frame].Set(ItemFrameBackgroundImageSystem::GetItemClassBackgroundImage(key));
  }
}

void PlayerInfoUIManager::ShowNumbers() {
  const BattleData battleData = StatPlayerBattleDataSetSystem::GetNormalBattleData();
  TextUIDic[TextEnum::Set_Battle_Power].Set(
      GetWord::Key("Lang_Player_Info_UI_Battle_Power", {GetWord::ShortNumber(battleData.BattlePower)}));
  stats_.Show(
      SlotContentUIDic[SlotContentEnum::Slot_Content_Stat_List], PlayerSTO::GetInstance().PlayerStatUIList,
      [&](PlayerInfoStatSlotUIEntity& slot, const PlayerStatUIRowData& row) { slot.Show(row, battleData); });
}

}  // namespace Tessera
