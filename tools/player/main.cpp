// larkspire_random_player: plays the game at random, faster than real time.
//
//   larkspire_random_player [ROUNDS] [SEED]
//
// It taps, drags and holds the real screens and presses the back key. It puts the game to sleep, quits, kills
// and restarts it, and lets the services fail, lose answers or respond late.
//
// Faults are printed with the actions before them, for example:
// - an error in the log, or an action that takes more than ten minutes
// - windows that the back key can't close after a round, and objects or routines that are left over then
// - a dungeon or another special fight that begins behind a screen, or over which a window opens by itself
// - soft pictures, flicker (flicker_finder.h), and faults of texts, pictures and buttons (screen_faults.h)
//
// Every fourth round begins with a new player. At the end the program lists the screens that were never
// opened. The same seed starts the same game, but its course may differ, because pictures don't always load
// at the same moment.

#include <signal.h>
#include <unistd.h>

#include <atomic>
#include <cstdio>
#include <cstdlib>
#include <cstring>
#include <deque>
#include <map>
#include <set>
#include <tuple>

#include "account/app.h"
#include "account/documents/get_data.h"
#include "account/documents/player_documents.h"
#include "battle/stage/stage_kinds.h"
#include "battle/stage/stage_start.h"
#include "core/managers/data_manager.h"
#include "core/managers/get_data_real_time.h"
#include "core/numbers/get_date_time.h"
#include "core/screens/black_wall.h"
#include "core/screens/ui_manager.h"
#include "engine/canvas/window/game_window.h"
#include "engine/canvas/window/hand.h"
#include "engine/canvas/window/item_view.h"
#include "engine/canvas/window/picture_item.h"
#include "engine/canvas/window/screen_stack.h"
#include "engine/log.h"
#include "engine/qt_private/drawing.h"
#include "engine/run_data.h"
#include "engine/scene.h"
#include "flicker_finder.h"
#include "game/pause.h"
#include "game/screen_table.h"
#include "game/start/game_session.h"
#include "head_start.h"
#include "screen_faults.h"
#include "services/operator.h"

namespace Tessera {
namespace {

constexpr int kActionsPerRound = 500;
constexpr unsigned kLongestDeed = 600;  // real seconds; long, because a busy machine slows the game
constexpr size_t kRememberedDeeds = 12;
// Stages on which the rounds begin, in turn. 0 keeps the player's stage, kNewPlayer starts a new player.
constexpr int kNewPlayer = -1;
constexpr int kStages[] = {100, 0, 400, kNewPlayer};

// The last actions, printed with each fault. A plain array, because a signal handler reads it, too.
char lastDeeds[4096] = "nothing yet";
std::atomic<int> faults = 0;
bool areServicesFailing = false;  // errors in the log are then no fault

void Tell(const std::string& fault) {
  ++faults;
  std::printf("FAULT: %s\n  after: %s\n", fault.c_str(), lastDeeds);
}

void OnHang(int) {
  const char text[] = "FAULT: the last of these actions took more than ten minutes: ";
  [[maybe_unused]] ssize_t written = write(STDOUT_FILENO, text, sizeof text - 1);
  written = write(STDOUT_FILENO, lastDeeds, strlen(lastDeeds));
  _exit(2);
}

// Part of the head start, so that the player can buy things.
const std::vector<std::string> kGifts{"Item_Diamond=1000000", "Item_Gold=100000000"};

class RandomPlayer {
 public:
  RandomPlayer(GameWindow& window, const std::filesystem::path& folder, uint64_t seed)
      : window_(window), hand_(window.Window()), folder_(folder), random_(seed) {}

  void Play(int rounds) {
    Start();
    for (int round = 1; round <= rounds; ++round) {
      Begin(kStages[size_t(round - 1) % std::size(kStages)]);
      for (int deed = 0; deed < kActionsPerRound; ++deed) {
        Do();
        NoteScreens();
        NoteSoftPictures(*window_.Window().contentItem());
        screenFaults_.Look();
      }
      CloseEverything();
      Count(round);
    }
    TellUnseenScreens();
  }

 private:
  void Begin(int stage) {
    if (stage == kNewPlayer) {
      ++players_;
      return Start();
    }
    HeadStart(kGifts, stage).Step();
    flicker_.IgnoreChanges();  // HeadStart unlocks at once what a player unlocks step by step
  }

  struct Action {
    double weight;
    void (RandomPlayer::*run)();
  };

  void Remember(const std::string& deed) {
    deeds_.push_back(deed);
    if (deeds_.size() > kRememberedDeeds) deeds_.pop_front();
    std::string text;
    for (const std::string& done : deeds_) text += (text.empty() ? "" : ", ") + done;
    std::strncpy(lastDeeds, text.c_str(), sizeof lastDeeds - 1);
    alarm(kLongestDeed);
    flicker_.OnTouch();
  }

