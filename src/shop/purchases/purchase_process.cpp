#include "shop/purchases/purchase_process.h"

#include <algorithm>
#include <map>
#include <ranges>
#include <set>
#include <utility>
#include <vector>

#include "account/documents/get_data.h"
#include "account/documents/inventory_records.h"
#include "account/documents/user_info_records.h"
#include "account/save_load_manager.h"
#include "account/server_manager.h"
#include "core/data/custom_log.h"
#include "core/data/setting_sto.h"
#include "core/events/update_manager.h"
#include "core/screens/alert.h"
#include "core/screens/message_popups.h"
#include "core/screens/server_loading.h"
#include "core/screens/ui_manager.h"
#include "core/text/get_word.h"
#include "engine/preferences.h"
#include "engine/run_data.h"
#include "shop/monthly/monthly_packages.h"
#include "shop/offers/target_offers.h"
#include "shop/purchases/goods.h"
#include "shop/purchases/markets.h"
#include "shop/purchases/price_texts.h"
#include "shop/purchases/purchase_records.h"

namespace Tessera {

namespace {

constexpr double kSecondsBetweenLooks = 60, kLongestSave = 30;
constexpr std::string_view kWaits = "Lang_Purchase_System_Waits_For_Approval";
constexpr std::string_view kComesLater = "Lang_Purchase_System_Comes_Later";

// A purchase that isn't settled yet. As long as it is listed, its product can't be bought again. `notice` is
// the key of the text that says why: the purchase waits for approval, it is paid and will be delivered, or
// nobody knows whether it was paid.
struct AwaitedPurchase {
  std::string productId;
  std::string_view notice;
};

struct PurchaseState {
  std::string productId;         // the product that is being bought; empty if none
  std::string token;             // token of the current purchase, once the store has answered
  std::set<std::string> inWork;  // tokens of purchases that are being delivered or closed
  // Key: the purchase's token, or the product id if the store hasn't sent a token.
  std::map<std::string, AwaitedPurchase> awaited;
  std::set<std::string> notConsumed;  // tokens for which TellNotConsumed() has shown its notice
  bool isSomethingOpen = true;        // a purchase may be undelivered or not closed yet
  bool isAnswerLost = false;          // the store's answer was lost; Look() finds out what happened
  bool isRead = false;                // open purchases are loaded; until then, nothing is sold
  int looks = 0;
  RoutineHandle looking;
};

PurchaseState& State() {
  return RunData<PurchaseState>();
}
std::vector<PaidPurchaseData>& Paid() {
  return GetData::PlayerInventoryData()->PurchasePaidList;
}

bool IsRecorded(const std::string& token) {
  return std::ranges::find(Paid(), token, &PaidPurchaseData::Token) != Paid().end();
}

// Key of the preference that is set once the player knows that the purchase's receipt was refused. The store
// lists such a purchase at every start.
std::string RefusalKey(const std::string& token) {
  return "Refused" + token;
}

void AddAwaited(const StorePurchase& purchase, std::string_view notice) {
  State().awaited[purchase.Token] = {purchase.ProductId, notice};
}

// Returns the key of the notice that says why the product can't be bought now. Empty if it can.
std::string_view NoticeFor(const std::string& productId) {
  for (const auto& [token, purchase] : State().awaited)
    if (purchase.productId == productId) return purchase.notice;
  return "";
}

// Whether this is the purchase that the player is waiting for. Compares tokens, because an older purchase of
// the same product may be validated at the same time.
bool IsCurrentPurchase(const StorePurchase& purchase) {
  return State().token == purchase.Token;
}

// Identifies the character who buys. Purchases of the player's other characters stay open until those
// characters are played.
std::string Payload() {
  return SettingSTO::GetInstance().OneStoreDevPayLoad + GetData::UserInfo()->PlayfabId + "@" +
         std::to_string(DataManager::GetInstance().UseServerNo);
}

void EndPurchase(bool isPaid, std::string_view noticeKey = "") {
  State().productId.clear();
  State().token.clear();
  State().isAnswerLost = false;
  Screen<ServerLoadingUIManager>().OnCloseUI();
  if (!noticeKey.empty()) Alert::FlowNotice::Key(noticeKey);
  auto& whenPaid = UpdateManager::GetInstance().PurchaseEvent;
  isPaid ? whenPaid.OnStartAndClear() : whenPaid.Clear();
}

// --- Delivering

// Shows the notice only once for each purchase, because closing is retried every minute.
void TellNotConsumed(const std::string& token) {
  const std::string_view notice = CurrentMarketStore()->notConsumed;
  if (!notice.empty() && State().notConsumed.insert(token).second) Alert::FlowNotice::Key(notice);
}

// Closes the purchase at the store only after the server has saved its goods. Otherwise they could be lost
// with the device.
Routine Finish(std::string token) {
  ServerPlayerDataSaveSystem& server = SaveLoadManager::GetInstance().ServerPlayerDataSaveSys;
  server.Save("PurchaseForceSave");
  co_await UntilOrTimeout([&server] { return !server.IsRunning(); }, kLongestSave);
  if (server.IsRunning() || !server.IsComplete) {
    State().inWork.erase(token);
    State().isSomethingOpen = true;
    co_return;
  }
  GameStore().FinishPurchase(token, [token](const Answer<Accepted>& answer) {
    if (answer.IsFailed()) TellNotConsumed(token);
    State().inWork.erase(token);
    State().isSomethingOpen = true;  // Look() checks whether the purchase is closed
  });
}

// Delivers purchases whose goods exist only in a saved game that the player has rejected or the operator has
// replaced.
void DeliverOwed() {
  bool isOwed = false;
  for (PaidPurchaseData& purchase : Paid()) {
    if (purchase.IsDelivered) continue;
    const std::optional<SoldGoods> goods = FindGoods(purchase.ProductId);
    if (!goods) {
      CustomLog::ErrorStop("owed, but sold no more: " + purchase.ProductId);
      continue;
    }
    isOwed = purchase.IsDelivered = true;
    goods->deliver(goods->key);
  }
  if (!isOwed) return;
  SaveLoadManager::GetInstance().ClientSaveSys.OnPlayDataSaveNow();
  SaveLoadManager::GetInstance().ServerPlayerDataSaveSys.Save("PurchaseForceSave");
}

void Give(const StorePurchase& purchase, const SoldGoods& goods) {
  Paid().push_back({purchase.ProductId, purchase.Token});
  State().awaited.erase(purchase.Token);
  goods.deliver(goods.key);
  SaveLoadManager::GetInstance().ClientSaveSys.OnPlayDataSaveNow();
  ServerManager::GetInstance().EventLogSys.OnPurchaseLog(CurrentMarketStore()->market, purchase.ProductId);
  StartRoutine(Finish(purchase.Token));
  if (IsCurrentPurchase(purchase)) EndPurchase(true);
}

// Tells the player that the receipt was refused. If another notice replaces this one, or the game ends before
// the player closes it, he is told again when the store next lists the purchase.
Routine TellRefused(std::string token) {
  // The player has paid and has to contact support, so this notice doesn't fade away.
  const std::string words = GetWord::Key("Lang_Purchase_System_Validation_Failed");
  Alert::NoticePopup::Open(GetWord::Key("Lang_Default_Notice"), words);
  NoticePopupUIManager& notice = Screen<NoticePopupUIManager>();
  co_await Until([&notice] { return !notice.IsOpenUI(); });
  if (notice.TextUIDic[NoticePopupUIManager::TextEnum::Set_Description].Get() == words)
    GamePreferences().SetInt(RefusalKey(token), 1);
}

void OnValidated(const StorePurchase& purchase, const Answer<std::string>& answer) {
  if (IsRecorded(purchase.Token)) return;  // prevents a second delivery if the answer is repeated
  const std::optional<SoldGoods> goods = FindGoods(purchase.ProductId);
  if (answer.IsDone() && answer.value == purchase.ProductId && goods) return Give(purchase, *goods);
  State().inWork.erase(purchase.Token);
  const bool isLate = answer.IsFailed() && answer.error.Code == ServiceErrors::kConnection;
  if (isLate) {
    State().isSomethingOpen = true;
    AddAwaited(purchase, kComesLater);
  } else {
    State().awaited.erase(purchase.Token);
    CustomLog::ErrorStop("Validation failed: " + purchase.ProductId + " " + answer.error.Report);
  }
  if (IsCurrentPurchase(purchase)) EndPurchase(false, isLate ? kComesLater : "");
  if (isLate || GamePreferences().Has(RefusalKey(purchase.Token))) return;
  StartRoutine(TellRefused(purchase.Token));
}

void Deliver(const StorePurchase& purchase) {
  if (!State().inWork.insert(purchase.Token).second) return;
  if (IsRecorded(purchase.Token)) {
    StartRoutine(Finish(purchase.Token));
    return;
  }
  CurrentMarketStore()->validate(
      purchase, PurchasePriceTextSystem::GetProduct(purchase.ProductId),
      [purchase](const Answer<std::string>& answer) { OnValidated(purchase, answer); });
}

// --- Loading open purchases

void GoToStore();
void OnBought(const Answer<StorePurchase>& answer);

// Looks for the current purchase among the store's open ones, because it may have gone through although the
// answer was lost.
Answer<StorePurchase> AnswerFrom(const std::vector<StorePurchase>& open) {
  for (const StorePurchase& purchase : open | std::views::reverse)
    if (purchase.ProductId == State().productId && !IsRecorded(purchase.Token) &&
        !GamePreferences().Has(RefusalKey(purchase.Token)))
      return {Outcome::Done, purchase, {}};
  State().isSomethingOpen = true;  // look again: the store may list the purchase later
  return {};
}

// Ends a purchase although nobody knows whether it was paid. Until that is known, its product can't be bought
// again.
void LeavePurchaseOpen() {
  constexpr std::string_view kPerhapsPaid = "Lang_Purchase_System_Perhaps_Paid";
  State().awaited[State().productId] = {State().productId, kPerhapsPaid};
  EndPurchase(false, kPerhapsPaid);
}

void OnRead(std::vector<StorePurchase> open, bool isNewest) {
  std::erase_if(open, [](const StorePurchase& purchase) { return purchase.Payload != Payload(); });
  // An older list doesn't replace the awaited purchases, because it may lack the latest one.
  if (isNewest) State().awaited.clear();
  for (const StorePurchase& purchase : open)
    if (!IsRecorded(purchase.Token)) AddAwaited(purchase, purchase.IsWaiting ? kWaits : kComesLater);
  const bool wasRead = std::exchange(State().isRead, true);
  if (!wasRead && !State().productId.empty()) GoToStore();
  if (isNewest && std::exchange(State().isAnswerLost, false)) OnBought(AnswerFrom(open));
  for (const StorePurchase& purchase : open)
    if (!purchase.IsWaiting) Deliver(purchase);
}

void Look() {
  State().isSomethingOpen = false;
  GameStore().GetUnfinishedPurchases([look = ++State().looks](const auto& open) {
    const bool isNewest = look == State().looks;
    if (!open.IsFailed()) return OnRead(open.value, isNewest);
    CustomLog::ErrorStop("unfinished purchases couldn't be read: " + open.error.Report);
    State().isSomethingOpen = true;
    if (!isNewest || State().productId.empty()) return;
    if (State().isAnswerLost) return LeavePurchaseOpen();
    if (!State().isRead) EndPurchase(false, "Lang_Purchase_System_Purchase_Failed");
  });
}

// Calls Look() every minute while a purchase may still be open. Pauses while the player is buying something.
// Otherwise Look() would find the current purchase before the store's answer arrives.
Routine LookForOpenPurchases() {
  for (;; co_await Seconds(kSecondsBetweenLooks))
    if (State().productId.empty() && (State().isSomethingOpen || !State().awaited.empty())) Look();
}

// --- Buying

void OnBought(const Answer<StorePurchase>& answer) {
  if (answer.IsFailed() && answer.error.Code == ServiceErrors::kConnection) {
    State().isAnswerLost = true;
    return Look();
  }
  if (answer.IsFailed()) return EndPurchase(false, "Lang_Purchase_System_Purchase_Failed");
  if (answer.IsNoRecord())
    return EndPurchase(false,
                       CurrentMarketStore()->tellsCancelled ? "Lang_Purchase_System_Purchase_Failed" : "");
  ++State().looks;
  State().token = answer.value.Token;
  if (answer.value.IsWaiting) {
    AddAwaited(answer.value, kWaits);
    EndPurchase(false, kWaits);
  } else if (IsRecorded(answer.value.Token)) {
    EndPurchase(true);  // Look() has already found and delivered this purchase
  } else {
    Deliver(answer.value);
  }
}

// Starts the purchase at the store. Loads the open purchases first, if that hasn't been done: otherwise the
// player could pay again for a product that an earlier run left open.
void GoToStore() {
  if (!State().isRead) return Look();
  if (const std::string_view notice = NoticeFor(State().productId); !notice.empty())
    return EndPurchase(false, notice);
  GameStore().Purchase(State().productId, Payload(), OnBought);
}

void Buy(const PriceTag* row, Action completeAction) {
  const MarketStore* store = CurrentMarketStore();
  if (!store) return CustomLog::ErrorStop("Market Setting Fault");
  if (!row || !State().productId.empty()) return;
  const std::string& productId = row->*store->productId;
  const bool isOpen = store->sellsUnlisted || PurchasePriceTextSystem::IsStoreReady();
  if (!isOpen || productId.empty()) {
    PurchasePriceTextSystem::OnLoadProducts();
    return Alert::FlowNotice::Key("Lang_Default_Server_Error");
  }
  State().productId = productId;
  Screen<ServerLoadingUIManager>().OnOpenUI(GetWord::Key("Lang_Default_Pay_Loading"));
  UpdateManager::GetInstance().PurchaseEvent.OnReplaceEvent(std::move(completeAction));
  GoToStore();
}

}  // namespace

void PurchaseProcessSystem::OnPurchaseByShop(std::string_view shopKey, Action completeAction) {
  Buy(PurchaseDataInfoSystem::GetShopInfo(shopKey), std::move(completeAction));
}
void PurchaseProcessSystem::OnPurchaseByPass(std::string_view passKey, Action completeAction) {
  Buy(PurchaseDataInfoSystem::GetPassInfo(passKey), std::move(completeAction));
}
void PurchaseProcessSystem::OnPurchaseByMonthly(std::string_view monthlyKey, Action completeAction) {
  Buy(PurchaseMonthlyInfoSystem::GetMonthlyInfo(monthlyKey), std::move(completeAction));
}
void PurchaseProcessSystem::OnPurchaseByTarget(std::string_view targetKey, Action completeAction) {
  Buy(ShopTargetInfoSystem::GetShopTargetInfo(targetKey), std::move(completeAction));
}
void PurchaseProcessSystem::OnPurchaseByAttendancePass(std::string_view eventKey, Action completeAction) {
  Buy(PurchaseDataInfoSystem::GetAttendancePassInfoByEventKey(eventKey), std::move(completeAction));
}

void PurchaseProcessSystem::OnStart() {
  PurchasePriceTextSystem::OnLoadProducts();
  DeliverOwed();
  RestartRoutine(State().looking, LookForOpenPurchases());
}

}  // namespace Tessera
