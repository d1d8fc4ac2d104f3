// Windows of the platform in which it asks the player for something. On this device nobody is to be seen in
// them: they agree at once.
#pragma once

#include "services/answer.h"

namespace Tessera {

class ServiceLink;

// The store's window for a rating. It doesn't tell whether the player gave one.
class StoreReviewClient {
 public:
  explicit StoreReviewClient(ServiceLink& link) : link_(link) {}
  void Request(OnAnswer<Accepted> done);
  void Launch(OnAnswer<Accepted> done);

 private:
  ServiceLink& link_;
};

// The consent to personalised advertisements, where the law asks for it.
class AdConsentClient {
 public:
  explicit AdConsentClient(ServiceLink& link) : link_(link) {}
  void RequestInfoUpdate(bool isUnderAge, OnAnswer<Accepted> done);
  bool IsFormAvailable() const { return isFormAvailable_; }
  void LoadForm(OnAnswer<Accepted> done);
  bool IsRequired() const { return isRequired_; }
  // Done when the player has dismissed it. Each loaded form shows once.
  void ShowForm(OnAnswer<Accepted> done);

 private:
  ServiceLink& link_;
  bool isFormAvailable_ = false;
  bool isRequired_ = true;
};

// Of the running game.
StoreReviewClient& StoreReview();
AdConsentClient& AdConsent();

}  // namespace Tessera