  void Start() {
    Remember("start");
    game_.reset();
    GameCanvas().screens->setVisible(true);  // power-save mode may have hidden them
    ServiceOperator(Services()).ClearTroubles();
    areServicesFailing = false;
    now_ = now_.AddSeconds(3600);
    game_.emplace(GameOptions{.content = LARKSPIRE_CONTENT,
                              .storage = Folder() / "device",
                              .services = Services(),
                              .seed = random_.Next(),
                              .isSimulatedPlayer = true,
                              .simulatedFrom = now_});
    if (!game_->StartToPlay()) Tell("the game doesn't start");
    flicker_.IgnoreChanges();
    Run(3);
  }

  std::filesystem::path Folder() const { return folder_ / std::to_string(players_); }
  std::filesystem::path Services() const { return Folder() / "services.db"; }

  void Run(double seconds) {
    for (double passed = 0; passed < seconds; passed += GameSession::kFrame) {
      game_->RunFrame(GameSession::kFrame);
      MoveAnimations(GameSession::kFrame);
      const PlayerData* player = GetData::Player();
      if (player && std::exchange(today_, player->TodayDate) != player->TodayDate)
        flicker_.OnTouch();  // a new day changes the screens as a touch does
      flicker_.Look();
    }
    now_ = now_.AddSeconds(seconds);
    QCoreApplication::processEvents();
  }

  // Slides the knob that ends power-save mode.
  void WakeUp() {
    Remember("wake up");
    const auto onKnob = [this](double share) {
      const QQuickWindow& window = window_.Window();
      return QPointF(window.width() * share, window.height() - 354);
    };
    hand_.Press(onKnob(.2));
    hand_.Move(onKnob(.8));
    hand_.Release(onKnob(.8));
  }

  void Do() {
    if (RunData<GetDataRealTime>().IsPowerSaveMode && random_.Percent(10)) WakeUp();
    static constexpr Action kDeeds[] = {{40, &RandomPlayer::TapButton},  {10, &RandomPlayer::FollowGuide},
                                        {8, &RandomPlayer::TapAnywhere}, {8, &RandomPlayer::Drag},
                                        {6, &RandomPlayer::Hold},        {12, &RandomPlayer::GoBack},
                                        {3, &RandomPlayer::Sleep},       {13, &RandomPlayer::Wait},
                                        {1, &RandomPlayer::Start},       {2, &RandomPlayer::TroubleServices}};
    std::vector<double> weights;
    for (const Action& deed : kDeeds) weights.push_back(deed.weight);
    (this->*kDeeds[random_.Weighted(weights)].run)();
    Run(random_.Between(.03, .8));
    if (RunData<AppSystem>().IsQuitting()) Start();
    LookAtFight();
  }

  QPointF AnyPlace() {
    const QQuickWindow& window = window_.Window();
    return {random_.Between(0, window.width()), random_.Between(0, window.height())};
  }
  const ButtonItem* AnyButton() {
    const std::vector<ButtonItem*> buttons = hand_.ReachableButtons();
    return buttons.empty() ? nullptr : buttons[size_t(random_.Whole(0, int(buttons.size())))];
  }
  // Chooses the button that it has chosen least often so far. Purely random taps seldom find a path through
  // several screens.
  const ButtonItem* NewestButton() {
    const ButtonItem* newest = nullptr;
    int* fewest = nullptr;
    for (const ButtonItem* button : hand_.ReachableButtons()) {
      const QPointF place = Hand::MiddleOf(*button);
      int& taps = taps_[{button->objectName().toStdString(), int(place.x()), int(place.y())}];
      if (fewest && taps >= *fewest) continue;
      newest = button;
      fewest = &taps;
    }
    if (fewest) ++*fewest;
    return newest;
  }

