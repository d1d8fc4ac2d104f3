// How the online services answer. Every request ends exactly once, in a later frame and on the main thread:
// done, no such record, or failed. "Nothing stored" and "couldn't be asked" are never mixed up, so a lost
// connection can't pass for an empty account.
#pragma once

#include <functional>
#include <string>

namespace Tessera {

enum class Outcome { Done, NoRecord, Failed };

struct ServiceError {
  int Code = 0;
  std::string Name;    // the code's name, "CouponCodeNotFound"
  std::string Report;  // for people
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

// Who doesn't care for the answer gives none.
template <class T>
using OnAnswer = std::function<void(const Answer<T>&)>;

// The answer of requests that bring nothing back.
struct Accepted {};

// The error codes that the game tells apart.
namespace ServiceErrors {
inline constexpr int kConnection = 2;    // no answer in time, or the service is out of order
inline constexpr int kStoreLogin = 10;   // the player has to sign in to the store,
inline constexpr int kStoreUpdate = 11;  // or to update its program
inline constexpr int kConflict = 409;    // what is stored mustn't be replaced by this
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
