// The answers of the online services. While the game runs, each request gets one answer, on the main thread
// and never inside the call that sends the request. A lost connection gives Failed, never NoRecord: otherwise
// it could be mistaken for an empty account.
#pragma once

#include <functional>
#include <string>

namespace Tessera {

enum class Outcome { Done, NoRecord, Failed };

struct ServiceError {
  int Code = 0;
  std::string Name;    // such as "CouponCodeNotFound"
  std::string Report;  // readable description
};

template <class T>
struct Answer {
  Outcome outcome = Outcome::Failed;
  T value{};           // meaningful only when done
  ServiceError error;  // meaningful only when failed

  bool IsDone() const { return outcome == Outcome::Done; }
  bool IsNoRecord() const { return outcome == Outcome::NoRecord; }
  bool IsFailed() const { return outcome == Outcome::Failed; }
};

// Receives the answer to a request. May be empty if the request's parameter has a default value.
template <class T>
using OnAnswer = std::function<void(const Answer<T>&)>;

// The answer to requests that return no value.
struct Accepted {};

// The values of ServiceError::Code.
namespace ServiceErrors {
inline constexpr int kConnection = 2;    // no connection, no answer in time, or a failure of the service
inline constexpr int kStoreLogin = 10;   // the player isn't signed in to the app store
inline constexpr int kStoreUpdate = 11;  // the app store's own app is out of date
inline constexpr int kConflict = 409;    // the stored value mustn't be replaced by the new one
inline constexpr int kInvalidRequest = 1000;
inline constexpr int kAccountNotFound = 1001;
inline constexpr int kCouponCodeNotFound = 1016;
inline constexpr int kInvalidReceipt = 1020;
inline constexpr int kReceiptAlreadyUsed = 1021;
inline constexpr int kNotAuthenticated = 1074;
inline constexpr int kNotAuthorized = 1089;
inline constexpr int kDataTooLarge = 1104;
inline constexpr int kNameNotAvailable = 1058;
inline constexpr int kCouponAlreadyRedeemed = 1226;
}  // namespace ServiceErrors

}  // namespace Tessera
