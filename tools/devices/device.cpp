#include "device.h"

#include <signal.h>
#include <sys/wait.h>
#include <unistd.h>

#include <algorithm>
#include <map>
#include <vector>

#include "account/app.h"
#include "account/documents/document_store.h"
#include "account/documents/get_data.h"
#include "account/documents/player_documents.h"
#include "core/encoding/compression.h"
#include "core/managers/data_manager.h"
#include "core/screens/message_popups.h"
#include "core/screens/retry_dialogue.h"
#include "core/screens/ui_manager.h"
#include "core/text/get_word.h"
#include "engine/random.h"
#include "engine/run_data.h"
#include "game/pause.h"
#include "game/start/game_session.h"
#include "services/database.h"
#include "shop/purchases/purchase_process.h"
#include "shop/purchases/purchase_records.h"

namespace Tessera {

namespace {

namespace fs = std::filesystem;

constexpr char kProgress[] = "PlayerData@3";

// The number of frames played in each run, as far as a copy of the progress contains them. They are saved in
// the list of players muted in the chat, which nothing else uses here.
using Played = std::map<int, int>;

Played PlayedIn(const PlayerData& player) {
  Played played;
  if (player.PlayerTitleUseData && player.PlayerTitleUseData->ChatBanUserIdList)
    for (const std::string& entry : *player.PlayerTitleUseData->ChatBanUserIdList)
      played[std::stoi(entry)] = std::stoi(entry.substr(entry.find(':') + 1));
  return played;
}

void Write(const Played& played, PlayerData& player) {
  std::vector<std::string>& entries = *player.PlayerTitleUseData->ChatBanUserIdList;
  entries.clear();
  for (const auto& [run, frames] : played)
    entries.push_back(std::to_string(run) + ":" + std::to_string(frames));
}

int FramesMissing(const Played& in, const Played& of) {
  int missing = 0;
  for (const auto& [run, frames] : of) {
    const auto found = in.find(run);
    missing += std::max(0, frames - (found == in.end() ? 0 : found->second));
  }
  return missing;
}

class RunningGame {
 public:
  RunningGame(const fs::path& folder, const std::string& device, DateTime now, int run, uint64_t seed)
      : services_(folder / "services.db"),
        run_(run),
        chance_(seed),
        here_(PlayedHere(folder / device / "documents")),
        game_({.content = LARKSPIRE_CONTENT,
               .storage = folder / device,
               .services = services_,
               .language = "English",
               .seed = seed,
               .isSimulatedPlayer = true,
               .simulatedFrom = now}) {
    AskPlayer::SetAsker([this](const AskPlayer::Question& question, const auto& answer) {
      if (question.reject.empty()) report_.isOver = true;
      answer(Answer(question));
    });
    game_.Start();
  }

  const Report& Execute(const Order& order) {
    switch (order.kind) {
      case Order::Play:
        Play(order.seconds);
        break;
      case Order::Buy:
        Buy(size_t(order.ware));
        break;
      case Order::Sleep:
        AppPauseSystem::OnApplicationPause(true);
        Play(.5);  // the system gives a paused game a moment for its last requests
        break;
      case Order::Wake:
        game_.RunFrame(order.seconds);
        AppPauseSystem::OnApplicationPause(false);
        break;
      case Order::Leave:
        RunData<AppSystem>().OnGameSaveAndQuit();
        break;
      case Order::End:
        break;
    }
    Look();
    return report_;
  }

 private:
  static Played PlayedHere(const fs::path& documents) {
    PlayerData player;
    DocumentStore(documents).Read(kProgress, player);
    return PlayedIn(player);
  }
  Played PlayedOnServer() const {
    Database store(services_);
    auto row = store.Query("SELECT value FROM user_data WHERE key = ?", kProgress);
    PlayerData player;
    if (!row.Next() || !FromJson(Compression::Decompress(row.Text(0)).value_or(""), player)) return {};
    return PlayedIn(player);
  }

  bool Answer(const AskPlayer::Question& question) {
    if (question.accept != GetWord::Key("Lang_User_Data_Compare_Both_Server")) return true;
    const Played there = PlayedOnServer();
    report_.isAskedWhich = true;
    report_.secondsApart =
        GameSession::kFrame * std::min(FramesMissing(here_, there), FramesMissing(there, here_));
    isServerChosen_ = chance_.Percent(50);
    return isServerChosen_;
  }

  void Play(double seconds) {
    for (double passed = 0; passed < seconds && !report_.isOver; passed += GameSession::kFrame) {
      if (isLoaded_) {
        ++played_[run_];
        Write(played_, *GetData::Player());
      }
      game_.RunFrame(GameSession::kFrame);
      if (!isLoaded_ && DataManager::GetInstance().IsDoneLoadPlayerData) CompareWithBefore();
    }
  }

