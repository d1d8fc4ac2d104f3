#include "game/start/game_session.h"

#include <algorithm>
#include <cmath>

#include "account/documents/device_change.h"
#include "core/managers/get_data_real_time.h"
#include "core/screens/button_needs.h"
#include "core/screens/server_loading.h"
#include "core/screens/signs.h"
#include "engine/log.h"
#include "engine/run_data.h"
#include "engine/scene_object.h"
#include "game/moments.h"
#include "game/signs.h"
#include "game/stage_kinds.h"
#include "game/stage_screens.h"
#include "game/start/play_scene.h"
#include "game/start/simulated_player.h"
#include "game/start/start_scene.h"
#include "shop/purchases/goods.h"

namespace Tessera {

GameSession::GameSession(GameOptions options)
    : options_(std::move(options)),
      engine({.content = options_.content,
              .storage = options_.storage,
              .seed = options_.seed,
              .isSilent = options_.simulatedFrom.has_value()}),
      services(ServicesOptions()) {
  SetGameMoments();
  SetGameSigns();
  SetGameStageKinds();
  SetGameStageScreens();
  RunData<GetDataRealTime>().LanguageUse = options_.language;
  if (IsClockMoved()) engine.clock.SetDeviceTime([this] { return Now(); });
  engine.scenes.Add(
      "Start", [market = options_.market] { SceneObject::Create("StartScene").Add<StartScene>(market); });
  engine.scenes.Add("Play", [] { SceneObject::Create("PlayScene").Add<PlayScene>(); });
}

DateTime GameSession::Now() const {
  return options_.simulatedFrom ? options_.simulatedFrom->AddSeconds(engine.clock.RealTime())
                                : DateTime::DeviceNow().AddSeconds(options_.secondsAhead);
}

bool GameSession::IsClockMoved() const {
  return options_.simulatedFrom || options_.secondsAhead != 0;
}

OnlineServicesOptions GameSession::ServicesOptions() {
  OnlineServicesOptions services{.store = options_.services,
                                 .deviceId = DeviceId(),
                                 .identity = options_.identity,
                                 .products = ProductsForLocalStore()};
  services.usesWorker = !options_.simulatedFrom;
  services.isAwaited = ServerWait::IsAnyRunning;
  if (IsClockMoved()) services.clock = [this] { return Now(); };
  return services;
}

void GameSession::Start() {
  engine.scenes.Open("Start");
}

void GameSession::RunFrame(double seconds) {
  services.Update(seconds);
  engine.RunFrame(seconds);
  Guarded("needs", ButtonExtension::OnShowNewNeeds);
  Guarded("signs", SignSystem::OnArrange);
  if (options_.isSimulatedPlayer && !DataManager::GetInstance().IsPlaySceneLoadDone) TapThroughStart();
}

void GameSession::CatchUp(double seconds) {
  constexpr double kBreak = .25;  // seconds; a longer pause becomes a single frame
  const int frames = seconds > kBreak ? 1 : std::max(1, int(std::lround(seconds / kFrame)));
  for (int i = 0; i < frames; ++i) RunFrame(seconds / frames);
}

void GameSession::Run(double seconds) {
  for (double passed = 0; passed < seconds; passed += kFrame) RunFrame(kFrame);
}

bool GameSession::StartToPlay() {
  Start();
  return RunUntil([] { return DataManager::GetInstance().IsPlaySceneLoadDone; }, 120);
}

}  // namespace Tessera
