// The guardians. To reach a class, the hero has to beat its guardian, who wears the costume of the class in
// other colours, with another face and another hat.
#include "art/hero/pieces.h"

namespace Tessera::Art {

namespace {

constexpr double kPosterScale = 1.5;
constexpr int kPosterSize = 560;

// A guardian's own features. The armour and the boots come from the costume of the class.
struct Person {
  QColor skin, eye;
  Lashes lashes;
  PaintPiece hair;
  QColor hairColour;
  PaintPiece hat, glasses;
  QColor main, trim, second, backColour;
  PaintPiece back, halo;
  int weapon;  // number of the weapon look, as in MonsterSTO.json
};

const Person kGuardians[] = {
    // Pell the Gatekeeper
    {"#ffd9b8", "#5a6a8a", Lashes::Bold, ShortHair, "#e8e4f0", TopHat, nullptr, "#6a7ab0", "#ffc83a",
     "#4a3a5a", "#8a3a4a", Cape, nullptr, 9},
    // Captain Rook
    {"#f3bd92", "#3a8a4a", Lashes::Sharp, HairUnderHat, "#3a2a3a", PirateHat, EyePatch, "#3f7a4a", "#ffc83a",
     "#8a5a3a", "#2f5a3a", Cape, nullptr, 10},
    // Lea of the Thorns
    {"#ffd9b8", "#e0489a", Lashes::Long, Bunches, "#5ac07a", CatEars, FaceMask, "#4a3a6a", "#5ae08a",
     "#2f2444", "#e0489a", Scarf, nullptr, 6},
    // Brother Ash
    {"#e8d4cc", "#8a8494", Lashes::Bold, ShortHair, "#5a5464", RangerHood, nullptr, "#8a8494", "#ff7a3a",
     "#d8d0dc", "#5a5464", Cape, Halo, 11},
    // Isolde the Silver
    {"#ffe4d0", "#4a9ae8", Lashes::Long, LongHair, "#dfe8fa", WingedHelmet, nullptr, "#c8d4ec", "#6ab8ff",
     "#ffffff", "#4a7ad8", RoyalCape, nullptr, 16},
    // Duke Varo
    {"#ffdcc0", "#b03a5a", Lashes::Sharp, ShortHair, "#8a5a4a", KingsCrown, RoundGlasses, "#8a2f5a",
     "#ffc83a", "#f4ecf8", "#6a2444", RoyalCape, nullptr, 14},
    // Mirel the Seer
    {"#f0c8a0", "#b06af0", Lashes::Long, LongHair, "#f0a0d0", PharaohCloth, nullptr, "#f8e8c8", "#b06af0",
     "#ffffff", "#8a4ad0", RoyalCape, SunDisc, 11},
    // Marshal Bran
    {"#f0b890", "#e08a2a", Lashes::Sharp, HairUnderHat, "#e0e0ea", SamuraiHelmet, nullptr, "#3a5a48",
     "#ffb03a", "#c8d0b8", "#a83a2a", Cape, nullptr, 12},
    // Queen Sable
    {"#f4dcec", "#e03a4a", Lashes::Long, LongHair, "#2a2034", DragonHorns, nullptr, "#3a2a48", "#ff5a6a",
     "#c8a0d8", "#5a2a5a", BatWings, nullptr, 15},
    // Eon the Starborn
    {"#b8dcff", "#ffe04a", Lashes::Bold, WildHair, "#5ae0f0", IceCrown, nullptr, "#4a3aa8", "#8af0ff",
     "#e8f4ff", "#b8f0ff", FairyWings, Halo, 13},
};

Outfit Dress(const Person& person, const Outfit& clothes) {
  Outfit outfit = clothes;
  outfit.skin = person.skin;
  outfit.eye = person.eye;
  outfit.lashes = person.lashes;
  outfit.hair = person.hair;
  outfit.hairColour = person.hairColour;
  outfit.hat = person.hat;
  outfit.glasses = person.glasses;
  outfit.main = person.main;
  outfit.trim = person.trim;
  outfit.second = person.second;
  outfit.back = person.back;
  outfit.backColour = person.backColour;
  outfit.halo = person.halo;
  outfit.tail = nullptr;
  outfit.weapon = WeaponSkin(person.weapon);
  return outfit;
}

// Adds a large picture of the whole figure, which stands on the lower edge of a square.
void AddPoster(Catalogue& catalogue, const QString& name, const Outfit& outfit) {
  const auto draw = [outfit] {
    const QImage posed = PosedFigure(outfit, "Idle", kPosterScale);
    const QImage fitted =
        posed.copy(VisibleArea(posed))
            .scaled(kPosterSize, kPosterSize, Qt::KeepAspectRatio, Qt::SmoothTransformation);
    QImage square(kPosterSize, kPosterSize, QImage::Format_ARGB32_Premultiplied);
    square.fill(Qt::transparent);
    QPainter(&square).drawImage((kPosterSize - fitted.width()) / 2, kPosterSize - fitted.height(), fitted);
    return square;
  };
  catalogue.push_back({name, name, draw, Point(kPosterSize, kPosterSize) / 2, 1, {}, false});
}

}  // namespace

void AddGuardians(Catalogue& catalogue) {
  for (int grade = 1; grade <= int(std::size(kGuardians)); ++grade) {
    const QString number = QString::number(grade);
    Outfit reached = ClassOutfit(grade);
    const Outfit guardian = Dress(kGuardians[grade - 1], reached);
    AddFigure(catalogue, "Skin/Guardian_" + number, guardian);
    AddPortrait(catalogue, "Portrait/Guardian_" + number, "Icons_Portrait", guardian);
    AddPoster(catalogue, "Class/Guardian_" + number, guardian);
    // The hero in the costume of the class, which he gets for beating the guardian.
    reached.weapon = HeroOutfit().weapon;
    AddPoster(catalogue, "Class/Hero_" + number, reached);
  }
}

}  // namespace Tessera::Art