  void TapButton() {
    const ButtonItem* button = random_.Percent(50) ? NewestButton() : AnyButton();
    if (button) Tap(*button);
  }
  void Tap(const ButtonItem& button) {
    Remember("tap " + button.objectName().toStdString());
    hand_.Tap(Hand::MiddleOf(button));
  }
  // Taps the guide's button if there is one. With random taps alone, a new player wouldn't get far.
  void FollowGuide() {
    for (const ButtonItem* button : hand_.ReachableButtons())
      for (const char* name : {"Button_Guide_Next", "Button_Check"})
        if (button->objectName() == name) return Tap(*button);
    TapButton();
  }
  void TapAnywhere() {
    const QPointF place = AnyPlace();
    Remember("tap " + std::to_string(int(place.x())) + "," + std::to_string(int(place.y())));
    hand_.Tap(place);
  }
  void Drag() {
    Remember("drag");
    const QPointF from = AnyPlace(), way = AnyPlace() - from;
    hand_.Press(from);
    for (int step = 1; step <= 10; ++step) {
      Run(.04);
      flicker_.OnTouch();
      hand_.Move(from + way * step / 10);
    }
    flicker_.OnTouch();
    hand_.Release(from + way);
  }
  void Hold() {
    const ButtonItem* button = AnyButton();
    if (!button) return;
    Remember("hold " + button->objectName().toStdString());
    const QPointF place = Hand::MiddleOf(*button);
    hand_.Press(place);
    Run(random_.Between(.3, 3));
    flicker_.OnTouch();
    hand_.Release(place);
  }
  void GoBack() {
    // If nothing is open, the back key offers to quit. That is made rare, so that the game runs longer.
    const bool isAnythingOpen = UIManager::GetInstance().AndroidBackButtonCloseSys.IsHaveStack();
    if (!isAnythingOpen && random_.Percent(90)) return Wait();
    Remember("back");
    GameInput().PressBack();
  }
  void Sleep() {
    const double minutes = random_.Between(0, 200);
    Remember("sleep " + std::to_string(int(minutes)) + " min");
    AppPauseSystem::OnApplicationPause(true);
    game_->RunFrame(60 * minutes);
    flicker_.IgnoreChanges();
    AppPauseSystem::OnApplicationPause(false);
    Run(5);  // the rewards for the absence may open over a fight, which Wait() would report
  }
  void TroubleServices() {
    if (areServicesFailing) return;
    constexpr SimulatedFault kTroubles[] = {SimulatedFault::None, SimulatedFault::Fail, SimulatedFault::Lose};
    const SimulatedFault trouble = kTroubles[random_.Whole(0, int(std::size(kTroubles)))];
    const double delay = random_.Between(0, 20);
    Remember("simulated fault " + std::to_string(int(trouble)) + ", delay " + std::to_string(int(delay)) +
             " s");
    areServicesFailing = true;
    ServiceOperator(Services()).SetTrouble("*", trouble, delay);
    for (int deed = 0; deed < 10; ++deed) Do();
    ServiceOperator(Services()).ClearTroubles();
    Run(30);  // waits for the last late answers
    areServicesFailing = false;
  }
  void Wait() {
    Remember("wait");
    const auto& open = UIManager::GetInstance().AndroidBackButtonCloseSys;
    const size_t before = open.Stack().size();
    const bool isFight = IsInContentFight();
    const std::string today = GetDateTime::GetServerToday();  // a new day's gift may open over a fight
    for (double left = random_.Between(1, 40); left > 0; left -= .5) {
      Run(.5);
      if (isFight && IsInContentFight() && open.Stack().size() > before && !areServicesFailing &&
          GetDateTime::GetServerToday() == today)
        return Tell("a window opened over a fight");
      if (!IsInContentFight()) return Run(left);
    }
  }

  // --- Is the fight visible?

  static bool IsInContentFight() {
    return RunData<GetDataRealTime>().IsBattleStart && !RunData<StageContainer>().IsEnding &&
           StageKind::Played().menus != StageKind::Menus::All;
  }
  // Returns the screens that cover the whole fight. The kit's sheets and popups leave it visible.
  static std::set<const QQuickItem*> CoveringScreens() {
    std::set<const QQuickItem*> covering;
    for (const QQuickItem* screen : GameCanvas().screens->childItems())
      if (screen->isVisible() && CoversFrom(*screen) <= 0) covering.insert(screen);
    return covering;
  }

  // A fight mustn't begin behind a screen, unless the player has opened that screen after entering the fight.
  void LookAtFight() {
    const StageEnum stage = RunData<StageContainer>().PlayStageType;
    if (std::exchange(stage_, stage) != stage) coveringAtEntry_ = CoveringScreens();
    const bool isFight = IsInContentFight();
    // The black wall doesn't count. It stays until the fight's pictures are loaded, and here the game
    // runs faster than they load.
    const QQuickItem* dark = ItemOf(&Screen<BlackWallUIManager>().Object());
    if (!std::exchange(wasFight_, isFight) && isFight)
      for (const QQuickItem* screen : CoveringScreens())
        if (screen != dark && coveringAtEntry_.contains(screen))
          Tell(std::string("a fight begins behind ") + screen->metaObject()->className());
    if (isFight && StageUiOnOffSystem::IsEntryScreenOpen())
      Tell("the entry screen of a fight is open during another fight");
  }

