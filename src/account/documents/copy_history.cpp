#include "account/documents/copy_history.h"

#include <algorithm>
#include <utility>

#include "account/documents/device_change.h"
#include "account/documents/player_documents.h"
#include "account/signin/account_records.h"

namespace Tessera {

namespace {

// Maximum number of runs listed for each device. One isn't enough: if the latest runs couldn't save to the
// server or to the disk, the copy there is from an older run, which newer copies must still list.
constexpr int kRunsOfADevice = 10;

// Returns the run that last saved the copy, or nullptr if there is none. Skips runs that haven't saved yet,
// because they have added nothing.
const PlayedRunData* LastRun(const PlayerData& copy) {
  const auto last = std::ranges::find_if(copy.PlayedRunList.rbegin(), copy.PlayedRunList.rend(),
                                         [](const PlayedRunData& run) { return run.Version > 0; });
  return last == copy.PlayedRunList.rend() ? nullptr : &*last;
}

// Adds the run as the latest one. If its device has too many runs, the oldest is removed, but never the one
// that last saved `contained`.
void AddRun(PlayerData& player, PlayedRunData run, const PlayerData* contained = nullptr) {
  std::vector<PlayedRunData>& runs = player.PlayedRunList;
  const auto known = std::ranges::find(runs, run.RunKey, &PlayedRunData::RunKey);
  if (known != runs.end()) {
    run.Version = std::max(run.Version, known->Version);
    runs.erase(known);
  } else if (std::ranges::count(runs, run.DeviceId, &PlayedRunData::DeviceId) >= kRunsOfADevice) {
    const PlayedRunData* needed = contained ? LastRun(*contained) : nullptr;
    runs.erase(std::ranges::find_if(runs, [&](const PlayedRunData& each) {
      return each.DeviceId == run.DeviceId && !(needed && each.RunKey == needed->RunKey);
    }));
  }
  runs.push_back(std::move(run));
}

}  // namespace

void BeginRun(PlayerData& player, const PlayerData* contained) {
  AddRun(player, {RandomLetters(10), DeviceId()}, contained);
}

void CountSave(PlayerData& player) {
  ++player.Version;
  if (!player.PlayedRunList.empty()) player.PlayedRunList.back().Version = player.Version;
}

void NameFirstRun(PlayerData& copy) {
  if (copy.Version > 0 && copy.PlayedRunList.empty())
    AddRun(copy, {copy.ServerVersionLastDateTime.ToIso(), "", copy.Version});
}

bool IsContained(const PlayerData& copy, const PlayerData& progress) {
  if (copy.Version == 0) return true;  // new and never saved
  const PlayedRunData* last = LastRun(copy);
  return last && std::ranges::any_of(progress.PlayedRunList, [&](const PlayedRunData& run) {
           return run.RunKey == last->RunKey && run.Version >= last->Version;
         });
}

bool IsWrittenHere(const PlayerData& copy) {
  return !copy.PlayedRunList.empty() && copy.PlayedRunList.back().DeviceId == DeviceId();
}

void Settle(PlayerData& chosen, const PlayerData& other) {
  const std::vector<PlayedRunData> own = std::exchange(chosen.PlayedRunList, other.PlayedRunList);
  for (const PlayedRunData& run : own) AddRun(chosen, run, &other);

  if (!other.PlayerInventoryUseData || !chosen.PlayerInventoryUseData) return;
  std::vector<PaidPurchaseData>& paid = chosen.PlayerInventoryUseData->PurchasePaidList;
  for (PaidPurchaseData purchase : other.PlayerInventoryUseData->PurchasePaidList) {
    if (std::ranges::find(paid, purchase.Token, &PaidPurchaseData::Token) != paid.end()) continue;
    purchase.IsDelivered = false;
    paid.push_back(purchase);
  }
}

}  // namespace Tessera
