// Images on their way into a texture. Pixels lie there as they do in the window, if the graphics card can: a
// processor that has to draw by itself copies them then, instead of taking each apart.
#pragma once

#include <QImage>
#include <QPoint>
#include <QSize>
#include <vector>

class QRhi;
class QRhiResourceUpdateBatch;
class QRhiTexture;

namespace Tessera {

struct ImageArrival {
  QPoint place;
  QImage image;
};

QRhiTexture* NewTexture(QRhi& rhi, QSize size);
void Bring(const std::vector<ImageArrival>& arrivals, QRhiTexture& texture, QRhiResourceUpdateBatch& updates);

}  // namespace Tessera
