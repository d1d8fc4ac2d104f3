#include "services/service_link.h"

#include <algorithm>
#include <iterator>

#include "engine/clock.h"
#include "engine/log.h"
#include "services/operator.h"
#include "services/store_content.h"

namespace Tessera {

namespace {
constexpr double kSecondsInMemory = 300;  // how long the store stays in memory before the disk is tried again
constexpr double kSecondsBetweenBackupChecks = 3600;
}  // namespace

void RefuseWithNoRecord() {
  throw ServiceRefusal{Outcome::NoRecord, {}};
}

void Refuse(int code, std::string name, std::string report) {
  throw ServiceRefusal{Outcome::Failed, {code, std::move(name), std::move(report)}};
}

void ServiceSession::Begin(DateTime sent) {
  now = sent;
  const bool mustOpen = isInMemory_ ? now >= nextTry_ : !store_ || !store_->IsInPlace();
  if (!mustOpen) {
    // OpenStore backs the store up, but a game that is never closed doesn't open it again for months.
    if (now < nextBackupCheck_ || isInMemory_ || options_.store.empty()) return;
    nextBackupCheck_ = now.AddSeconds(kSecondsBetweenBackupChecks);
    return BackUpDaily(*store_, options_.store);
  }
  isInMemory_ = false;
  nextBackupCheck_ = now.AddSeconds(kSecondsBetweenBackupChecks);
  Take(OpenStore(options_.store, now, options_.longestLock));
}

bool ServiceSession::Recover(const DatabaseFault& fault) {
  if (isInMemory_) return false;
  if (dynamic_cast<const DamagedDatabase*>(&fault)) {
    store_.reset();  // Begin() opens it again, and replaces a damaged file
    return true;
  }
  if (!dynamic_cast<const UnwritableDatabase*>(&fault)) return false;
  std::unique_ptr<Database> copy = Database::Copy(options_.store);
  PrepareStore(*copy, now);
  Take(std::move(copy));
  LogError("can't write " + options_.store.string() +
           ": the services' changes are lost until it works again");
  isInMemory_ = true;
  nextTry_ = now.AddSeconds(kSecondsInMemory);
  return true;
}

void ServiceSession::Take(std::unique_ptr<Database> store) {
  store_ = std::move(store);
  ++storeNo_;
  if (!playerId.empty()) AddAccount(*store_, userId, playerId);
}

const std::string& ServiceSession::Player() const {
  if (playerId.empty())
    Refuse(ServiceErrors::kNotAuthenticated, "NotAuthenticated", "Nobody is signed in to the back end.");
  return playerId;
}

ServiceLink::ServiceLink(OnlineServicesOptions options) : options_(std::move(options)), session_(options_) {
  if (options_.usesWorker) worker_ = std::thread([this] { RunWorker(); });
}

ServiceLink::~ServiceLink() {
  {
    std::lock_guard lock(mutex_);
    isEnding_ = true;
  }
  hasWork_.notify_one();
  if (worker_.joinable()) worker_.join();
  for (const auto& request : waiting_) Process(*request);
}

void ServiceLink::Send(std::string name, int tries, Work work,
                       std::function<void(Outcome, const ServiceError&)> finish) {
  auto request = std::make_shared<Request>();
  request->name = std::move(name);
  request->work = std::move(work);
  request->finish = std::move(finish);
  request->sentAt = time_;
  request->longestWait = options_.isAwaited && options_.isAwaited() ? OnlineServices::kLongestAwaited / tries
                                                                    : OnlineServices::kLongestWait;
  request->now = options_.clock ? options_.clock() : DateTime::DeviceNow();
  unanswered_.push_back(request);
  {
    std::lock_guard lock(mutex_);
    waiting_.push_back(std::move(request));
  }
  hasWork_.notify_one();
}

void ServiceLink::Update(double seconds) {
  // Counts only the first second of a long break, because the device was probably asleep. Otherwise requests
  // would fail before their answers can arrive.
  time_ += std::min(seconds, Clock::kLongestAwake);
  std::vector<std::shared_ptr<Request>> processed;
  {
    std::unique_lock lock(mutex_);
    if (!options_.usesWorker) {
      processed.assign(waiting_.begin(), waiting_.end());
      waiting_.clear();
      lock.unlock();
      for (const auto& request : processed) Process(*request);
    } else {
      processed.swap(processed_);
    }
  }
  for (const auto& request : processed) request->isProcessed = true;

  // Callbacks may send new requests, so all due requests leave `unanswered_` before the first callback.
  std::vector<std::shared_ptr<Request>> due;
  std::erase_if(unanswered_, [&](const std::shared_ptr<Request>& request) {
    const double waited = time_ - request->sentAt;
    const bool isDue = (request->isProcessed && waited >= request->delay) || waited >= request->longestWait;
    if (isDue) due.push_back(request);
    return isDue;
  });
  for (const auto& request : due) {
    const bool isInTime = request->isProcessed && request->delay < request->longestWait;
    Guarded(request->name, [&] {
      isInTime ? request->finish(request->outcome, request->error)
               : request->finish(Outcome::Failed, {ServiceErrors::kConnection, "ConnectionError",
                                                   "The service didn't answer in time."});
    });
  }

  std::move(newSteps_.begin(), newSteps_.end(), std::back_inserter(steps_));
  newSteps_.clear();
  std::erase_if(steps_, [seconds](const Step& step) { return !step(seconds); });
}

void ServiceLink::RunWorker() {
  for (;;) {
    std::shared_ptr<Request> request;
    {
      std::unique_lock lock(mutex_);
      hasWork_.wait(lock, [this] { return isEnding_ || !waiting_.empty(); });
      if (waiting_.empty()) return;
      request = std::move(waiting_.front());
      waiting_.pop_front();
    }
    Process(*request);
    std::lock_guard lock(mutex_);
    // If the store is locked while the game closes, drop the remaining requests. Otherwise the player would
    // wait for the lock once per request.
    if (isEnding_ && request->hasFoundLock) waiting_.clear();
    processed_.push_back(std::move(request));
  }
}

void ServiceLink::Process(Request& request) {
  try {
    try {
      Execute(request);
    } catch (const DatabaseFault& fault) {
      LogWarning(request.name + ": " + fault.what());
      if (!session_.Recover(fault)) throw;
      Execute(request);
    }
    request.outcome = Outcome::Done;
  } catch (const ServiceRefusal& refusal) {
    request.outcome = refusal.outcome;
    request.error = refusal.error;
  } catch (const std::exception& fault) {
    request.hasFoundLock = dynamic_cast<const LockedDatabase*>(&fault);
    LogWarning(request.name + ": " + fault.what());
    request.outcome = Outcome::Failed;
    request.error = {ServiceErrors::kConnection, "ConnectionError", "The service is out of order."};
  }
}

void ServiceLink::Execute(Request& request) {
  session_.Begin(request.now);
  Database& store = session_.Store();
  SimulatedFault trouble = SimulatedFault::None;
  {
    auto row = store.Query(
        "SELECT delay, kind FROM troubles WHERE request IN (?, '*') ORDER BY request = '*' LIMIT 1",
        request.name);
    if (row.Next()) {
      request.delay = row.Real(0);
      trouble = SimulatedFault(row.Whole(1));
    }
  }
  if (trouble == SimulatedFault::Cancel) RefuseWithNoRecord();
  if (trouble == SimulatedFault::Login)
    Refuse(ServiceErrors::kStoreLogin, "NeedLogin", "Nobody is signed in to the store.");
  if (trouble == SimulatedFault::Update)
    Refuse(ServiceErrors::kStoreUpdate, "NeedUpdate", "The store's program has to be updated.");
  if (trouble != SimulatedFault::Fail) {
    Transaction transaction(store);
    request.work(session_);
    transaction.Commit();
  }
  if (trouble == SimulatedFault::Fail || trouble == SimulatedFault::Lose)
    Refuse(ServiceErrors::kConnection, "ConnectionError", "The service can't be reached.");
}

}  // namespace Tessera
