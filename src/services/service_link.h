// Connects the clients to the local service, whose database is called the store. A worker thread usually
// processes the requests. A later Update delivers the answer, or a failure if the time-out has passed.
// Simulated delays and failures (ServiceOperator::SetTrouble) also take effect here.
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

// Thrown while a request is processed, to answer it with NoRecord or Failed.
struct ServiceRefusal {
  Outcome outcome;
  ServiceError error;
};
[[noreturn]] void RefuseWithNoRecord();
[[noreturn]] void Refuse(int code, std::string name, std::string report);

// The service's state for one running game: its store and the signed-in user. Not thread-safe.
class ServiceSession {
 public:
  explicit ServiceSession(const OnlineServicesOptions& options) : options_(options) {}

  // Call before each request. Opens the store if necessary, for example because its file has been deleted.
  // This mustn't happen during a request, whose transaction would be lost with the old store.
  void Begin(DateTime sent);
  Database& Store() { return *store_; }
  // Prepares another attempt after a fault of the store: closes a damaged file, so that Begin() repairs it,
  // or keeps the data in memory if the disk can't be written. Returns false if neither can help.
  bool Recover(const DatabaseFault& fault);
  // The number of stores opened so far. If it has grown since an earlier request, data that is missing now
  // may have been lost with the old store instead of being deleted.
  int StoreNo() const { return storeNo_; }
  const std::string& DeviceId() const { return options_.deviceId; }
  const std::string& Identity() const { return options_.identity; }
  const std::vector<StoreProduct>& Products() const { return options_.products; }
  // Returns the signed-in player's back-end id. Refuses the request if nobody is signed in.
  const std::string& Player() const;

  DateTime now;          // when the current request was sent
  std::string userId;    // signed in with FirebaseAuth
  std::string playerId;  // signed in to the back end

 private:
  void Take(std::unique_ptr<Database> store);

  const OnlineServicesOptions& options_;
  std::unique_ptr<Database> store_;
  int storeNo_ = 0;
  bool isInMemory_ = false;
  DateTime nextTry_, nextBackupCheck_;
};

class ServiceLink {
 public:
  explicit ServiceLink(OnlineServicesOptions options);
  ~ServiceLink();

  // Sends a request. `work` runs later, usually on another thread, and returns the answer or refuses. Its
  // changes are made in one transaction. After a fault of the store, `work` may run again. `tries` is the
  // maximum number of times that the caller will send the request if it keeps failing. While the player is
  // waiting, these attempts share one time-out.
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

  // A function that runs in every Update, after the answers, until it returns false.
  using Step = std::function<bool(double seconds)>;
  void RunEachUpdate(Step step) { newSteps_.push_back(std::move(step)); }

 private:
  struct Request {
    std::string name;
    std::function<void(ServiceSession&)> work;
    std::function<void(Outcome, const ServiceError&)> finish;
    double sentAt = 0, longestWait = 0;
    DateTime now;
    // Written while the request is processed. The main thread reads these only once isProcessed is set.
    Outcome outcome = Outcome::Failed;
    ServiceError error;
    double delay = 0;
    bool hasFoundLock = false;
    // Used only by the main thread.
    bool isProcessed = false;
  };
  using Work = std::function<void(ServiceSession&)>;

  void Send(std::string name, int tries, Work work, std::function<void(Outcome, const ServiceError&)> finish);
  void RunWorker();
  void Process(Request& request);
  void Execute(Request& request);

  const OnlineServicesOptions options_;
  ServiceSession session_;
  double time_ = 0;
  std::vector<std::shared_ptr<Request>> unanswered_;  // in the order in which they were sent
  std::vector<Step> steps_, newSteps_;

  std::mutex mutex_;
  std::condition_variable hasWork_;
  std::deque<std::shared_ptr<Request>> waiting_;
  std::vector<std::shared_ptr<Request>> processed_;
  bool isEnding_ = false;
  std::thread worker_;
};

}  // namespace Tessera