  void CloseEverything() {
    if (RunData<GetDataRealTime>().IsPowerSaveMode) WakeUp();
    Remember("close everything");
    // Ends a dungeon or another special fight first, because its end reopens screens.
    StageStartSystem::OnStart(StageEnum::MainWorld);
    const auto open = [] { return UIManager::GetInstance().AndroidBackButtonCloseSys.Stack().size(); };
    // Windows that waited for their turn now open one after another.
    for (int press = 0; press < 60; ++press) {
      if (open() > 0) {
        flicker_.OnTouch();  // closing a window that has only just opened isn't flicker
        GameInput().PressBack();
      }
      Run(.5);
      if (RunData<AppSystem>().IsQuitting()) Start();  // for example after a long failure of the services
    }
    if (open() > 0)
      Tell(std::to_string(open()) + " entries for the back key are left after closing everything");
  }

  void NoteScreens() {
    for (const SceneObject* screen : UIManager::GetInstance().Object().Children())
      if (screen->IsActive()) seen_.insert(screen->Name());
  }
  // Reports pictures whose edges are soft because they are shown larger than they were painted. Light and
  // dust may be soft. A picture may be enlarged for a moment, so it is reported only at the third sighting.
  void NoteSoftPictures(const QQuickItem& item) {
    constexpr double kStillSharp = 1.25;
    constexpr int kStays = 3;
    if (!item.isVisible()) return;
    const auto* picture = qobject_cast<const PictureItem*>(&item);
    if (picture && picture->Enlargement() > kStillSharp && !picture->Name().startsWith("Effect/") &&
        ++soft_[picture->Name().toStdString()] == kStays)
      Tell(picture->Name().toStdString() + " is shown " + std::to_string(picture->Enlargement()) +
           " times as large as it was painted");
    for (const QQuickItem* child : item.childItems()) NoteSoftPictures(*child);
  }

  void TellUnseenScreens() {
    std::string unseen;
    for (const ScreenRow& row : ScreenTable())
      if (!seen_.contains(row.layout)) unseen += " " + std::string(row.layout);
    std::printf("screens never opened:%s\n", unseen.c_str());
  }

  // Counts objects and routines between two fights, because a fight keeps adding and removing them.
  void Count(int round) {
    StageStartSystem::OnStart(StageEnum::None);
    Run(20);
    const size_t objects = game_->engine.scene.ObjectCount(), routines = game_->engine.routines.Count();
    std::printf("round %d: %zu objects, %zu routines\n", round, objects, routines);
    std::fflush(stdout);
    // Lists and pools keep the objects of the busiest moment, so some growth is normal. A leak grows with
    // every action.
    if (round == 1) {
      firstObjects_ = objects;
      firstRoutines_ = routines;
    }
    if (objects > firstObjects_ * 5 / 4) Tell("too many objects are left over");
    if (routines > firstRoutines_ + 20) Tell("too many routines are left over");
    StageStartSystem::OnStart(StageEnum::MainWorld);
  }

  GameWindow& window_;
  Hand hand_;
  FlickerFinder flicker_{window_.Window(), Tell};
  ScreenFaults screenFaults_{Tell};
  std::filesystem::path folder_;
  Random random_;
  int players_ = 1;
  std::string today_;
  DateTime now_ = DateTime::Utc({2026, 3, 4, 20});
  std::deque<std::string> deeds_;
  std::optional<GameSession> game_;
  std::set<std::string, std::less<>> seen_;                // screens opened so far
  std::map<std::string, int> soft_;                        // how often each picture was too large
  std::map<std::tuple<std::string, int, int>, int> taps_;  // key: the button's name and place
  bool wasFight_ = false;
  StageEnum stage_ = StageEnum::None;
  std::set<const QQuickItem*> coveringAtEntry_;
  size_t firstObjects_ = 0, firstRoutines_ = 0;  // left after the first round
};

}  // namespace
}  // namespace Tessera

int main(int count, char** words) {
  using namespace Tessera;
  qputenv("QT_QPA_PLATFORM", "offscreen");
  signal(SIGALRM, OnHang);
  const auto folder =
      std::filesystem::temp_directory_path() / ("larkspire-player-" + std::to_string(getpid()));
  const int rounds = count > 1 ? std::atoi(words[1]) : 5;
  if (rounds < 1) {
    std::fprintf(stderr, "usage: larkspire_random_player [ROUNDS] [SEED]\n");
    return 2;
  }
  const uint64_t seed = count > 2 ? std::strtoull(words[2], nullptr, 10) : uint64_t(getpid());
  std::printf("seed %llu\n", static_cast<unsigned long long>(seed));
  SetLogWatcher([](LogLevel level, std::string_view text) {
    const bool isFault = level == LogLevel::Error || text.starts_with("Not Found Language Key");
    if (isFault && !areServicesFailing) Tell(std::string(text));
  });
  {
    GameWindow window(count, words, LARKSPIRE_CONTENT);
    window.Window().resize(1080, 1920);
    RandomPlayer(window, folder, seed).Play(rounds);
  }
  std::filesystem::remove_all(folder);
  std::printf("%d faults\n", faults.load());
  return faults > 0;
}
