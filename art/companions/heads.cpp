#include "art/companions/heads.h"

#include "art/companions/fairies.h"
#include "art/companions/partners.h"

namespace Tessera::Art {

namespace {

constexpr double kSize = 96;

}  // namespace

void DrawHeroHead(const Pen& pen) {
  pen.Image(HeadPicture(HeroOutfit()), kSize);
}

void DrawPartnerHead(const Pen& pen, int which) {
  pen.Image(HeadPicture(PartnerOutfit(which)), kSize);
}

void DrawFairyHead(const Pen& pen, int which) {
  pen.Image(FairyHead(which), kSize);
}

void DrawFairyShard(const Pen& pen, int which) {
  const QColor colour = FairyColour(which);
  const Path glass = Silhouette(which % 2 ? "-30,-46! 14,-50! 44,-20! 36,24! 4,48! -40,30! -46,-12!"
                                          : "-10,-50! 34,-40! 46,4! 22,46! -24,42! -46,10! -40,-30!");
  pen.Glow(0, 0, 60, colour, .6);
  pen.Shape(glass, Mix(colour, "#5a4ac8", .3), kBroad);
  pen.Inside(glass, [&](const Pen& inside) {
    DrawFairyHead(inside.At(0, 2, .78), which);
    inside.Flat("-60,-20! -10,-60! 6,-60! -60,0!", WithAlpha(Qt::white, .35));
    inside.Flat("60,10! 60,24! 20,60! 4,60!", WithAlpha(Qt::white, .25));
  });
  pen.Line(glass, Mix(colour, Qt::white, .6), 4.4);
}

}  // namespace Tessera::Art
