#include "art/monsters/bosses/bosses.h"

#include <vector>

#include "art/monsters/bosses/figures.h"

namespace Tessera::Art {

namespace {

const Boss kBosses[] = {
    {"Emberking",
     {"#d8323a", "#7c1c40", "#ffb84a", "#ffb51f"},
     DrawDragonBack,
     DrawDragonBody,
     DrawDragonHead},
    {"Coilqueen", {"#2f9a5c", "#1c4a5c", "#f0d86a", "#ffd23f"}, DrawCobraTail, DrawCobraBody, DrawCobraHead},
    {"Cinderback",
     {"#8c6a54", "#54404c", "#ff7a2a", "#ffb02e"},
     DrawTortoiseShell,
     DrawTortoiseBody,
     DrawTortoiseHead},
    {"Gravewarden", {"#40386c", "#241c40", "#7affb0", "#7affb0"}, DrawLichCape, DrawLichBody, DrawLichSkull},
    {"Ironwrath",
     {"#5a6078", "#a01c38", "#ffb02e", "#ff5a2a"},
     DrawKnightCape,
     DrawKnightBody,
     DrawKnightHelm},
    {"Tidemaw",
     {"#28689c", "#7a3a8c", "#f0a0b8", "#ffd23f"},
     DrawKrakenArms,
     DrawKrakenBody,
     DrawKrakenGrasp},
    {"Dreadgaze", {"#8c3a8c", "#4a1c54", "#ff7ac0", "#ffb51f"}, DrawGazerWings, DrawGazerBody, DrawGazerEye},
    {"Silkmother",
     {"#3a2c48", "#6c1c44", "#ff3a5a", "#ff4a4a"},
     DrawSpiderLegs,
     DrawSpiderBody,
     DrawSpiderHead},
    {"Rootfather",
     {"#6c4c3c", "#4a7a3a", "#b8e04a", "#c8ff5a"},
     DrawTreantCrown,
     DrawTreantTrunk,
     DrawTreantClaw},
    {"Rimefang", {"#c8dcf4", "#4a6ca8", "#8ce8ff", "#3fb0ff"}, DrawYetiSpines, DrawYetiBody, DrawYetiHead},
    {"Starbane",
     {"#7a44e0", "#2a1866", "#c9a4ff", "#7af4ff"},
     DrawWorldDragonWings,
     DrawWorldDragonBody,
     DrawWorldDragonHead},
};

const QRectF kRoom{-440, -710, 880, 770};
constexpr double kOversampling = 2;
constexpr double kContour = 7;

using Layers = std::vector<void (*)(Sheet&, const Look&)>;

QImage DrawLayers(const Look& look, const Layers& layers) {
  Sheet figure(kRoom);
  for (auto draw : layers) {
    Sheet sheet(kRoom, kOversampling);
    draw(sheet, look);
    figure.Painter().drawImage(kRoom.topLeft(),
                               Resized(Outline(sheet.Take(), kContour * kOversampling), 1 / kOversampling));
  }
  return figure.Take();
}

}  // namespace

void AddBosses(Catalogue& catalogue) {
  for (const Boss& boss : kBosses) {
    const QString name = QString("Monster/") + boss.name;
    auto add = [&](const char* part, const Layers& layers) {
      catalogue.push_back(
          {name + part, name, [&boss, layers] { return DrawLayers(boss.look, layers); }, -kRoom.topLeft()});
    };
    add("", {boss.back, boss.body, boss.front});
    add("/Back", {boss.back});
    add("/Body", {boss.body});
    add("/Front", {boss.front});
  }
}

}  // namespace Tessera::Art
