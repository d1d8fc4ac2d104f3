// The way between the clients and the service. A request is worked on by another thread against the shared
// store; its answer is handed over in a later Update, exactly once, and after the longest wait as a failure.
// What the operator or a test prescribed for the request (slow, failing) happens here.
#pragma once

#include <condition_variable>
#include <deque>
#include <functional>
#include <memory>
#include <mutex>
#include <string>
#include <thread>
#include <utility>
#include <vector>

#include "services/answer.h"
#include "services/database.h"
#include "services/online_services.h"

namespace Tessera {

// Thrown by the service's work to refuse a request.
struct ServiceRefusal {
  Outcome outcome;
  ServiceError error;
};
[[noreturn]] void RefuseAsAbsent();
[[noreturn]] void Refuse(int code, std::string name, std::string report);

// What the service knows of one running game: the store and who is signed in there. Used by one thread only.
class ServiceSession {
 public:
  explicit ServiceSession(const OnlineServicesOptions& options) : options_(options) {}

  // Before each request. Opens the store at first, again after a failure or when its file has gone: never
  // while a request is at work, whose transaction would end on a store that is no more.
  void Begin(DateTime sent);
  Database& Store() { return *store_; }
  // Goes on after a fault of the store, if there is a way: a damaged file gives way to a new one, and what
  // can't be written to the disk is kept in memory. Players sign in and play on.
  bool Mend(const DatabaseFault& fault);
  // Counts the stores of this session. What is missing in a new one wasn't deleted by anybody.
  int StoreNo() const { return storeNo_; }
  const std::string& DeviceId() const { return options_.deviceId; }
  const std::string& Identity() const { return options_.identity; }
  const std::vector<StoreProduct>& Products() const { return options_.products; }
  // The signed-in player's back-end id; refuses when nobody is signed in.
  const std::string& Player() const;

  DateTime now;          // when the request at hand was sent
  std::string userId;    // signed in with a provider
  std::string playerId;  // signed in to the back end

 private:
  void Take(std::unique_ptr<Database> store);

  const OnlineServicesOptions& options_;
  std::unique_ptr<Database> store_;
  int storeNo_ = 0;
  bool isInMemory_ = false;
  DateTime nextTry_;
};

class ServiceLink {
 public:
  explicit ServiceLink(OnlineServicesOptions options);
  ~ServiceLink();

  // Sends a request. `work` runs elsewhere, inside one transaction, and returns the answer or refuses. Who
  // sends it again after a failure tells how many `tries` share the wait of a player who looks on.
  template <class T, class Work>
  void Send(std::string name, OnAnswer<T> done, Work work, int tries = 1) {
    auto value = std::make_shared<T>();
    Send(
        std::move(name), tries,
        [value, work = std::move(work)](ServiceSession& session) { *value = work(session); },
        [value, done = std::move(done)](Outcome outcome, const ServiceError& error) {
          if (!done) return;
          Answer<T> answer{outcome, {}, error};
          if (outcome == Outcome::Done) answer.value = std::move(*value);
          done(answer);
        });
  }
  void Update(double seconds);
  double Time() const { return time_; }

  // Runs in every Update, after the answers, until it returns false.
  using Step = std::function<bool(double seconds)>;
  void RunEachUpdate(Step step) { newSteps_.push_back(std::move(step)); }

 private:
  struct Request {
    std::string name;
    std::function<void(ServiceSession&)> work;
    std::function<void(Outcome, const ServiceError&)> finish;
    double sentAt = 0, longestWait = 0;
    DateTime now;
    // Written by the worker before it hands the request back.
    Outcome outcome = Outcome::Failed;
    ServiceError error;
    double delay = 0;
    bool hasFoundLock = false;
    // Main thread only.
    bool isWorkedOn = false;
  };
  using Work = std::function<void(ServiceSession&)>;

  void Send(std::string name, int tries, Work work, std::function<void(Outcome, const ServiceError&)> finish);
  void RunWorker();
  void WorkOn(Request& request);
  void Carry(Request& request);

  const OnlineServicesOptions options_;
  ServiceSession session_;
  double time_ = 0;
  std::vector<std::shared_ptr<Request>> open_;  // in the order in which they were sent
  std::vector<Step> steps_, newSteps_;

  std::mutex mutex_;
  std::condition_variable hasWork_;
  std::deque<std::shared_ptr<Request>> waiting_;
  std::vector<std::shared_ptr<Request>> worked_;
  bool isEnding_ = false;
  std::thread worker_;
};

}  // namespace Tessera
