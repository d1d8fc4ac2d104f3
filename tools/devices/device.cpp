#include "device.h"

#include <signal.h>
#include <sys/wait.h>
#include <unistd.h>

#include <algorithm>

#include "account/app.h"
#include "account/documents/document_store.h"
#include "account/documents/get_data.h"
#include "account/documents/player_documents.h"
#include "account/save_load_manager.h"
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

// A deed is somebody whom the player no longer wants to hear in the chat: nothing else adds to that list.
Deeds DeedsIn(const PlayerData& player) {
  Deeds deeds;
  if (player.PlayerTitleUseData && player.PlayerTitleUseData->ChatBanUserIdList)
    for (const std::string& name : *player.PlayerTitleUseData->ChatBanUserIdList) deeds.set(std::stoul(name));
  return deeds;
}

bool Holds(const Deeds& all, const Deeds& some) {
  return (some & ~all).none();
}

class RunningGame {
 public:
  RunningGame(const fs::path& folder, const std::string& device, DateTime now, uint64_t seed)
      : services_(folder / "services.db"),
        chance_(seed),
        here_(DeedsHere(folder / device / "documents")),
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

  const Report& Carry(const Order& order) {
    switch (order.kind) {
      case Order::Play:
        Play(order.seconds);
        break;
      case Order::Do:
        GetData::PlayerTitleData()->ChatBanUserIdList->push_back(std::to_string(order.number));
        break;
      case Order::Buy:
        Buy(size_t(order.number));
        break;
      case Order::Sleep:
        AppPauseSystem::OnApplicationPause(true);
        Play(.5);  // systems leave a game a moment for its last requests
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
  static Deeds DeedsHere(const fs::path& documents) {
    PlayerData player;
    DocumentStore(documents).Read(kProgress, player);
    return DeedsIn(player);
  }
  Deeds DeedsOnServer() const {
    Database store(services_);
    auto row = store.Query("SELECT value FROM user_data WHERE key = ?", kProgress);
    PlayerData player;
    if (!row.Next() || !FromJson(Compression::Decompress(row.Text(0)).value_or(""), player)) return {};
    return DeedsIn(player);
  }

  bool Answer(const AskPlayer::Question& question) {
    if (question.accept != GetWord::Key("Lang_User_Data_Compare_Both_Server")) return true;
    const Deeds there = DeedsOnServer();
    report_.isAskedWhich = true;
    report_.isTrulyApart = !Holds(here_, there) && !Holds(there, here_);
    isServerChosen_ = chance_.Percent(50);
    return isServerChosen_;
  }

  void Play(double seconds) {
    for (double passed = 0; passed < seconds && !report_.isOver; passed += GameSession::kFrame) {
      game_.RunFrame(GameSession::kFrame);
      if (!isLoaded_ && DataManager::GetInstance().IsDoneLoadPlayerData) CompareWithBefore();
    }
  }

  void CompareWithBefore() {
    isLoaded_ = true;
    const Deeds now = DeedsIn(*GetData::Player());
    const bool isHereKept = Holds(now, here_), isServersKept = Holds(now, DeedsOnServer());
    report_.isPlayLost = report_.isAskedWhich ? !(isServerChosen_ ? isServersKept : isHereKept)
                                              : !isHereKept || !isServersKept;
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
    report_.deeds = DeedsIn(*GetData::Player());
    for (size_t ware = 0; ware < kWares.size(); ++ware)
      report_.had[ware] = PurchaseDataInfoSystem::GetPurchaseCount(kWares[ware].key);
    const auto* month = GetData::PlayerTitleData()->PurchaseMonthlyRecordDic.Find(kWares[3].key);
    report_.paidDays = month ? month->RemainClaimCount + month->ClaimCount : 0;
  }

  fs::path services_;
  Random chance_;
  Deeds here_;  // before the game started
  bool isServerChosen_ = false, isLoaded_ = false;
  Report report_;
  GameSession game_;
};

[[noreturn]] void RunProcess(const fs::path& folder, const std::string& device, DateTime now, uint64_t seed,
                             int orders, int reports) {
  {
    RunningGame game(folder, device, now, seed);
    for (Order order; read(orders, &order, sizeof order) == sizeof order && order.kind != Order::End;) {
      const Report report = game.Carry(order);
      if (write(reports, &report, sizeof report) != sizeof report) break;
    }
    AskPlayer::SetAsker({});
  }
  _exit(0);
}

}  // namespace

void Device::Start(DateTime now, uint64_t seed) {
  int orders[2], reports[2];
  if (pipe(orders) || pipe(reports)) abort();
  process_ = fork();
  if (process_ == 0) {
    close(orders[1]);
    close(reports[0]);
    RunProcess(folder_, name_, now, seed, orders[0], reports[1]);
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
  Bury();
}

void Device::End() {
  const Order end{Order::End};
  if (write(orders_, &end, sizeof end) == sizeof end) Bury();
}

void Device::Bury() {
  waitpid(process_, nullptr, 0);
  close(orders_);
  close(reports_);
  process_ = 0;
}

void Device::SetFull(bool isFull) {
  // Where the next save would be written first.
  const fs::path obstacle = folder_ / name_ / "documents" / (std::string(kProgress) + ".next.new");
  isFull ? void(fs::create_directories(obstacle)) : void(fs::remove(obstacle));
}

}  // namespace Tessera
