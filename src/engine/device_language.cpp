#include "engine/device_language.h"

#include <QLocale>

namespace Tessera {

std::string DeviceLanguage() {
  const QLocale device = QLocale::system();
  if (device.language() != QLocale::Chinese)
    return QLocale::languageToString(device.language()).toStdString();
  return device.script() == QLocale::TraditionalHanScript ? "ChineseTraditional" : "ChineseSimplified";
}

}  // namespace Tessera
