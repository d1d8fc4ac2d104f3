// The pixels of a PictureAtlas on the graphics card. Belongs to the thread that draws.
#pragma once

#include <QSGTexture>
#include <utility>
#include <vector>

#include "engine/qt_private/texture.h"
#include "engine/view/atlas_plan.h"

namespace Tessera {

class AtlasTexture final : public QSGTexture {
 public:
  // What has happened to the texture since the last picture, in this order: it became an empty one of `size`
  // to which some pictures moved, and others came.
  struct Change {
    QSize size;  // empty when it stayed the same one
    std::vector<AtlasPlan::Move> moves;
    std::vector<ImageArrival> arrivals;

    void Bring(ImageArrival arrival);
    // Becomes one with what has happened next.
    void Add(Change next);
  };

  AtlasTexture();
  // Carried out before the next picture is drawn.
  void Add(Change change) { change_.Add(std::move(change)); }

  qint64 comparisonKey() const override { return qint64(this); }
  QRhiTexture* rhiTexture() const override { return texture_.get(); }
  QSize textureSize() const override { return size_; }
  bool hasAlphaChannel() const override { return true; }
  bool hasMipmaps() const override { return false; }
  void commitTextureOperations(QRhi* rhi, QRhiResourceUpdateBatch* updates) override;

 private:
  void Move(const Change& change, QRhi& rhi, QRhiResourceUpdateBatch& updates);

  QSize size_;
  Texture texture_;
  Change change_;
};

}  // namespace Tessera
