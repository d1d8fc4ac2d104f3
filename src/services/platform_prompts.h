// Windows in which the platform asks the player for something. The local services show none and agree at
// once.
#pragma once

#include "services/answer.h"

namespace Tessera {

class ServiceLink;

// The app store's rating window. The answer doesn't show whether the player gave a rating.
class StoreReviewClient {
 public:
  explicit StoreReviewClient(ServiceLink& link) : link_(link) {}
  void Request(OnAnswer<Accepted> done);
  void Launch(OnAnswer<Accepted> done);

 private:
  ServiceLink& link_;
};

// The consent to personalised advertisements, where the law requires it.
class AdConsentClient {
 public:
  explicit AdConsentClient(ServiceLink& link) : link_(link) {}
  void RequestInfoUpdate(bool isUnderAge, OnAnswer<Accepted> done);
  bool IsFormAvailable() const { return isFormAvailable_; }
  void LoadForm(OnAnswer<Accepted> done);
  bool IsRequired() const { return isRequired_; }
  // Answers Done once the player has closed the form. Call LoadForm before each ShowForm.
  void ShowForm(OnAnswer<Accepted> done);

 private:
  ServiceLink& link_;
  bool isFormAvailable_ = false;
  bool isRequired_ = true;
};

// The running game's clients.
StoreReviewClient& StoreReview();
AdConsentClient& AdConsent();

}  // namespace Tessera
