// Larkspire's program: the game in its window.

#include <malloc.h>

#include <QCommandLineParser>
#include <QStandardPaths>
#include <random>

#include "core/application/pause.h"
#include "core/managers/system_manager.h"
#include "core/start/game_session.h"
#include "engine/canvas/layouts.h"
#include "engine/canvas/platform.h"
#include "engine/canvas/window/game_window.h"
#include "engine/canvas/window/text_item.h"
#include "engine/view/window/stage_view.h"

using namespace Tessera;

namespace {

void AddOptions(QCommandLineParser& options) {
  options.setApplicationDescription("Larkspire. These options are for its developers:");
  options.addHelpOption();
  options.addOptions({
      {"storage", "Folder of the player's data on this device.", "folder",
       QStandardPaths::writableLocation(QStandardPaths::AppDataLocation)},
      {"services", "File of the online services, shared by all games that name it.", "file",
       QString::fromStdString(OnlineServices::DefaultStore().string())},
      {"player", "Who sits at the device, for the sign-in buttons.", "name", "player"},
      {"market", "GooglePlayStore, AppStore or OneStore.", "name", "GooglePlayStore"},
      {"language", "Korean, English, Japanese, ChineseSimplified, ChineseTraditional or Spanish.", "name"},
      {"seed", "Begins the game's chance at this number.", "number"},
      {"size", "Size of the window, as 540x960.", "size"},
      {"screen", "Shows a layout by itself, with its sample texts. May be given several times.", "name"},
      {"screenshot", "Saves what is shown and ends.", "file"},
      {"after", "Seconds before the screenshot.", "seconds", "2"},
  });
}

GameOptions ReadOptions(const QCommandLineParser& options) {
  const auto text = [&](const char* name) { return options.value(name).toStdString(); };
  return {.content = LARKSPIRE_CONTENT,
          .storage = text("storage"),
          .services = text("services"),
          .identity = text("player"),
          .market = EnumFromName<BuildMarketEnum>(text("market")).value_or(BuildMarketEnum::GooglePlayStore),
          .language = text("language"),
          .seed = options.isSet("seed") ? options.value("seed").toULongLong() : std::random_device()()};
}

void ShowLayouts(const QCommandLineParser& options) {
  UseLanguage(options.isSet("language") ? options.value("language").toStdString() : SystemLanguage());
  TextItem::ShowSamples(true);
  for (const QString& name : options.values("screen")) Layouts::Create(name.toStdString());
}

}  // namespace

int main(int argumentCount, char** arguments) {
  // Pictures that are only passing through give their memory back instead of leaving holes.
  mallopt(M_MMAP_THRESHOLD, 1 << 20);
  GameWindow window(argumentCount, arguments, LARKSPIRE_CONTENT);
  QCoreApplication::setApplicationName("Larkspire");
  QCommandLineParser options;
  AddOptions(options);
  options.process(*qGuiApp);
  if (const QStringList size = options.value("size").split('x'); size.size() == 2)
    window.Window().resize(size[0].toInt(), size[1].toInt());
  if (options.isSet("screenshot"))
    window.SaveScreenshot(options.value("screenshot").toStdString(), options.value("after").toDouble());

  GameSession game(ReadOptions(options));
  StageView world;
  window.SetWorld(world);
  window.OnClose = [] { SystemManager::GetInstance().AppSys.OnWindowClosed(); };
  window.OnSuspend = [](bool isSuspended) { AppPauseSystem::OnApplicationPause(isSuspended); };
  if (options.isSet("screen"))
    ShowLayouts(options);
  else
    game.Start();
  return window.Run([&game](double seconds) { game.RunFrame(seconds); });
}
