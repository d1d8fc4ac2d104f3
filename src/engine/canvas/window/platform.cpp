#include "engine/canvas/platform.h"

#include <QDesktopServices>
#include <QGuiApplication>
#include <QLocale>
#include <QUrl>

#include "engine/canvas/window/fonts.h"
#include "engine/resources.h"

namespace Tessera {

std::string SystemLanguage() {
  const QLocale system = QLocale::system();
  if (system.language() != QLocale::Chinese)
    return QLocale::languageToString(system.language()).toStdString();
  return system.script() == QLocale::TraditionalHanScript ? "ChineseTraditional" : "ChineseSimplified";
}

void UseLanguage(std::string_view language) {
  GameFonts::SetLanguage(language);
}

bool OpenWebAddress(std::string_view address) {
  if (!qGuiApp) return false;
  if (address == "terms.html")
    return QDesktopServices::openUrl(QUrl::fromLocalFile(GameResources().FileOf(address).c_str()));
  const QUrl url(QString::fromUtf8(address.data(), qsizetype(address.size())), QUrl::StrictMode);
  const bool isAllowed = QStringList{"http", "https", "mailto"}.contains(url.scheme());
  return url.isValid() && isAllowed && QDesktopServices::openUrl(url);
}

void QuitProgram() {
  if (qGuiApp)
    QMetaObject::invokeMethod(
        qGuiApp, [] { QCoreApplication::exit(0); }, Qt::QueuedConnection);
}

}  // namespace Tessera
