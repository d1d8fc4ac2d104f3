// Monthly packages: paid once, they give something at once and then a reward for every day of the server.
// Days on which nobody came for it arrive by mail, once the player looks at his packages again. One kind
// lasts for a month and can be renewed, the other for ever.
#pragma once

#include <string>
#include <string_view>

#include "engine/action.h"
#include "shop/shop_table.h"

namespace Tessera {

namespace PurchaseMonthlyInfoSystem {
// Nothing and a report for an unknown key.
const ShopMonthlyInfo* GetMonthlyInfo(std::string_view monthlyKey);
}  // namespace PurchaseMonthlyInfoSystem

namespace PurchaseMonthlyCheckSystem {
bool IsForeverType(std::string_view monthlyKey);
bool IsRemainMonthReward(std::string_view monthlyKey);
// Also true for a package that was never bought.
bool IsAlreadyClaimToday(std::string_view monthlyKey);
bool IsWaiting(std::string_view monthlyKey);  // today's reward
}  // namespace PurchaseMonthlyCheckSystem

namespace PurchaseMonthlyRecordSystem {
int GetRemainDay(std::string_view monthlyKey);
void OnClaimComplete(std::string_view monthlyKey);  // counts today's reward
}  // namespace PurchaseMonthlyRecordSystem

namespace PurchaseMonthlyNotClaimProcessSystem {
// Sends a mail for each day since the last reward, today left out, as long as days remain.
void OnCheckMonthlyNotClaimAndToPost(std::string_view monthlyKey);
// Takes back the mails of days that a wrong clock has sent too early, before anybody claims them.
void OnTakeBackEarlyDays();
}  // namespace PurchaseMonthlyNotClaimProcessSystem

namespace MonthlyPurchaseButtonUISystem {
void OnPurchase(std::string_view monthlyKey, Action completeAction);
// Adds the days, and gives what comes at once together with the first day's reward.
void OnComplete(std::string_view monthlyKey);
}  // namespace MonthlyPurchaseButtonUISystem

namespace MonthlyClaimButtonUISystem {
// Gives the day's reward, once a day.
void OnClaim(std::string_view monthlyKey);
}  // namespace MonthlyClaimButtonUISystem

}  // namespace Tessera
