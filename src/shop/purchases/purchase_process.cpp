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
#include "core/screens/server_loading.h"
#include "core/screens/ui_manager.h"
#include "core/text/get_word.h"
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

// Until it is settled, its product isn't sold again, and `notice` tells why: it waits for an approval, it is
// paid and on its way, or nobody can say whether it was paid.
struct AwaitedPurchase {
  std::string productId;
  std::string_view notice;
};

struct PurchaseDesk {
  std::string productId;         // at the store now; blank when nobody buys
  std::string token;             // of the same purchase, once the store has answered
  std::set<std::string> inWork;  // tokens of purchases that are being delivered
  // By token, or by product while the store hasn't told one.
  std::map<std::string, AwaitedPurchase> awaited;
  std::set<std::string> notConsumed;  // of whose tokens the player has heard
  bool isSomethingOpen = true;        // paid and not delivered, or not closed by the store
  bool isAnswerLost = false;          // of the purchase at the store: the next look tells what became of it
  bool isRead = false;                // what earlier runs have left open; until then nothing is sold
  int looks = 0;
  RoutineHandle looking;
};

PurchaseDesk& Desk() {
  return RunData<PurchaseDesk>();
}
std::vector<PaidPurchaseData>& Paid() {
  return GetData::PlayerInventoryData()->PurchasePaidList;
}

bool IsRecorded(const std::string& token) {
  return std::ranges::find(Paid(), token, &PaidPurchaseData::Token) != Paid().end();
}

void AddAwaited(const StorePurchase& purchase, std::string_view notice) {
  Desk().awaited[purchase.Token] = {purchase.ProductId, notice};
}

// Blank when the product may be paid.
std::string_view NoticeFor(const std::string& productId) {
  for (const auto& [token, purchase] : Desk().awaited)
    if (purchase.productId == productId) return purchase.notice;
  return "";
}

// Whether the player stands waiting for this one: an older one of the same product may be checked meanwhile.
bool IsAtStore(const StorePurchase& purchase) {
  return Desk().token == purchase.Token;
}

// Each character knows his purchases by it: those of another one on this device wait for him.
std::string Payload() {
  return SettingSTO::GetInstance().OneStoreDevPayLoad + GetData::UserInfo()->PlayfabId + "@" +
         std::to_string(DataManager::GetInstance().UseServerNo);
}

void EndPurchase(bool isPaid, std::string_view noticeKey = "") {
  Desk().productId.clear();
  Desk().token.clear();
  Desk().isAnswerLost = false;
  Screen<ServerLoadingUIManager>().OnCloseUI();
  if (!noticeKey.empty()) Alert::FlowNotice::Key(noticeKey);
  auto& whenPaid = UpdateManager::GetInstance().PurchaseEvent;
  isPaid ? whenPaid.OnStartAndClear() : whenPaid.Clear();
}

// --- Delivering

// Once, as it is tried again each minute.
void TellNotConsumed(const std::string& token) {
  const std::string_view notice = CurrentMarketStore()->notConsumed;
  if (!notice.empty() && Desk().notConsumed.insert(token).second) Alert::FlowNotice::Key(notice);
}

// The store may forget a purchase once the server holds its goods: then no lost device takes them along.
Routine Finish(std::string token) {
  ServerPlayerDataSaveSystem& server = SaveLoadManager::GetInstance().ServerPlayerDataSaveSys;
  server.Save("PurchaseForceSave");
  co_await UntilOrTimeout([&server] { return !server.IsRunning(); }, kLongestSave);
  if (server.IsRunning() || !server.IsComplete) {
    Desk().inWork.erase(token);
    Desk().isSomethingOpen = true;
    co_return;
  }
  GameStore().FinishPurchase(token, [token](const Answer<Accepted>& answer) {
    if (answer.IsFailed()) TellNotConsumed(token);
    Desk().inWork.erase(token);
    Desk().isSomethingOpen = true;  // unless it has gone, which the next look tells
  });
}

// What was paid for in progress that the player has decided against.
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
  Desk().awaited.erase(purchase.Token);
  goods.deliver(goods.key);
  SaveLoadManager::GetInstance().ClientSaveSys.OnPlayDataSaveNow();
  ServerManager::GetInstance().EventLogSys.OnPurchaseLog(CurrentMarketStore()->market, purchase.ProductId);
  StartRoutine(Finish(purchase.Token));
  if (IsAtStore(purchase)) EndPurchase(true);
}

void OnValidated(const StorePurchase& purchase, const Answer<std::string>& answer) {
  if (IsRecorded(purchase.Token)) return;  // a store may answer twice
  const std::optional<SoldGoods> goods = FindGoods(purchase.ProductId);
  if (answer.IsDone() && answer.value == purchase.ProductId && goods) return Give(purchase, *goods);
  Desk().inWork.erase(purchase.Token);
  const bool isLate = answer.IsFailed() && answer.error.Code == ServiceErrors::kConnection;
  if (isLate) {
    Desk().isSomethingOpen = true;
    AddAwaited(purchase, kComesLater);
  } else {
    Desk().awaited.erase(purchase.Token);
    CustomLog::ErrorStop("Validation failed: " + purchase.ProductId + " " + answer.error.Report);
  }
  if (IsAtStore(purchase))
    EndPurchase(false, isLate ? kComesLater : "Lang_Purchase_System_Validation_Failed");
}

