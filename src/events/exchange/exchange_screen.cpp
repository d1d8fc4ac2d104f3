#include "events/exchange/exchange_screen.h"

#include "core/numbers/get_date_time.h"
#include "core/screens/alert.h"
#include "core/screens/key_texts.h"
#include "core/screens/ui_manager.h"
#include "core/sound/sound_manager.h"
#include "core/text/get_word.h"
#include "engine/scene_object.h"
#include "events/event_table.h"
#include "events/exchange/exchange_rules.h"
#include "items/item_holdings.h"
#include "items/item_info.h"
#include "items/popups/item_alerts.h"
#include "items/popups/item_look.h"

namespace Tessera {

void ExchangeItemSlotUIEntity::Show(std::string_view exchangeKey) {
  ExchangeKey = exchangeKey;
  const ExchangeInfo* line = ExchangeDataInfoSystem::GetExchangeInfo(exchangeKey);
  if (!line) return;
  ImageUIic[ImageEnum::Set_Reward_Ground].Set(GradeBackground("Kit/Tile_", line->Reward_Item_Key));
  ImageUIic[ImageEnum::Set_Reward_Item_Icon].Set(ItemDataInfoSystem::GetItemIcon(line->Reward_Item_Key));
  ImageUIic[ImageEnum::Set_Need_Item_Icon].Set(ItemDataInfoSystem::GetItemIcon(line->Need_Item_Key));
  TextUIDic[TextEnum::Set_Reward_Item_Name].Set(GetWord::ItemName(line->Reward_Item_Key));
  TextUIDic[TextEnum::Set_Reward_Item_Amount].Set(GetWord::ShortNumber(double(line->Reward_Item_Amount)));
  TextUIDic[TextEnum::Set_Need_Item_Amount].Set(GetWord::ShortNumber(double(line->Need_Item_Amount)));
  OnRefreshUI();
}

void ExchangeItemSlotUIEntity::OnRefreshUI() {
  const ExchangeInfo* line = ExchangeDataInfoSystem::GetExchangeInfo(ExchangeKey);
  if (!line) return;
  const int left = line->Exchange_Limit - ExchangeDataInfoSystem::GetExchangeCount(ExchangeKey);
  TextUIDic[TextEnum::Set_Limit].Set(GetWord::Key(
      "Lang_Exchange_UI_Exchange_Limit", {std::to_string(left), std::to_string(line->Exchange_Limit)}));
}

// --- The screen

void ExchangeUIManager::OnInit() {
  SetKeyTexts(*this);
  ButtonUIDic[ButtonEnum::Button_Close].OnClick.Add({this, &ExchangeUIManager::OnCloseUI});
  ButtonUIDic[ButtonEnum::Button_Guide].OnClick.Add(
      [] { Alert::Help::Key("Lang_Exchange_UI_Guide", Speaker::Marco); });
  ExchangeSlotList.OnMade = [this](ExchangeItemSlotUIEntity& slot) {
    Button& exchange = slot.ButtonUIDic[ExchangeItemSlotUIEntity::ButtonEnum::Button_Exchange];
    exchange.OnClick.Add([this, &slot] { OnExchangeButtonClick(slot.ExchangeKey); });
    ButtonExtension::OnSetNeed(
        exchange, [&slot] { return MissingForExchange(slot.ExchangeKey); },
        [this] {
          if (!ExchangeCheckSystem::IsPlayingEvent()) OnCloseUI();
        });
    ButtonExtension::OnAddDelayOnClickEvent(exchange, 1);
  };
}

void ExchangeUIManager::OnOpenUI() {
  if (!ExchangeCheckSystem::IsPlayingEvent()) return Alert::FlowNotice::Key("Lang_Default_Not_Yet");
  SetHeader();
  ExchangeSlotList.Show(SlotContentUIDic[SlotContentEnum::Slot_Content_List],
                        ExchangeDataInfoSystem::GetPlayingExchangeKeys(),
                        [](ExchangeItemSlotUIEntity& slot, const std::string& key) { slot.Show(key); });
  RestartRoutine(goods_, FollowGoods(), this);
  ShowScreen(*this);
}

void ExchangeUIManager::OnCloseUI() {
  goods_.Stop();
  HideScreen(*this);
}

void ExchangeUIManager::OnNewDay() {
  if (ExchangeCheckSystem::IsPlayingEvent()) SetHeader();
}

void ExchangeUIManager::SetHeader() {
  const EventInfo& event = *ExchangeDataInfoSystem::GetPlayingEventInfo();
  if (!event.Banner_Address.empty()) ImageUIic[ImageEnum::Set_Banner].Set(event.Banner_Address);
  TextUIDic[TextEnum::Set_Event_Title].Set(GetWord::Key(event.Name_Language_Key));
  const DateTime now = DateTime::Parse(GetDateTime::Utc()).value_or(DateTime());
  const int days = int(SecondsBetween(now, event.End_Date_UTC_Time) / 86400);
  TextUIDic[TextEnum::Set_Remain_Time].Set(
      GetWord::Key("Lang_Exchange_UI_Ramain_Time", {std::to_string(days)}));
}

// Keeps the amounts up to date: the fight continues behind the stall, and its monsters drop more goods.
Routine ExchangeUIManager::FollowGoods() {
  const std::vector<std::string> keys = ExchangeDataInfoSystem::GetPlayingExchangeKeys();
  if (keys.empty()) co_return;
  const std::string good = ExchangeDataInfoSystem::GetExchangeInfo(keys.front())->Need_Item_Key;
  ImageUIic[ImageEnum::Set_Need_Item_Icon].Set(ItemDataInfoSystem::GetItemIcon(good));
  for (;; co_await Seconds(.5)) {
    TextUIDic[TextEnum::Set_Need_Item_Amount].Set(
        GetWord::ShortNumber(double(ItemGetInventorySystem::GetItemAmount(good))));
    for (size_t i = 0; i < ExchangeSlotList.Count(); ++i) ExchangeSlotList[i].OnRefreshUI();
  }
}

void ExchangeUIManager::OnExchangeButtonClick(const std::string& exchangeKey) {
  if (!OnExchange(exchangeKey)) return;
  SoundManager::GetInstance().PlaySys.OnEffectSoundPlay("Sound_Item_Upgrade");
  const ExchangeInfo& line = *ExchangeDataInfoSystem::GetExchangeInfo(exchangeKey);
  Alert::ItemGet::ToastList(line.Reward_Item_Key, line.Reward_Item_Amount);
  RestartRoutine(goods_, FollowGoods(), this);
}

}  // namespace Tessera
