// Common monsters in the role of stage bosses. Large things or companions distinguish a boss from the common
// monsters of its kind. Like other bosses, they are drawn in three layers. content/motion/bosses.json holds
// the points around which the layers turn.
#include "art/monsters/grown/grown.h"

#include <algorithm>
#include <cmath>

#include "art/monsters/grown/things.h"

namespace Tessera::Art {

namespace {

struct Grown {
  const char* name;
  const char* cloth;  // the colour that the figure's things share
  std::vector<Worn> worn;
  double lift = 0;  // height above the ground
  double scaleX = 1, scaleY = 1, tilt = 0;
};

const std::vector<Grown>& GrownMonsters() {
  static const std::vector<Grown> grown{
      // Bosses of the map Yawning Meadow
      {"Jackgrin", "#8a4a34", {{"Wig", {4, 26}, .98}, {"Hammer", {-16, -10}, .9, -24}}},
      {"Petalhorn",
       "#5a9ce8",
       {{"Mossling", {58, -156}, .86}, {"Mossling", {56, -268}, .66, 4}, {"Mossling", {52, -352}, .48, -6}}},
      {"Buzzbrand", "#e8404a", {{"Clock", {10, 6}, 1.05, 14}}},
      {"Snapbloom", "#c8683c", {{"Pot"}, {"Fork", {-44, 0}, 1, -14}}, 96},
      // Bosses of the map Gossip Wood
      {"Nipfang",
       "#b85a8c",
       {{"Bed"}, {"Nightcap", {0, -8}, 1.1, 0, "#f0a0c0"}, {"Glasses", {0, 0}, 1, 0, "#c89a3a"}},
       76},
      {"Hootenanny", "#ffb82e", {{"Horn", {-196, -108}, .86, -28}, {"Horn", {-44, -108}, -.86, 28}}},
      {"Bristleback", "#5cb84a", {{"Tree", {0, 10}, 1, 8}}},
      {"Scalespear", "#f4f0ff", {{"Quill", {0, -20}, .9, -10}}},
      // Bosses of the map Barefoot Shore
      {"Tidebloom", "#e8504a", {{"HighChair"}}, 186},
      {"Reefclaw", "#f0cc84", {{"Towers", {0, 20}, .95}}},
      {"Deepspike", "#8088a8", {{"Anchor", {-76, -80}, .84, 6}}},
      {"Rusthoard", "#f0e4cc", {{"Mast", {10, 10}, .8}}},
      // Bosses of the map Backtalk Cave
      {"Thornbeard",
       "#f0984a",
       {{"Pickaxe", {12, 34}, .84, -16, "#c4cce0"},
        {"Beard", {18, 6}, .72, -34},
        {"Wickling", {-16, -276}, .46, 0, nullptr, true}},
       62,
       1.15,
       1.15,
       30},
      {"Hexwick", "#f0e4d0", {{"Candles", {0, 70}, 1.35}}},
      {"IronTusk", "#a85a3c", {{"Cart", {0, 0}, .9}}, 92},
      {"CragGolem", "#c88c3a", {{"Horn", {-180, -104}, .95, -70}, {"CragGolem", {80, -150}, -.62}}},
      // Bosses of the map Biscuit Desert
      {"Dunelancer", "#b8643c", {{"HobbyHorse", {-34, 0}, 1.05}}, 16, 1, 1, -6},
      {"SheriffSpine", "#a8643c", {{"WideHat", {0, 0}, 1}, {"Lasso", {0, 0}, 1, 0, "#e8c07a"}}},
      {"Sandhulk", "#e0a050", {{"Biscuit", {14, 50}, 1.15}}},
      {"Duneking",
       "#a83a6c",
       {{"WideHat", {0, 0}, .95, 0, "#8a5a34"},
        {"TopHat", {-6, -70}, .8, -8},
        {"Nightcap", {-14, -164}, .7, -4, "#3f8ae8"}}},
      // Bosses of the map Left-Boot Bog
      {"Brinelight", "#b8543c", {{"Boot", {}, 1.1}}, 134},
      {"Grimroot",
       "#7a5a64",
       {{"Antlers", {0, 0}, .95},
        {"Boot", {-160, -206}, .46, 0, "#b8543c"},
        {"Boot", {-50, -236}, .36, 0, "#e8c83a"},
        {"Boot", {76, -246}, .28, 0, "#5a8ce8"},
        {"Boot", {190, -226}, .22, 0, "#5cb84a"}}},
      {"Nightfang", "#5a7ae0", {{"Nightcap", {0, 0}, 1.1}}},
      {"Mirewarden",
       "#e8c83a",
       {{"WideHat", {0, 6}, .95}, {"Rod", {0, -10}, .92}, {"Boot", {-238, -160}, .42, 0, "#b8543c"}}},
      // Bosses of the map Mitten Pass
      {"Rimestump", "#e8404a", {{"Snowgrump", {0, -158}, .95}}},
      {"Drifthowl", "#e8404a", {{"Mitten", {12, -148}, .95, -44}, {"Mitten", {146, -148}, -.95, 44}}},
      {"Glacierhorn", "#d8a04a", {{"Chimney", {20, 10}, .9, 0, "#a85a3c"}, {"Horn", {-226, -44}, .78, -92}}},
      {"Icebaron",
       "#8cd4f4",
       {{"Parasol", {-64, 64}, .86, 8, "#5a4ab0"}, {"Cart", {}, .86}, {"Spoon", {0, 30}, .7, -16}},
       70},
      // Bosses of the map Nearly Castle
      {"Hoardjaw", "#c8503c", {{"Crane", {20, 10}, .85}}},
      {"Palegourd", "#e8404a", {{"Balloons", {-20, -40}, 1}}},
      {"Hexgourd", "#4a4660", {{"Pot", {}, 1.1}, {"Spoon", {232, -40}, .78, 22}}, 80},
      {"Gloomkin", "#a8643c", {{"Door", {0, 0}, .9}}},
      // Bosses of the map Kettle Mountain
      {"Lavascarab", "#c86a3a", {{"Kettle", {0, 40}, 1.05}}},
      {"Bloodwick", "#ffb02e", {{"Magmalump", {-84, 0}, .72}, {"Magmalump", {84, 0}, .72}}, 104},
      {"Emberwraith", "#e8404a", {{"ChefHat", {0, 0}, 1.1}, {"Pan", {-10, 0}, 1, -20}}},
      {"EmberGolem",
       "#6a4450",
       {{"Chimney", {-64, 10}, .75, -8}, {"Chimney", {40, 10}, .95, 8}, {"Hammer", {-8, -30}, .88, -20}}},
      // Bosses of the map Pillow Isles
      {"Sootflake", "#3a3450", {{"TopHat"}, {"Brush", {0, 0}, .95, -14}}},
      {"DuchessSting", "#8a5ae0", {{"Parasol", {-14, 10}, .98, 4}}},
      {"ProfessorGloom", "#b83a4a", {{"Books"}, {"Glasses", {0, 0}, 1.2, 0, "#ffc93c"}}, 150},
      {"RoyalHoardjaw", "#e86a9c", {{"Pillows"}, {"Fork", {-24, 30}, .72, -16}}, 146},
  };
  return grown;
}

const QRectF kRoom{-420, -640, 840, 680};
// Parts are drawn before they are lifted and tilted, and until then may reach below the ground.
const QRectF kPartRoom{-420, -640, 840, 800};
// Pixels per unit in the pictures for battles: there, a unit covers about two pixels of the screen.
constexpr double kBattleScale = 2;
constexpr double kContour = 3.4;

enum class Layer { Back, Body, Front };

bool Wears(const Grown& grown, Point Places::*place) {
  return std::ranges::any_of(grown.worn, [place](const Worn& worn) {
    const Thing* thing = FindThing(worn.name);
    return thing && thing->at == place;
  });
}

bool IsBehind(const Worn& worn) {
  const Thing* thing = FindThing(worn.name);
  return thing ? thing->isBehind : !worn.isInFront;
}

// The layer with which a thing moves. Things that stand on the ground or cover the face move with the body.
Layer LayerOf(const Grown& grown, size_t number) {
  const Worn& worn = grown.worn[number];
  const Thing* thing = FindThing(worn.name);
  if (!thing) return worn.isInFront ? Layer::Front : grown.lift > 0 ? Layer::Body : Layer::Back;
  // A thing on the ground that is shifted up or down is attached to the previous thing, if any.
  if (!thing->at) return worn.shift.y() && number > 0 ? LayerOf(grown, number - 1) : Layer::Body;
  if (thing->at == &Places::face || thing->at == &Places::chin) return Layer::Body;
  // If the figure also has a tool, the hat must not swing with it.
  if (thing->at == &Places::head && Wears(grown, &Places::hand)) return Layer::Body;
  return thing->isBehind ? Layer::Back : Layer::Front;
}

// Placement of a part in the figure. Each part is first painted as a picture of its own, because Sheet::Shape
// can't paint through a rotated or scaled painter.
struct Placement {
  Point at;
  double degrees = 0, scaleX = 1, scaleY = 1;
};

template <class Draw>
void Add(Sheet& figure, const Placement& placement, Draw draw) {
  Sheet sheet(kPartRoom, figure.Scale());
  draw(sheet);
  const double contour = kContour * figure.Scale() / std::sqrt(std::abs(placement.scaleX * placement.scaleY));
  const QImage picture = Outline(sheet.Take(), contour);
  QPainter& painter = figure.Painter();
  painter.save();
  painter.translate(placement.at);
  painter.rotate(placement.degrees);
  painter.scale(placement.scaleX, placement.scaleY);
  painter.drawImage(kPartRoom, picture);
  painter.restore();
}

QImage DrawGrown(const Grown& grown, const std::vector<Layer>& layers, double scale) {
  const QString name(grown.name);
  const Monster& monster = CommonMonster(name);
  const Placement placement{{0, -grown.lift}, grown.tilt, grown.scaleX, grown.scaleY};
  Sheet figure(kRoom, scale);
  const auto wear = [&](Layer layer, bool isBehind) {
    for (size_t i = 0; i < grown.worn.size(); ++i) {
      const Worn& worn = grown.worn[i];
      if (LayerOf(grown, i) != layer || IsBehind(worn) != isBehind) continue;
      if (const Thing* thing = FindThing(worn.name))
        Add(figure, thing->at ? placement : Placement(),
            [&](Sheet& sheet) { DrawThing(sheet, worn, monster.species.places, grown.cloth); });
      else
        Add(figure, {worn.shift, worn.degrees, worn.scale, std::abs(worn.scale)},
            [&](Sheet& sheet) { DrawFigure(sheet, CommonMonster(worn.name)); });
    }
  };
  for (const Layer layer : layers) {
    wear(layer, true);
    if (layer == Layer::Body)
      Add(figure, placement, [&](Sheet& sheet) {
        DrawFigure(sheet, monster, !Wears(grown, &Places::head), !Wears(grown, &Places::hand));
      });
    wear(layer, false);
  }
  return figure.Take();
}

}  // namespace

void AddGrownMonsters(Catalogue& catalogue) {
  for (const Grown& grown : GrownMonsters()) {
    const QString name = QString("Monster/%1/Grown").arg(grown.name);
    const auto add = [&](const char* part, const std::vector<Layer>& layers, double scale) {
      catalogue.push_back({name + part, name,
                           [&grown, layers, scale] { return DrawGrown(grown, layers, scale); },
                           -kRoom.topLeft() * scale, scale});
    };
    // The whole figure is for screens, the layers are for battles.
    add("", {Layer::Back, Layer::Body, Layer::Front}, 1);
    add("/Back", {Layer::Back}, kBattleScale);
    add("/Body", {Layer::Body}, kBattleScale);
    add("/Front", {Layer::Front}, kBattleScale);
  }
}

bool HasGrownForm(const QString& monster) {
  return std::ranges::any_of(GrownMonsters(), [&](const Grown& grown) { return monster == grown.name; });
}

}  // namespace Tessera::Art
