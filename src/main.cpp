// Starts the game in its window. The command-line options, listed in options.inc, are for its developers.

#include <QCommandLineParser>
#include <QDBusConnection>
#include <QDBusMessage>
#include <QGuiApplication>
#include <QStandardPaths>
#include <csignal>
#include <cstdio>
#include <optional>
#include <random>

#include "account/app.h"
#include "core/events/update_manager.h"
#include "engine/canvas/layouts.h"
#include "engine/canvas/platform.h"
#include "engine/canvas/window/game_window.h"
#include "engine/canvas/window/text_item.h"
#include "engine/files.h"
#include "engine/log.h"
#include "engine/run_data.h"
#include "engine/view/window/stage_view.h"
#include "first_visit.h"
#include "game/pause.h"
#include "game/start/game_session.h"
#include "head_start.h"
#include "services/store_content.h"

using namespace Tessera;

namespace {

void AddOptions(QCommandLineParser& options) {
  options.setApplicationDescription("Starts Larkspire. These options are for its developers:");
  options.addOption({"help", "Lists these options."});
#define OPTION(name, value, description) options.addOption({name, description, value});
#include "options.inc"
#undef OPTION
}

// Whether an option would change the user's own progress. Such options need files of their own.
bool ChangesOwnAccount(const QCommandLineParser& options) {
  const bool isChanged = options.isSet("give") || options.isSet("stage") || options.isSet("date");
  return isChanged && !(options.isSet("storage") && options.isSet("services"));
}

// Whether the folder is empty or already holds a player's data. Creates the folder if it is missing.
bool IsForPlayer(const std::filesystem::path& folder) {
  std::error_code fault;
  std::filesystem::create_directories(folder, fault);
  if (fault || std::filesystem::is_empty(folder, fault)) return !fault;
  const auto isOurs = [&](const char* preferences) {
    return ReadFile(folder / preferences).value_or("").find("\"DeviceId\"") != std::string::npos;
  };
  return std::filesystem::exists(folder / "documents/UserInfoData", fault) || isOurs("preferences.json") ||
         isOurs("preferences.json.previous");
}

// Returns what is wrong with the options' values. Empty if they are right.
std::string FaultOf(const QCommandLineParser& options) {
  if (ChangesOwnAccount(options))
    return "--give, --stage and --date need a --storage and --services of their own.";
  const QString picture = options.value("screenshot");
  if (options.isSet("screenshot") && !picture.endsWith(".png") && !picture.endsWith(".jpg"))
    return "A screenshot's name ends with .png or .jpg.";
  if (options.isSet("services"))
    if (const std::string fault = FaultOfStore(options.value("services").toStdString()); !fault.empty())
      return fault;
  const std::string storage = options.value("storage").toStdString();
  if (options.isSet("storage") && !IsForPlayer(storage))
    return '"' + storage + "\" is no folder for a player's data. It stays as it is.";
  return "";
}

// Answers --help and wrong options without a window, so that this works without a desktop. Returns the exit
// code, or nothing if the game should start.
std::optional<int> AnswerAtOnce(QCommandLineParser& options, int& argumentCount, char** arguments) {
  const QStringList words(arguments, arguments + argumentCount);
  const bool isClear = options.parse(words) && options.positionalArguments().isEmpty();
  const bool isHelp = isClear && options.isSet("help");
  const std::string fault = isHelp ? "" : isClear ? FaultOf(options) : options.errorText().toStdString();
  if (isClear && !isHelp && fault.empty()) return std::nullopt;
  const QCoreApplication application(argumentCount, arguments);  // needed by helpText()
  if (isHelp) {
    std::fputs(qPrintable(options.helpText()), stdout);
    return 0;
  }
  std::fprintf(stderr, "%s\n", fault.empty() ? "Options begin with --; see --help." : fault.c_str());
  return 1;
}

double SecondsUntil(const std::string& day) {
  const std::optional<DateTime> date = DateTime::Parse(day);
  const std::optional<DateTime> today = DateTime::Parse(DateTime::DeviceNow().ToDateText());
  return date ? SecondsBetween(*today, *date) : 0;
}

GameOptions ReadOptions(const QCommandLineParser& options) {
  const auto text = [&](const char* name, const std::string& usual = "") {
    return options.isSet(name) ? options.value(name).toStdString() : usual;
  };
  const QString storage = QStandardPaths::writableLocation(QStandardPaths::AppDataLocation);
  return {.content = LARKSPIRE_CONTENT,
          .storage = text("storage", storage.toStdString()),
          .services = text("services", OnlineServices::DefaultStore().string()),
          .identity = text("player", "player"),
          .market = EnumFromName<BuildMarketEnum>(text("market")).value_or(BuildMarketEnum::GooglePlayStore),
          .language = text("language"),
          .seed = options.isSet("seed") ? options.value("seed").toULongLong() : std::random_device()(),
          .secondsAhead = SecondsUntil(text("date"))};
}

HeadStart ReadHeadStart(const QCommandLineParser& options) {
  std::vector<std::string> gifts;
  for (const QString& gift : options.values("give")) gifts.push_back(gift.toStdString());
  return {std::move(gifts), options.value("stage").toInt()};
}

// Keeps the screen from dimming and locking while the game is in front, as on a phone. Behind other windows,
// where the game may run for days, the desktop locks as usual. Does nothing if there is no D-Bus session.
void KeepScreenOn(Qt::ApplicationState state) {
  const QString ownBus = "screen", service = "org.freedesktop.ScreenSaver";
  // Closing the connection ends the inhibition.
  if (state != Qt::ApplicationActive) return QDBusConnection::disconnectFromBus(ownBus);
  QDBusMessage inhibit =
      QDBusMessage::createMethodCall(service, "/org/freedesktop/ScreenSaver", service, "Inhibit");
  inhibit << QCoreApplication::applicationName() << "The game runs";
  QDBusConnection::connectToBus(QDBusConnection::SessionBus, ownBus).send(inhibit);
}

// Set by signals that ask the program to end, such as the one that Ctrl-C sends.
volatile std::sig_atomic_t isQuitRequested = 0;

void ShowLayouts(const QCommandLineParser& options) {
  UseLanguage(options.isSet("language") ? options.value("language").toStdString() : SystemLanguage());
  TextItem::ShowSamples(true);
  for (const QString& name : options.values("screen")) Layouts::Create(name.toStdString());
}

}  // namespace

