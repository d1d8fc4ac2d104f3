// Plays the game in its window and prints the cost of its frames next to the goals:
//   larkspire_frames [minutes on changing stages] [folder]
// Continues the account that `./play --storage folder/device --services folder/services.db` left there, or
// starts a new one. Frames are measured in processor time, so that other programs on the machine hardly
// distort the result.

#include <pthread.h>
#include <sys/resource.h>

#include <QFile>
#include <cstdio>
#include <cstdlib>
#include <ctime>
#include <filesystem>
#include <mutex>
#include <string>

#include "account/documents/get_data.h"
#include "account/title/title_news.h"
#include "battle/stage/progress_records.h"
#include "battle/stage/stage_start.h"
#include "core/screens/ui_manager.h"
#include "engine/canvas/layouts.h"
#include "engine/canvas/platform.h"
#include "engine/canvas/window/game_window.h"
#include "engine/input.h"
#include "engine/scene_object.h"
#include "engine/view/window/stage_view.h"
#include "game/start/game_session.h"
#include "game/start/simulated_player.h"
#include "growth/abilities/ability_screen.h"
#include "items/gear/equip_enchant_screen.h"
#include "items/gear/equipment_inventory_screen.h"
#include "items/item_adding.h"
#include "services/store_content.h"

namespace Tessera {
namespace {

double SecondsOf(clockid_t clock) {
  timespec time{};
  clock_gettime(clock, &time);
  return double(time.tv_sec) + double(time.tv_nsec) / 1e9;
}

// Resident memory: `all` is the whole program, `driver` only the library files of the OpenGL driver.
struct Megabytes {
  double all = 0, driver = 0;
};

Megabytes ResidentMegabytes() {
  QFile file("/proc/self/smaps");
  if (!file.open(QIODevice::ReadOnly)) return {};
  Megabytes result;
  bool isDriver = false;
  for (const QByteArray& line : file.readAll().split('\n')) {
    if (line.contains(" r") && line.contains('-')) isDriver = line.contains("LLVM") || line.contains("/dri/");
    if (!line.startsWith("Rss:")) continue;
    const double size = line.simplified().split(' ').at(1).toDouble() * 1024 / 1e6;
    result.all += size;
    if (isDriver) result.driver += size;
  }
  return result;
}

// Measures the processor time of each frame, in the main thread and the render thread, and that of the whole
// program.
class Meter {
 public:
  explicit Meter(QQuickWindow& window) {
    pthread_getcpuclockid(pthread_self(), &mainClock_);
    const auto follow = [&](auto signal, void (Meter::*step)()) {
      QObject::connect(
          &window, signal, &window, [this, step] { (this->*step)(); }, Qt::DirectConnection);
    };
    follow(&QQuickWindow::beforeSynchronizing, &Meter::EndStep);
    follow(&QQuickWindow::frameSwapped, &Meter::CountPicture);
    Begin();
  }

  // Names what the player sees next. Print() shows the name of the place with the slowest frame.
  void SetPlace(std::string place) {
    std::lock_guard lock(mutex_);
    place_ = std::move(place);
  }

  void BeginStep() {
    std::lock_guard lock(mutex_);
    const double now = SecondsOf(mainClock_);
    // A step without a new picture counts as well, because the player waits for it, too.
    if (!std::exchange(isShown_, false)) Judge(now - step_);
    step_ = now;
  }

  void Begin() {
    std::lock_guard lock(mutex_);
    pictures_ = over33_ = over50_ = 0;
    worst_ = 0;
    place_ = worstPlace_ = "";
    begun_ = SecondsOf(CLOCK_MONOTONIC);
    processor_ = SecondsOf(CLOCK_PROCESS_CPUTIME_ID);
  }

  void Print(const char* scene, const char* goal) {
    std::lock_guard lock(mutex_);
    const double seconds = SecondsOf(CLOCK_MONOTONIC) - begun_;
    const Megabytes memory = ResidentMegabytes();
    const double share = (SecondsOf(CLOCK_PROCESS_CPUTIME_ID) - processor_) / seconds;
    std::printf(
        "%-13s %5.0f s  %5.1f frames/s  over 33 ms: %3d  over 50 ms: %3d  worst %4.0f ms  "
        "CPU %4.0f ms/s  %3.0f MB, %.0f without software OpenGL   goal: %s%s%s\n",
        scene, seconds, pictures_ / seconds, over33_, over50_, worst_ * 1000, share * 1000, memory.all,
        memory.all - memory.driver, goal, worstPlace_.empty() ? "" : "; worst at ", worstPlace_.c_str());
    std::fflush(stdout);
  }

 private:
  // Called when the main thread has finished its part of the frame.
  void EndStep() {
    std::lock_guard lock(mutex_);
    stepTook_ = SecondsOf(mainClock_) - step_;
    isShown_ = true;
  }

  void CountPicture() {
    std::lock_guard lock(mutex_);
    const double now = SecondsOf(CLOCK_THREAD_CPUTIME_ID);
    Judge(stepTook_ + now - std::exchange(last_, now));
    ++pictures_;
  }

  void Judge(double took) {
    over33_ += took > .033;
    over50_ += took > .05;
    if (took > worst_) {
      worst_ = took;
      worstPlace_ = place_;
    }
  }

