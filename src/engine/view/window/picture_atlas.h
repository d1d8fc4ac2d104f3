// The texture of a window from which all sprites are drawn, so that a whole battle takes one draw call.
#pragma once

#include <QQuickWindow>
#include <QSGTexture>
#include <memory>
#include <optional>
#include <vector>

#include "engine/view/atlas_plan.h"

namespace Tessera {

class PictureAtlas final : public QSGTexture {
 public:
  // The window's atlas. Every item that draws from it asks for it and writes its sprites anew in each frame
  // of the game, because pictures may have moved since the last one.
  static PictureAtlas& Of(QQuickWindow& window);

  PictureAtlas();
  ~PictureAtlas() override;

  // The pixels from which the picture is drawn; it is copied there if need be. Nothing when there is no room.
  std::optional<QRect> PlaceOf(const Picture& picture);
  // After that: throws out all pictures, so that the sprites can be written again. False when it's no use.
  bool MakeRoom();

  qint64 comparisonKey() const override { return qint64(this); }
  QRhiTexture* rhiTexture() const override { return texture_.get(); }
  QSize textureSize() const override { return {plan_.Width(), plan_.Height()}; }
  bool hasAlphaChannel() const override { return true; }
  bool hasMipmaps() const override { return false; }
  void commitTextureOperations(QRhi* rhi, QRhiResourceUpdateBatch* updates) override;

 private:
  void StartFrame(int64_t frame);

  struct Upload {
    QPoint place;
    QImage image;
  };
  AtlasPlan plan_{2048};
  int64_t frame_ = -1;
  std::unique_ptr<QRhiTexture> texture_;
  std::vector<Upload> uploads_;
};

}  // namespace Tessera