  void CompareWithBefore() {
    isLoaded_ = true;
    played_ = PlayedIn(*GetData::Player());
    const Played there = PlayedOnServer();
    const bool isHereKept = FramesMissing(played_, here_) == 0,
               isServersKept = FramesMissing(played_, there) == 0;
    report_.isPlayLost = report_.isAskedWhich ? !(isServerChosen_ ? isServersKept : isHereKept)
                                              : !isHereKept || !isServersKept;
    // From here on, play that the player has given up doesn't count as missing.
    for (const Played& other : {here_, there})
      for (const auto& [run, frames] : other) played_[run] = std::max(played_[run], frames);
  }

  void Buy(size_t number) {
    const std::string_view key = kWares[number].key;
    const auto isHad = [&] { return PurchaseCheckSystem::IsPurchased(key); };
    switch (number) {
      case 0:
        return PurchaseProcessSystem::OnPurchaseByShop(key, {});
      case 1:
        return isHad() ? void() : PurchaseProcessSystem::OnPurchaseByShop(key, {});
      case 2:
        return isHad() ? void() : PurchaseProcessSystem::OnPurchaseByPass(key, {});
      case 3:
        return PurchaseProcessSystem::OnPurchaseByMonthly(key, {});
    }
  }

  void Look() {
    report_.isPlaying = DataManager::GetInstance().IsPlaySceneLoadDone;
    report_.isOver |=
        RunData<AppSystem>().IsQuitting() || (report_.isPlaying && Screen<NoticePopupUIManager>().IsFatal());
    if (!isLoaded_) return;
    for (size_t ware = 0; ware < kWares.size(); ++ware)
      report_.had[ware] = PurchaseDataInfoSystem::GetPurchaseCount(kWares[ware].key);
    const auto* month = GetData::PlayerTitleData()->PurchaseMonthlyRecordDic.Find(kWares[3].key);
    report_.paidDays = month ? month->RemainClaimCount + month->ClaimCount : 0;
  }

  fs::path services_;
  int run_;
  Random chance_;
  Played here_;    // frames of each run that were saved on this device before the start
  Played played_;  // frames of each run that the current progress contains
  bool isServerChosen_ = false, isLoaded_ = false;
  Report report_;
  GameSession game_;
};

[[noreturn]] void RunProcess(const fs::path& folder, const std::string& device, DateTime now, int run,
                             uint64_t seed, int orders, int reports) {
  {
    RunningGame game(folder, device, now, run, seed);
    for (Order order; read(orders, &order, sizeof order) == sizeof order && order.kind != Order::End;) {
      const Report report = game.Execute(order);
      if (write(reports, &report, sizeof report) != sizeof report) break;
    }
    AskPlayer::SetAsker({});
  }
  _exit(0);
}

}  // namespace

void Device::Start(DateTime now, int run, uint64_t seed) {
  int orders[2], reports[2];
  if (pipe(orders) || pipe(reports)) abort();
  process_ = fork();
  if (process_ == 0) {
    close(orders[1]);
    close(reports[0]);
    RunProcess(folder_, name_, now, run, seed, orders[0], reports[1]);
  }
  close(orders[0]);
  close(reports[1]);
  orders_ = orders[1];
  reports_ = reports[0];
  asleepSince.reset();
  last_ = {};
}

bool Device::Give(const Order& order) {
  return write(orders_, &order, sizeof order) == sizeof order &&
         read(reports_, &last_, sizeof last_) == sizeof last_;
}

void Device::Kill() {
  if (!IsOn()) return;
  kill(process_, SIGKILL);
  ReapProcess();
  isEndLost = true;
}

void Device::End(bool hasTrouble) {
  const Order end{Order::End};
  if (write(orders_, &end, sizeof end) == sizeof end) ReapProcess();
  isEndLost = isFull_ && hasTrouble;
}

void Device::ReapProcess() {
  waitpid(process_, nullptr, 0);
  close(orders_);
  close(reports_);
  process_ = 0;
}

void Device::SetFull(bool isFull) {
  isFull_ = isFull;
  // A save is first written to a file with this name. A folder of the same name makes that fail.
  const fs::path obstacle = folder_ / name_ / "documents" / (std::string(kProgress) + ".next.new");
  std::error_code alreadyThere;
  isFull ? fs::create_directories(obstacle, alreadyThere) : fs::remove(obstacle, alreadyThere);
}

}  // namespace Tessera
