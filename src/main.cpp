// Larkspire's program.
//
//   --storage DIR                    where the player's data is kept
//   --screen NAME                    shows a layout by itself, with its sample texts; may be given several
//   times
//   --language NAME                  "Korean", "English", "Japanese", "ChineseSimplified" ...
//   --screenshot FILE --after SECONDS  saves what is shown and ends

#include <QCommandLineParser>
#include <QStandardPaths>

#include "engine/canvas/layouts.h"
#include "engine/canvas/platform.h"
#include "engine/canvas/window/game_window.h"
#include "engine/canvas/window/text_item.h"
#include "engine/engine.h"

using namespace Tessera;

int main(int argumentCount, char** arguments) {
  const std::filesystem::path content = LARKSPIRE_CONTENT;
  GameWindow window(argumentCount, arguments, content);
  QCoreApplication::setApplicationName("Larkspire");

  QCommandLineParser options;
  options.addHelpOption();
  options.addOptions({
      {"storage", "Folder of the player's data.", "folder",
       QStandardPaths::writableLocation(QStandardPaths::AppDataLocation)},
      {"screen", "Shows a layout by itself.", "name"},
      {"language", "Language of the texts.", "name", QString::fromStdString(SystemLanguage())},
      {"screenshot", "Saves what is shown and ends.", "file"},
      {"after", "Seconds before the screenshot.", "seconds", "2"},
  });
  options.process(*qGuiApp);

  Engine engine({.content = content, .storage = options.value("storage").toStdString()});
  UseLanguage(options.value("language").toStdString());
  if (options.isSet("screen")) TextItem::ShowSamples(true);
  for (const QString& name : options.values("screen")) Layouts::Create(name.toStdString());
  if (options.isSet("screenshot"))
    window.SaveScreenshot(options.value("screenshot").toStdString(), options.value("after").toDouble());
  return window.Run();
}
