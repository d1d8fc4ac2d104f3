// Draws the game's pictures.
//   larkspire_art gallery PREFIX FILE.png    a sheet of all pictures whose names begin with PREFIX
#include <QGuiApplication>

#include "art/catalogue.h"
#include "art/gallery.h"

int main(int count, char** words) {
  using namespace Tessera::Art;
  qputenv("QT_QPA_PLATFORM", "offscreen");
  QGuiApplication application(count, words);
  Catalogue catalogue;
  for (auto add :
       {AddInterface, AddHero, AddCompanions, AddMonsters, AddItems, AddEmblems, AddMaps, AddEffects})
    add(catalogue);
  const QStringList arguments = application.arguments();
  if (arguments.size() == 4 && arguments[1] == "gallery") {
    SaveGallery(catalogue, arguments[2], arguments[3]);
    return 0;
  }
  qWarning("usage: larkspire_art gallery PREFIX FILE.png");
  return 2;
}
