// Draws the game's pictures.
//   larkspire_art build FOLDER               updates all atlas pages and their index
//   larkspire_art gallery PREFIX FILE.png    saves all pictures whose names begin with PREFIX side by side
#include <malloc.h>

#include <QGuiApplication>
#include <set>

#include "art/atlas.h"
#include "art/catalogue.h"
#include "art/gallery.h"
#include "art/sources.h"

namespace Tessera::Art {

namespace {

struct Subject {
  const char* folder;
  void (*add)(Catalogue&);
};

constexpr Subject kSubjects[] = {
    {"interface", AddInterface}, {"hero", AddHero},   {"companions", AddCompanions},
    {"monsters", AddMonsters},   {"items", AddItems}, {"emblems", AddEmblems},
    {"banners", AddBanners},     {"maps", AddMaps},   {"effects", AddEffects},
    {"title", AddTitle},
};

bool Build(const QString& folder) {
  Catalogue catalogue;
  std::map<QString, QByteArray> stamps;
  for (const Subject& subject : kSubjects) {
    const size_t before = catalogue.size();
    subject.add(catalogue);
    const QByteArray stamp = SourceStamp(subject.folder);
    for (size_t i = before; i < catalogue.size(); ++i) {
      QByteArray& familyStamp = stamps[catalogue[i].family];
      if (!familyStamp.endsWith(stamp)) familyStamp += stamp;
    }
  }
  std::set<QString> names;
  for (const Picture& picture : catalogue)
    if (!names.insert(picture.name).second) qWarning("art: %s is drawn twice", qPrintable(picture.name));
  return BuildAtlas(catalogue, stamps, folder);
}

}  // namespace

}  // namespace Tessera::Art

int main(int count, char** words) {
  using namespace Tessera::Art;
  qputenv("QT_QPA_PLATFORM", "offscreen");
  qputenv("LC_ALL", "C.UTF-8");  // otherwise the desktop's language could change the look of Chinese text
  // Keeps freed memory for the next pictures, which take megabytes each. Returning it to the system every
  // time would make the program much slower.
  mallopt(M_MMAP_THRESHOLD, 32 << 20);
  mallopt(M_TRIM_THRESHOLD, 1 << 30);
  QGuiApplication application(count, words);
  const QStringList arguments = application.arguments();
  if (arguments.size() == 3 && arguments[1] == "build" && !arguments[2].isEmpty()) {
    if (Build(arguments[2])) return 0;
    qWarning("art: %s is somebody else's, or can't be written", qPrintable(arguments[2]));
    return 1;
  }
  if (arguments.size() == 4 && arguments[1] == "gallery" && arguments[3].endsWith(".png")) {
    Catalogue catalogue;
    for (const Subject& subject : kSubjects) subject.add(catalogue);
    AddPreviews(catalogue);
    AddPartnerPreviews(catalogue);
    if (SaveGallery(catalogue, arguments[2], arguments[3])) return 0;
    qWarning("art: there is no picture %s, or %s can't be written", qPrintable(arguments[2]),
             qPrintable(arguments[3]));
    return 1;
  }
  qWarning("usage: larkspire_art build FOLDER | gallery PREFIX FILE.png");
  return 2;
}
