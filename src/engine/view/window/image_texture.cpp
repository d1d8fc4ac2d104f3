#include "engine/view/window/image_texture.h"

#include <QRect>
#include <algorithm>
#include <utility>
#include <vector>

#include "engine/qt_private/texture.h"

namespace Tessera {

namespace {

constexpr QSize kCommonSize(2048, 1024);

// One texture with one or many images.
class Sheet {
 public:
  explicit Sheet(QSize size) : size_(size), areas_(size) {}

  // Adds the image and returns its place, which is empty if there is no room left.
  QRect Add(const QImage& image) {
    const QRect place = areas_.Take(image.size());
    if (!place.isEmpty()) arrivals_.push_back({place.topLeft(), image});
    return place;
  }
  void Remove(QRect place) { areas_.Release(place); }

  void Commit(QRhi& rhi, QRhiResourceUpdateBatch& updates) {
    if (!texture_) texture_ = NewTexture(rhi, size_);
    Upload(std::exchange(arrivals_, {}), *texture_, updates);
  }

  QSize Size() const { return size_; }
  QRhiTexture* OnCard() const { return texture_.get(); }

 private:
  QSize size_;
  TextureAreas areas_;
  std::vector<ImageUpload> arrivals_;
  Texture texture_;
};

class ImageTexture final : public QSGTexture {
 public:
  // `place` includes an edge of `edge` pixels on each side, which separates the image from its neighbours.
  ImageTexture(std::shared_ptr<Sheet> sheet, QRect place, int edge, bool hasAlpha)
      : sheet_(std::move(sheet)), place_(place), edge_(edge), hasAlpha_(hasAlpha) {
    setFiltering(Linear);
  }
  ~ImageTexture() override { sheet_->Remove(place_); }

  qint64 comparisonKey() const override { return qint64(sheet_.get()); }
  QRhiTexture* rhiTexture() const override { return sheet_->OnCard(); }
  QSize textureSize() const override { return Image().size(); }
  bool hasAlphaChannel() const override { return hasAlpha_; }
  bool hasMipmaps() const override { return false; }
  bool isAtlasTexture() const override { return sheet_->Size() != place_.size(); }
  QRectF normalizedTextureSubRect() const override {
    const double width = sheet_->Size().width(), height = sheet_->Size().height();
    const QRect image = Image();
    return {image.x() / width, image.y() / height, image.width() / width, image.height() / height};
  }
  void commitTextureOperations(QRhi* rhi, QRhiResourceUpdateBatch* updates) override {
    sheet_->Commit(*rhi, *updates);
  }

 private:
  QRect Image() const { return place_.adjusted(edge_, edge_, -edge_, -edge_); }

  std::shared_ptr<Sheet> sheet_;
  QRect place_;
  int edge_;
  bool hasAlpha_;
};

// Adds a border that repeats the outermost pixels. Without it, smooth scaling would blend in the neighbouring
// image.
QImage WithEdge(const QImage& image) {
  QImage result(image.size() + QSize(2, 2), QImage::Format_ARGB32_Premultiplied);
  const QImage source = image.convertToFormat(result.format());
  for (int y = 0; y < result.height(); ++y) {
    const auto* from =
        reinterpret_cast<const QRgb*>(source.constScanLine(std::clamp(y - 1, 0, source.height() - 1)));
    auto* to = reinterpret_cast<QRgb*>(result.scanLine(y));
    to[0] = from[0];
    std::copy_n(from, source.width(), to + 1);
    to[source.width() + 1] = from[source.width() - 1];
  }
  return result;
}

}  // namespace

std::unique_ptr<QSGTexture> NewImageTexture(const QImage& image, TextureRoom room) {
  if (room == TextureRoom::Common) {
    static std::weak_ptr<Sheet> common;
    std::shared_ptr<Sheet> sheet = common.lock();
    if (!sheet) common = sheet = std::make_shared<Sheet>(kCommonSize);
    const QRect place = sheet->Add(WithEdge(image));
    if (!place.isEmpty()) return std::make_unique<ImageTexture>(sheet, place, 1, image.hasAlphaChannel());
  }
  const auto sheet = std::make_shared<Sheet>(image.size());
  return std::make_unique<ImageTexture>(sheet, sheet->Add(image), 0, image.hasAlphaChannel());
}

}  // namespace Tessera