  std::mutex mutex_;  // pictures are counted in the render thread
  clockid_t mainClock_{};
  double begun_ = 0, processor_ = 0;  // at Begin(): the clock, and the processor time used so far
  double step_ = 0, last_ = 0;  // at the frame's start: processor time of the main and the render thread
  double stepTook_ = 0, worst_ = 0;
  bool isShown_ = true;
  std::string place_, worstPlace_;
  int pictures_ = 0, over33_ = 0, over50_ = 0;
};

// Opens each closed screen for half a second.
Routine VisitScreens(Meter& meter) {
  for (SceneObject* screen : std::vector(UIManager::GetInstance().Object().Children())) {
    if (screen->IsActiveSelf()) continue;
    meter.SetPlace(screen->Name());
    screen->SetActive(true);
    co_await Seconds(.5);
    screen->SetActive(false);
  }
}

Routine Course(GameSession& game, Meter& meter, double minutes) {
  const auto isNewsOpen = [] {
    const auto* news = FindScreen<NewsPopupUIManager>();
    return news && news->IsOpenUI();
  };
  for (; !isNewsOpen(); co_await NextFrame()) TapThroughStart();
  meter.Print("start", "title after 1 s");
  co_await Seconds(2);
  meter.Begin();
  co_await Seconds(10);
  meter.Print("title", "30 frames/s");
  game.SetSimulatedPlayer(true);
  co_await Until([] { return DataManager::GetInstance().IsPlaySceneLoadDone; });
  // Closes the windows that open by themselves when play begins.
  for (int look = 0; look < 30; ++look) {
    if (UIManager::GetInstance().AndroidBackButtonCloseSys.IsHaveStack()) GameInput().PressBack();
    co_await Seconds(.5);
  }

  meter.Begin();
  co_await Seconds(20);
  meter.Print("play", "900 ms/s");

  AbilityInventoryUIManager& hero = Screen<AbilityInventoryUIManager>();
  meter.Begin();
  hero.OnOpenUI();
  co_await Seconds(2);
  meter.Print("menu opens", "none over 50 ms");
  meter.Begin();
  co_await Seconds(10);
  meter.Print("menu", "900 ms/s, the fight continues above it");
  ItemToInventorySystem::OnAddItemToInventory("Item_Gold", 1'000'000'000);
  Button& training = hero.GoldSlotEntityDic["Ability_Gold_AttackStat"]->UpgradeButton();
  meter.Begin();
  training.OnPointerDown.Raise();
  co_await Seconds(5);
  training.OnPointerUp.Raise();
  meter.Print("held button", "none over 33 ms");
  hero.OnCloseUI();

  meter.Begin();
  Screen<EquipmentInventoryUIManager>().OnOpenUI();
  co_await Seconds(2);
  meter.Print("gear opens", "none over 50 ms");
  ItemToInventorySystem::OnAddItemToInventory("Item_Enchant_Stone", 1'000'000'000);
  EquipEnchantUIManager& piece = Screen<EquipEnchantUIManager>();
  piece.OnOpenUI("Item_Weapon_01");
  co_await Seconds(1);
  Button& raising = piece.ButtonUIDic[EquipEnchantUIManager::ButtonEnum::Upgrade_Button];
  meter.Begin();
  raising.OnPointerDown.Raise();
  co_await Seconds(1);
  raising.OnPointerUp.Raise();
  meter.Print("gear upgrade", "none over 33 ms");
  piece.OnCloseUI();
  Screen<EquipmentInventoryUIManager>().OnCloseUI();

  // Hides the screens: their buttons are animated to attract attention, so the window would never be still.
  GameClock().Stop("benchmark");
  Layouts::SetLayerShown(CanvasLayer::Screens, false);
  const auto after = [](double seconds) {
    return [end = GameClock().RealTime() + seconds] { return GameClock().RealTime() > end; };
  };
  co_await Until(after(1));
  meter.Begin();
  co_await Until(after(10));
  meter.Print("still window", "20 ms/s");
  Layouts::SetLayerShown(CanvasLayer::Screens, true);
  GameClock().Resume("benchmark");
  co_await Seconds(1);

  // Each stage is far from the previous one, so that other pictures have to be loaded.
  meter.Begin();
  for (double end = GameClock().RealTime() + minutes * 60; GameClock().RealTime() < end;) {
    MainStagePlayData& progress = *GetData::PlayerMainStageData();
    progress.StageLevel = progress.PlayStageLevel = progress.StageLevel % 900 + 37;
    meter.SetPlace("stage " + std::to_string(progress.StageLevel));
    StageStartSystem::OnStart(StageEnum::MainWorld);
    co_await Seconds(15);
  }
  meter.Print("new stages", "none over 50 ms, 250 MB");
  meter.Begin();
  co_await Ended(StartRoutine(VisitScreens(meter)));
  meter.Print("all screens", "none over 50 ms, 250 MB");
  meter.Begin();
  co_await Seconds(15);
  meter.Print("all closed", "250 MB, as before opening them");
  QuitProgram();
}

int Run(int count, char** arguments) {
  const double minutes = count > 1 ? std::atof(arguments[1]) : 2;
  GameWindow window(count, arguments, LARKSPIRE_CONTENT);
  window.Window().resize(720, 1280);
  Meter meter(window.Window());
  GameOptions options{.content = LARKSPIRE_CONTENT};
  if (count > 2) {
    const std::filesystem::path folder = arguments[2];
    options.storage = folder / "device";
    options.services = folder / "services.db";
    if (const std::string fault = FaultOfStore(options.services); !fault.empty()) {
      std::fprintf(stderr, "%s\n", fault.c_str());
      return 2;
    }
  }
  GameSession game(options);
  StageView world;
  window.SetWorld(world);
  game.Start();
  StartRoutine(Course(game, meter, minutes));
  return window.Run([&](double seconds) {
    meter.BeginStep();
    game.RunFrame(seconds);
  });
}

}  // namespace
}  // namespace Tessera

int main(int count, char** arguments) {
  return Tessera::Run(count, arguments);
}
