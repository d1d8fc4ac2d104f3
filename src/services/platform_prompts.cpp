#include "services/platform_prompts.h"

#include "services/service_link.h"

namespace Tessera {

namespace {
Accepted Agree(ServiceSession&) {
  return {};
}
}  // namespace

void StoreReviewClient::Request(OnAnswer<Accepted> done) {
  link_.Send<Accepted>("ReviewRequest", std::move(done), Agree);
}
void StoreReviewClient::Launch(OnAnswer<Accepted> done) {
  link_.Send<Accepted>("ReviewLaunch", std::move(done), Agree);
}

void AdConsentClient::RequestInfoUpdate(bool, OnAnswer<Accepted> done) {
  const auto updated = [this, done = std::move(done)](const Answer<Accepted>& answer) {
    isFormAvailable_ = answer.IsDone();
    done(answer);
  };
  link_.Send<Accepted>("ConsentInfo", updated, Agree);
}
void AdConsentClient::LoadForm(OnAnswer<Accepted> done) {
  link_.Send<Accepted>("ConsentForm", std::move(done), Agree);
}
void AdConsentClient::ShowForm(OnAnswer<Accepted> done) {
  const auto dismissed = [this, done = std::move(done)](const Answer<Accepted>& answer) {
    isRequired_ = !answer.IsDone();
    done(answer);
  };
  link_.Send<Accepted>("ConsentShow", dismissed, Agree);
}

}  // namespace Tessera
