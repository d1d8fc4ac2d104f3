// Monthly packages. Each gives some goods at once and then a reward every day, by the server's date. Rewards
// of missed days are sent by mail when the player next looks at his packages. One kind lasts for a month and
// can be renewed. The other kind is bought once and lasts for decades.
#pragma once

#include <string>
#include <string_view>

#include "engine/action.h"
#include "shop/shop_table.h"

namespace Tessera {

namespace PurchaseMonthlyInfoSystem {
// Returns nullptr and reports an error if the key is unknown.
const ShopMonthlyInfo* GetMonthlyInfo(std::string_view monthlyKey);
}  // namespace PurchaseMonthlyInfoSystem

namespace PurchaseMonthlyCheckSystem {
bool IsForeverType(std::string_view monthlyKey);
bool IsRemainMonthReward(std::string_view monthlyKey);
// Also true if the package was never bought.
bool IsAlreadyClaimToday(std::string_view monthlyKey);
bool IsWaiting(std::string_view monthlyKey);  // today's reward can be claimed
}  // namespace PurchaseMonthlyCheckSystem

namespace PurchaseMonthlyRecordSystem {
int GetRemainDay(std::string_view monthlyKey);
void OnClaimComplete(std::string_view monthlyKey);  // records that today's reward was claimed
}  // namespace PurchaseMonthlyRecordSystem

namespace PurchaseMonthlyNotClaimProcessSystem {
// Mails the reward of each missed day before today, until the package has no days left.
void OnCheckMonthlyNotClaimAndToPost(std::string_view monthlyKey);
// Removes daily rewards that were mailed too early because the clock was fast. Call when play begins, before
// the player can claim them.
void OnTakeBackEarlyDays();
}  // namespace PurchaseMonthlyNotClaimProcessSystem

namespace MonthlyPurchaseButtonUISystem {
void OnPurchase(std::string_view monthlyKey, Action completeAction);
// Adds the days of a bought package, and gives its immediate goods and today's reward.
void OnComplete(std::string_view monthlyKey);
}  // namespace MonthlyPurchaseButtonUISystem

namespace MonthlyClaimButtonUISystem {
// Mails the rewards of missed days. Then gives today's reward if it can be claimed.
void OnClaim(std::string_view monthlyKey);
}  // namespace MonthlyClaimButtonUISystem

}  // namespace Tessera
