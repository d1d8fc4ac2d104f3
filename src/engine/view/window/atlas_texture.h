// The pixels of a PictureAtlas on the graphics card. Use it only in the render thread, except for its Change.
#pragma once

#include <QSGTexture>
#include <utility>
#include <vector>

#include "engine/qt_private/texture.h"
#include "engine/view/atlas_plan.h"

namespace Tessera {

class AtlasTexture final : public QSGTexture {
 public:
  // Changes to the texture since the last frame. If `size` isn't empty, the texture gets this size, and only
  // the pictures in `moves` are kept, at their new places. Then `arrivals` are added.
  struct Change {
    QSize size;
    std::vector<AtlasPlan::Move> moves;
    std::vector<ImageUpload> arrivals;

    void Upload(ImageUpload arrival);
    // Merges later changes into this one.
    void Add(Change next);
  };

  AtlasTexture();
  // Applies the change before the next frame is drawn.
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
