#include "mainscreen/top_info.h"

#include <algorithm>
#include <cmath>

#include "account/documents/get_data.h"
#include "account/documents/title_records.h"
#include "account/documents/user_info_records.h"
#include "battle/stage/stage_kinds.h"
#include "battle/units/player_entity.h"
#include "battle/units/player_manager.h"
#include "battle/world_manager.h"
#include "companions/skins/avatar_looks.h"
#include "contents/content_inventory.h"
#include "core/managers/get_data_real_time.h"
#include "core/screens/ui_manager.h"
#include "core/text/get_word.h"
#include "engine/run_data.h"
#include "engine/scene_object.h"
#include "growth/families.h"
#include "items/item_auto_tracking.h"
#include "mainscreen/global_menu.h"
#include "mainscreen/player_info.h"
#include "shop/shop_screen.h"
#include "stats/player_level.h"

namespace Tessera {

using TextEnum = TopInfoUIManager::TextEnum;
using ImageEnum = TopInfoUIManager::ImageEnum;

// --- The player's card

void TopInfoOnUIChangeSystem::OnLevelTextChange() {
  screen_.TextUIDic[TextEnum::Set_Level].Set(
      GetWord::Key("Lang_Default_UI_Lv_Dot", {std::to_string(GetData::PlayerTitleData()->Level)}));
}

void TopInfoOnUIChangeSystem::OnNicknameUIUpdate() {
  screen_.TextLegacyUIDic[TextEnum::Set_Nickname].Set(GetData::UserInfo()->DisplayNickname);
}

void TopInfoOnUIChangeSystem::OnSetClassIconUI() {
  screen_.ImageUIic[ImageEnum::Set_User_Grade_Icon].Set(AbilityFamilySystem::GetPlayerFamilyIcon());
}

void BattlePowerUISystem::OnPowerTextUpdate() {
  const PlayerEntity* player = WorldManager::GetInstance().PlayerEnt;
  const double power = player ? player->BattleDataUse.BattlePower : 0;
  screen_.TextUIDic[TextEnum::Set_Battle_Power].Set(
      GetWord::Key("Lang_Battle_Power_UI_Power", {power > 0 ? GetWord::ShortNumber(power) : "0"}));
}

void TopInfoUIManager::OnInit() {
  ButtonUIDic[ButtonEnum::Player_Info_Button].OnClick.Add([] { Screen<PlayerInfoUIManager>().OnOpenUI(); });
}

void TopInfoUIManager::OnOpenUI() {
  OnUIChangeSys.OnLevelTextChange();
  OnUIChangeSys.OnSetClassIconUI();
  OnUIChangeSys.OnNicknameUIUpdate();
  SetActive(true);
  RestartRoutine(following_, FollowPlayer(), this);
}

Routine TopInfoUIManager::FollowPlayer() {
  for (;;) {
    if (!RunData<GetDataRealTime>().IsPowerSaveMode) ShowPlayer();
    co_await Seconds(.2);
  }
}

void TopInfoUIManager::ShowPlayer() {
  const PlayerEntity* player = WorldManager::GetInstance().PlayerEnt;
  // The hero loses HP only in duels with other players' characters. Elsewhere the gauge stays full: if his
  // maximum grew during a stage, he would seem to have lost HP.
  const bool canBeHurt = player && StageKind::Played().whenOtherDies;
  const double life = canBeHurt ? std::clamp(double(player->BattleDataUse.GetHpFillAmount()), 0., 1.) : 1;
  ImageUIic[ImageEnum::Set_Hp_Gauge].SetFill(life);
  ImageUIic[ImageEnum::Set_Portrait].Set(SkinProfileSystem::GetCurrentSkinProfileSprite());

  const double needed = double(PlayerLevelSystem::GetNeedExpToNextLevel());
  const double share =
      needed > 0 ? std::clamp(double(GetData::PlayerTitleData()->NowExp) / needed, 0., 1.) : 0;
  const int thousandths = int(std::floor(share * 1000));
  if (thousandths == shownExp_) return;
  shownExp_ = thousandths;
  ImageUIic[ImageEnum::Set_Exp_Gauge].SetFill(share);
  TextUIDic[TextEnum::Set_Exp].Set(GetWord::Key(
      "Lang_Top_Info_UI_Exp", {std::to_string(thousandths / 10) + "." + std::to_string(thousandths % 10)}));
}

// --- Gold and diamonds

void GoodsUIManager::OnInit() {
  TextUIDic[TextEnum::Set_Gold].Object().Add<ItemAutoTracking>("Item_Gold");
  TextUIDic[TextEnum::Set_Diamond].Object().Add<ItemAutoTracking>("Item_Diamond");
  ButtonUIDic[ButtonEnum::Button_Content].OnClick.Add(
      [] { Screen<GlobalMenuUIManager>().OnMenu(ContentInventoryUIManager::kLayout); });
  ButtonUIDic[ButtonEnum::Button_Shop].OnClick.Add([] { Screen<ShopInventoryUIManager>().OnOpenUI(); });
}

}  // namespace Tessera
