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

// Goes on with `next` unless the request failed.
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

// Shows the form while the consent is missing; after each showing a fresh one is loaded.
void SystemGDPRAgreeSystem::LoadForm() {
  AdConsent().LoadForm(Then([] {
    if (AdConsent().IsRequired()) AdConsent().ShowForm(Then([] { LoadForm(); }));
  }));
}

}  // namespace Tessera