void Deliver(const StorePurchase& purchase) {
  if (!Desk().inWork.insert(purchase.Token).second) return;
  if (IsRecorded(purchase.Token)) {
    StartRoutine(Finish(purchase.Token));
    return;
  }
  CurrentMarketStore()->validate(
      purchase, PurchasePriceTextSystem::GetProduct(purchase.ProductId),
      [purchase](const Answer<std::string>& answer) { OnValidated(purchase, answer); });
}

// --- Looking at what the store holds open

void GoToStore();
void OnBought(const Answer<StorePurchase>& answer);

// In place of the one that was lost: the purchase may have gone through.
Answer<StorePurchase> AnswerFrom(const std::vector<StorePurchase>& open) {
  for (const StorePurchase& purchase : open | std::views::reverse)
    if (purchase.ProductId == Desk().productId && !IsRecorded(purchase.Token))
      return {Outcome::Done, purchase, {}};
  Desk().isSomethingOpen = true;  // the store may be slower than its answer
  return {};
}

// Nobody can say whether it was paid. Until somebody can, it must not be paid again.
void LeavePurchaseOpen() {
  constexpr std::string_view kPerhapsPaid = "Lang_Purchase_System_Perhaps_Paid";
  Desk().awaited[Desk().productId] = {Desk().productId, kPerhapsPaid};
  EndPurchase(false, kPerhapsPaid);
}

void OnRead(std::vector<StorePurchase> open, bool isNewest) {
  std::erase_if(open, [](const StorePurchase& purchase) { return purchase.Payload != Payload(); });
  // One that set out before a purchase doesn't know of it.
  if (isNewest) Desk().awaited.clear();
  for (const StorePurchase& purchase : open)
    if (!IsRecorded(purchase.Token)) AddAwaited(purchase, purchase.IsWaiting ? kWaits : kComesLater);
  const bool wasRead = std::exchange(Desk().isRead, true);
  if (!wasRead && !Desk().productId.empty()) GoToStore();
  if (isNewest && std::exchange(Desk().isAnswerLost, false)) OnBought(AnswerFrom(open));
  for (const StorePurchase& purchase : open)
    if (!purchase.IsWaiting) Deliver(purchase);
}

void Look() {
  Desk().isSomethingOpen = false;
  GameStore().GetUnfinishedPurchases([look = ++Desk().looks](const auto& open) {
    const bool isNewest = look == Desk().looks;
    if (!open.IsFailed()) return OnRead(open.value, isNewest);
    CustomLog::ErrorStop("unfinished purchases couldn't be read: " + open.error.Report);
    Desk().isSomethingOpen = true;
    if (!isNewest || Desk().productId.empty()) return;
    if (Desk().isAnswerLost) return LeavePurchaseOpen();
    if (!Desk().isRead) EndPurchase(false, "Lang_Purchase_System_Purchase_Failed");
  });
}

// Not while the player is at the store: that purchase would be found before its answer is there.
Routine LookForOpenPurchases() {
  for (;; co_await Seconds(kSecondsBetweenLooks))
    if (Desk().productId.empty() && (Desk().isSomethingOpen || !Desk().awaited.empty())) Look();
}

// --- Buying

void OnBought(const Answer<StorePurchase>& answer) {
  if (answer.IsFailed() && answer.error.Code == ServiceErrors::kConnection) {
    Desk().isAnswerLost = true;
    return Look();
  }
  if (answer.IsFailed()) return EndPurchase(false, "Lang_Purchase_System_Purchase_Failed");
  if (answer.IsNoRecord())
    return EndPurchase(false,
                       CurrentMarketStore()->tellsCancelled ? "Lang_Purchase_System_Purchase_Failed" : "");
  ++Desk().looks;
  Desk().token = answer.value.Token;
  if (answer.value.IsWaiting) {
    AddAwaited(answer.value, kWaits);
    EndPurchase(false, kWaits);
  } else if (IsRecorded(answer.value.Token)) {
    EndPurchase(true);  // a look was faster
  } else {
    Deliver(answer.value);
  }
}

// What an earlier run has left open might be paid once more. So the store has to tell of it before this run's
// first purchase.
void GoToStore() {
  if (!Desk().isRead) return Look();
  if (const std::string_view notice = NoticeFor(Desk().productId); !notice.empty())
    return EndPurchase(false, notice);
  GameStore().Purchase(Desk().productId, Payload(), OnBought);
}

void Buy(const PriceTag* row, Action completeAction) {
  const MarketStore* store = CurrentMarketStore();
  if (!store) return CustomLog::ErrorStop("Market Setting Fault");
  if (!row || !Desk().productId.empty()) return;
  const std::string& productId = row->*store->productId;
  const bool isOpen = store->sellsUnlisted || PurchasePriceTextSystem::IsStoreReady();
  if (!isOpen || productId.empty()) {
    PurchasePriceTextSystem::OnLoadProducts();
    return Alert::FlowNotice::Key("Lang_Default_Server_Error");
  }
  if (const std::string_view notice = NoticeFor(productId); !notice.empty())
    return Alert::FlowNotice::Key(notice);
  Desk().productId = productId;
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
  RestartRoutine(Desk().looking, LookForOpenPurchases());
}

}  // namespace Tessera
