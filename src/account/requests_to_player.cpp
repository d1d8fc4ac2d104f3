#include "account/requests_to_player.h"

#include "account/documents/get_data.h"
#include "account/documents/user_info_records.h"
#include "account/save_load_manager.h"
#include "core/data/custom_log.h"
#include "services/platform_prompts.h"

namespace Tessera {

namespace SystemGDPRAgreeSystem {
static void LoadForm();
}  // namespace SystemGDPRAgreeSystem

namespace {

// Returns a callback that calls `next` if the request has succeeded, and otherwise logs the error.
template <class Next>
OnAnswer<Accepted> Then(Next next) {
  return [next](const Answer<Accepted>& answer) {
    if (answer.IsDone())
      next();
    else
      CustomLog::DevelopWarning(answer.error.Report);
  };
}

void RecordReview() {
  GetData::UserInfo()->IsReviewed = true;
  SaveLoadManager::GetInstance().ClientSaveSys.OnSetNeedSaveUserInfo();
}

}  // namespace

void GoogleReviewSystem::OnShowReviewPopup() {
  if (GetData::UserInfo()->IsReviewed) return;
  StoreReview().Request(Then([] { StoreReview().Launch(Then(RecordReview)); }));
}

void SystemGDPRAgreeSystem::OnFirstCheck() {
  AdConsent().RequestInfoUpdate(/*isUnderAge=*/false, Then([] {
                                  if (AdConsent().IsFormAvailable()) LoadForm();
                                }));
}

// Shows the form until consent is no longer missing. The form has to be loaded again each time.
void SystemGDPRAgreeSystem::LoadForm() {
  AdConsent().LoadForm(Then([] {
    if (AdConsent().IsRequired()) AdConsent().ShowForm(Then([] { LoadForm(); }));
  }));
}

}  // namespace Tessera