int main(int argumentCount, char** arguments) {
  QCoreApplication::setApplicationName("Larkspire");
  QCommandLineParser options;
  AddOptions(options);
  if (const std::optional<int> code = AnswerAtOnce(options, argumentCount, arguments)) return *code;
  const QString log = options.value("log");
  SetLogLevel(log == "info" ? LogLevel::Info : log == "warning" ? LogLevel::Warning : LogLevel::Error);
  GameWindow window(argumentCount, arguments, LARKSPIRE_CONTENT);
  if (const QStringList size = options.value("size").split('x'); size.size() == 2)
    window.Window().resize(size[0].toInt(), size[1].toInt());
  const std::string picture = options.value("screenshot").toStdString();
  if (options.isSet("screenshot") && !options.isSet("first-visit"))
    window.SaveScreenshot(picture, options.isSet("after") ? options.value("after").toDouble() : 2);

  GameSession game(ReadOptions(options));
  StageView world;
  window.SetWorld(world);
  QObject::connect(qGuiApp, &QGuiApplication::applicationStateChanged, KeepScreenOn);
  window.OnClose = [] { RunData<AppSystem>().OnWindowClosed(); };
  window.OnSuspend = [](bool isSuspended) { AppPauseSystem::OnApplicationPause(isSuspended); };
  window.OnReturn = [] { UpdateManager::GetInstance().AppFocusOnEvent.OnStartAndClear(); };
  if (options.isSet("screen"))
    ShowLayouts(options);
  else
    game.Start();
  for (const int signal : {SIGTERM, SIGINT, SIGHUP}) std::signal(signal, [](int) { isQuitRequested = 1; });
  std::optional<FirstVisit> visit;
  if (options.isSet("first-visit"))
    visit.emplace(window.Window(), options.value("first-visit").toDouble(), picture);
  HeadStart headStart = ReadHeadStart(options);
  return window.Run([&](double seconds) {
    if (isQuitRequested) window.OnClose();
    game.CatchUp(seconds);
    headStart.Step();
    if (visit) visit->Step(seconds);
  });
}
