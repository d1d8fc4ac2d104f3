// The thirty drawings in Ibby's journal, each with a land, an opponent and two friends.
#include "art/banners/scenes.h"
#include "art/banners/stage.h"
#include "art/companions/partners.h"
#include "art/maps/landscapes.h"  // makes the build draw the pages again when a land changes

namespace Tessera::Art {

namespace {

constexpr double kWidth = 640, kHeight = 440, kEdge = 16;

// The friends on the pages: partners by their number, and two who aren't partners.
constexpr int kHero = -1, kIbby = -2, kBrunhild = 1, kMarco = 3, kOrben = 6, kSerafin = 7, kBix = 8,
              kRubina = 14, kNadir = 21, kBardo = 30;

struct Page {
  const char* opponent;
  double size;  // size of the opponent
  int friends[2];
  const char* pose;
};

// The pages in the order of the story, three for each land.
constexpr Page kPages[] = {
    {"Jackgrin/Grown", .8, {kIbby, kHero}, "Idle"},
    {"Snapbloom/Grown", .8, {kIbby, kBrunhild}, "Cast"},
    {"Ironwrath", .62, {kHero, kIbby}, "Attack"},

    {"Nipfang/Grown", .8, {kRubina, kHero}, "Idle"},
    {"Bristleback/Grown", .8, {kHero, kRubina}, "Run"},
    {"Rootfather", .6, {kRubina, kIbby}, "Cast"},

    {"Tidebloom/Grown", .75, {kMarco, kHero}, "Cast"},
    {"Rusthoard/Grown", .8, {kMarco, kIbby}, "Leap"},
    {"Tidemaw", .6, {kHero, kMarco}, "Leap"},

    {"Thornbeard/Grown", .8, {kBrunhild, kIbby}, "Cast"},
    {"IronTusk/Grown", .8, {kBix, kHero}, "Leap"},
    {"Dreadgaze", .62, {kBix, kBrunhild}, "Idle"},

    {"SheriffSpine/Grown", .8, {kHero, kRubina}, "Run"},
    {"Sandhulk/Grown", .78, {kNadir, kHero}, "Cast"},
    {"Coilqueen", .6, {kNadir, kIbby}, "Idle"},

    {"Grimroot/Grown", .78, {kHero, kIbby}, "Leap"},
    {"Mirewarden/Grown", .8, {kSerafin, kHero}, "Attack"},
    {"Silkmother", .6, {kSerafin, kIbby}, "Idle"},

    {"Glacierhorn/Grown", .8, {kBrunhild, kHero}, "Run"},
    {"Icebaron/Grown", .8, {kHero, kBrunhild}, "Attack"},
    {"Rimefang", .6, {kBrunhild, kIbby}, "Cast"},

    {"Hoardjaw/Grown", .8, {kOrben, kHero}, "Cast"},
    {"Hexgourd/Grown", .8, {kOrben, kIbby}, "Idle"},
    {"Gravewarden", .6, {kOrben, kSerafin}, "Cast"},

    {"Lavascarab/Grown", .8, {kBardo, kIbby}, "Idle"},
    {"EmberGolem/Grown", .8, {kBardo, kBix}, "Attack"},
    {"Cinderback", .6, {kRubina, kBardo}, "Idle"},

    {"ProfessorGloom/Grown", .8, {kMarco, kIbby}, "Idle"},
    {"Emberking", .6, {kHero, kOrben}, "Leap"},
    {"RoyalHoardjaw/Grown", .8, {kRubina, kIbby}, "Leap"},
};

const Outfit& OutfitOf(int who) {
  static const Outfit hero = HeroOutfit(), ibby = GuideOutfit();
  return who == kHero ? hero : who == kIbby ? ibby : PartnerOutfit(who);
}

QImage LandOf(size_t page) {
  static const Catalogue maps = [] {
    Catalogue all;
    AddMaps(all);
    return all;
  }();
  return maps[page / 3].draw();
}

QImage DrawPage(size_t number) {
  const Page& page = kPages[number];
  const QRectF paper(0, 0, kWidth, kHeight), drawing = paper.adjusted(kEdge, kEdge, -kEdge, -kEdge);
  Sheet sheet(paper);
  sheet.Flat(RoundedBox(0, 0, kWidth, kHeight, 10), QColor("#fffaf0"));

  sheet.Painter().save();
  sheet.Painter().setClipRect(drawing);
  const QImage land = LandOf(number);
  const double seen = land.width() * drawing.height() / drawing.width();
  sheet.Painter().drawImage(drawing, land, QRectF(0, land.height() * .56 - seen * .72, land.width(), seen));
  PutShadow(sheet, {476, 404}, 270);
  PutMonster(sheet, page.opponent, {{476, 408}, page.size});
  PutFigure(sheet, OutfitOf(page.friends[1]), "Idle", {{84, 330}, .46});
  PutFigure(sheet, OutfitOf(page.friends[0]), page.pose, {{212, 414}, .62});
  sheet.Painter().restore();

  // Every seventh page has the stain of a coffee cup.
  if (number % 7 == 2) sheet.Line(Ellipse(560, 66, 52, 50), WithAlpha("#8a5a30", .45), 9);
  sheet.Line(RoundedBox(2, 2, kWidth - 4, kHeight - 4, 10), kInk, 4);
  return sheet.Take();
}

}  // namespace

void AddJournal(Catalogue& catalogue) {
  for (size_t number = 0; number < std::size(kPages); ++number) {
    const QString name = QString("Journal/Page_%1").arg(number + 1, 2, 10, QChar('0'));
    catalogue.push_back(
        {.name = name, .family = name, .draw = [number] { return DrawPage(number); }, .trim = false});
  }
}

}  // namespace Tessera::Art
