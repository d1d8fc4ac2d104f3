#include "events/recommend/recommend_screen.h"

#include <algorithm>
#include <vector>

#include "account/documents/get_data.h"
#include "account/save_load_manager.h"
#include "account/server_manager.h"
#include "core/data/custom_log.h"
#include "core/data/resource_load_system.h"
#include "core/events/update_manager.h"
#include "core/managers/data_manager.h"
#include "core/screens/key_texts.h"
#include "core/screens/ui_manager.h"
#include "engine/canvas/platform.h"
#include "engine/scene_object.h"
#include "events/event_records.h"
#include "events/recommend/recommend_table.h"
#include "items/item_adding.h"
#include "items/item_packs.h"
#include "items/popups/item_alerts.h"

namespace Tessera {

namespace {

std::vector<std::string>& Claimed() {
  return GetData::PlayerEventData()->GameRecommendClaimList;
}

const GameRecommendInfo* GetRecommendInfo(std::string_view recommendKey) {
  const auto* info = GameRecommendSTO::GetInstance().GameRecommendInfoDic.Find(recommendKey);
  if (!info) CustomLog::DevelopWarning("GetRecommendInfo Fault Key : " + std::string(recommendKey));
  return info;
}

}  // namespace

bool GameRecommendCheckSystem::IsClaimed(std::string_view recommendKey) {
  return std::ranges::find(Claimed(), recommendKey) != Claimed().end();
}

void GameRecommendSlotUIEntity::Show(const std::string& recommendKey, const GameRecommendInfo& info) {
  RecommendKey = recommendKey;
  TextUIDic[TextEnum::Set_Ranking].Set(std::to_string(info.Sort_Index));
  TextUIDic[TextEnum::Set_Name].Set(GetWord::Key(info.Name_Language_Key));
  TextUIDic[TextEnum::Set_Explain].Set(GetWord::Key(info.Explain_Language_Key));
  ImageUIic[ImageEnum::Set_Icon].Set(GetSprite::Path(info.Banner_Address));
  ShowReward(info);
}

// Shows the reward and, once that is claimed, the coupon code in its place. The App Store's version shows no
// codes.
void GameRecommendSlotUIEntity::ShowReward(const GameRecommendInfo& info) {
  const bool isClaimed = GameRecommendCheckSystem::IsClaimed(RecommendKey);
  const bool isWaiting = !info.Reward_Pack_Key.empty() && !isClaimed;
  const bool hasCode = !info.Reward_Pack_Key.empty() && isClaimed &&
                       DataManager::GetInstance().CurrentMarket != BuildMarketEnum::AppStore;
  GetObjectUIDic[GetObjectEnum::Get_Reward_Panel].SetActive(isWaiting || hasCode);
  ButtonUIDic[ButtonEnum::Button_Install].SetActive(isWaiting);
  ButtonUIDic[ButtonEnum::Button_Play].SetActive(!isWaiting);
  TextUIDic[TextEnum::Set_Reward_Name].Set(GetWord::Key(isWaiting ? "Lang_Game_Recommend_UI_Install_Reward"
                                                                  : "Lang_Game_Recommend_UI_Coupon_Reward"));
  ImageUIic[ImageEnum::Set_Reward_Item_Icon].Set(
      isWaiting ? ItemPackSystem::GetFirstItemIcon(info.Reward_Pack_Key) : "");
  TextUIDic[TextEnum::Set_Reward_Amount_Or_Coupon].Set(
      isWaiting ? GetWord::ShortNumber(double(ItemPackSystem::GetFirstItemAmount(info.Reward_Pack_Key)))
                : info.Coupon_Code);
}

// --- The screen

void GameRecommendUIManager::OnInit() {
  SetKeyTexts(*this);
  for (const ButtonEnum button : {ButtonEnum::BlackWall, ButtonEnum::Button_Close})
    ButtonUIDic[button].OnClick.Add({this, &GameRecommendUIManager::OnCloseUI});
  RecommendSlotList.OnMade = [this](GameRecommendSlotUIEntity& slot) {
    using Button = GameRecommendSlotUIEntity::ButtonEnum;
    SetKeyTexts(slot);
    slot.ButtonUIDic[Button::Button_Play].OnClick.Add([this, &slot] { OnPlay(slot.RecommendKey); });
    slot.ButtonUIDic[Button::Button_Install].OnClick.Add([this, &slot] { OnInstall(slot.RecommendKey); });
  };
}

void GameRecommendUIManager::OnOpenUI() {
  OnRefreshUI();
  ShowScreen(*this);
}

void GameRecommendUIManager::OnCloseUI() {
  HideScreen(*this);
}

void GameRecommendUIManager::OnRefreshUI() {
  std::vector<std::pair<std::string, GameRecommendInfo>> rows;
  for (const auto& [key, info] : GameRecommendSTO::GetInstance().GameRecommendInfoDic)
    rows.emplace_back(key, info);
  std::ranges::stable_sort(rows, {}, [](const auto& row) { return row.second.Sort_Index; });
  RecommendSlotList.Show(
      SlotContentUIDic[SlotContentEnum::Slot_Content_List], rows,
      [](GameRecommendSlotUIEntity& slot, const auto& row) { slot.Show(row.first, row.second); });
}

void GameRecommendUIManager::OnInstall(const std::string& recommendKey) {
  if (GameRecommendCheckSystem::IsClaimed(recommendKey)) return;
  UpdateManager::GetInstance().AppFocusOnEvent.OnReplaceEvent(
      [this, recommendKey] { OnSetRewardAndClaimed(recommendKey); });
  OnPlay(recommendKey);
}

void GameRecommendUIManager::OnPlay(const std::string& recommendKey) {
  const GameRecommendInfo* info = GetRecommendInfo(recommendKey);
  const BuildMarketEnum market = DataManager::GetInstance().CurrentMarket;
  if (!info || market == BuildMarketEnum::None) return;
  OpenWebAddress(market == BuildMarketEnum::AppStore ? info->Apple_Link : info->Google_Link);
}

void GameRecommendUIManager::OnSetRewardAndClaimed(const std::string& recommendKey) {
  if (GameRecommendCheckSystem::IsClaimed(recommendKey)) return;
  const GameRecommendInfo* info = GetRecommendInfo(recommendKey);
  if (!info || info->Reward_Pack_Key.empty()) return;
  const ItemList reward = ItemPackSystem::GetItemPackList(info->Reward_Pack_Key);
  Claimed().push_back(recommendKey);
  ItemToInventorySystem::OnAddItemListToInventory(reward);
  SaveLoadManager::GetInstance().ClientAutoSaveSys.OnSaveSoon();
  Alert::ItemGet::ToastPop(reward);
  ServerManager::GetInstance().EventLogSys.OnGameRecommendLog(recommendKey);
  OnRefreshUI();
}

}  // namespace Tessera
