#include "engine/view/window/sprite_node.h"

#include <QSGMaterial>
#include <algorithm>
#include <cmath>
#include <cstring>
#include <span>
#include <utility>

namespace Tessera {

namespace {

constexpr size_t kMaxSprites = 16000;  // 16-bit indices allow only slightly more

// The attributes of a corner. The shader for plain sprites doesn't have the last one, `white`.
const QSGGeometry::AttributeSet& CornerLayout(bool isWhite) {
  static const QSGGeometry::Attribute attributes[] = {
      QSGGeometry::Attribute::createWithAttributeType(0, 2, QSGGeometry::FloatType,
                                                      QSGGeometry::PositionAttribute),
      QSGGeometry::Attribute::createWithAttributeType(1, 2, QSGGeometry::FloatType,
                                                      QSGGeometry::TexCoordAttribute),
      QSGGeometry::Attribute::createWithAttributeType(2, 4, QSGGeometry::UnsignedByteType,
                                                      QSGGeometry::ColorAttribute),
      QSGGeometry::Attribute::createWithAttributeType(3, 4, QSGGeometry::UnsignedByteType,
                                                      QSGGeometry::UnknownAttribute)};
  static const QSGGeometry::AttributeSet plain{3, sizeof(SpriteCorner), attributes},
      white{4, sizeof(SpriteCorner), attributes};
  return isWhite ? white : plain;
}

class SpriteMaterial : public QSGMaterial {
 public:
  explicit SpriteMaterial(bool isWhite) : isWhite(isWhite) { setFlag(Blending); }
  QSGMaterialType* type() const override {
    static QSGMaterialType plain, white;
    return isWhite ? &white : &plain;
  }
  QSGMaterialShader* createShader(QSGRendererInterface::RenderMode) const override;

  const bool isWhite;
  std::shared_ptr<AtlasTexture> texture;
};

// Sprites that are turning white need a shader of their own. Runs without such sprites use the shader for the
// pictures of screens, which is faster where the CPU has to draw.
class SpriteShader : public QSGMaterialShader {
 public:
  explicit SpriteShader(bool isWhite) {
    setShaderFileName(VertexStage, isWhite ? ":/view/sprites.vert.qsb" : ":/canvas/picture.vert.qsb");
    setShaderFileName(FragmentStage, isWhite ? ":/view/sprites.frag.qsb" : ":/canvas/picture.frag.qsb");
  }

  bool updateUniformData(RenderState& state, QSGMaterial*, QSGMaterial*) override {
    char* data = state.uniformData()->data();
    if (state.isMatrixDirty()) std::memcpy(data, state.combinedMatrix().constData(), 64);
    const float opacity = state.opacity();
    if (state.isOpacityDirty()) std::memcpy(data + 64, &opacity, sizeof opacity);
    return state.isMatrixDirty() || state.isOpacityDirty();
  }

  void updateSampledImage(RenderState& state, int, QSGTexture** texture, QSGMaterial* material,
                          QSGMaterial*) override {
    *texture = static_cast<SpriteMaterial*>(material)->texture.get();
    (*texture)->commitTextureOperations(state.rhi(), state.resourceUpdateBatch());
  }
};

QSGMaterialShader* SpriteMaterial::createShader(QSGRendererInterface::RenderMode) const {
  return new SpriteShader(isWhite);
}

uchar Byte(double share) {
  return uchar(std::clamp(share, 0., 1.) * 255 + .5);
}

// Writes the sprite's corners in the order upper left, upper right, lower left and lower right of its
// picture.
void WriteSprite(const Sprite& sprite, const QRectF& place, SpriteCorner* corners) {
  const Picture& picture = *sprite.picture;
  const double alpha = sprite.tint.alpha;
  for (int i = 0; i < 4; ++i) {
    const bool isRight = i & 1, isLow = i & 2;
    const Vec2 at = sprite.place({((isRight ? picture.width : 0) - picture.originX) / picture.scale,
                                  ((isLow ? picture.height : 0) - picture.originY) / picture.scale});
    corners[i] = {float(at.x),
                  float(at.y),
                  float(isRight ? place.right() : place.left()),
                  float(isLow ? place.bottom() : place.top()),
                  Byte(sprite.tint.red * alpha),
                  Byte(sprite.tint.green * alpha),
                  Byte(sprite.tint.blue * alpha),
                  sprite.isLight ? uchar(0) : Byte(alpha),
                  Byte(sprite.white)};
  }
}

// Returns the end of the white sprites at the beginning of `corners`. A few plain sprites between them are
// included, because a run of their own, with its own buffers, would cost more.
long EndOfWhite(std::span<const SpriteCorner> corners) {
  constexpr size_t kMinPlainRun = 24 * 4;
  size_t end = 0;
  for (size_t i = 0; i < corners.size() && i - end < kMinPlainRun; ++i)
    if (corners[i].white > 0) end = i + 1;
  return long(end);
}

// Returns the canvas pixels per pixel of the picture, in the direction in which it is enlarged more.
double SizeOf(const Sprite& sprite) {
  const Affine& place = sprite.place;
  return std::max(std::hypot(place.xx, place.yx), std::hypot(place.xy, place.yy)) / sprite.picture->scale;
}

}  // namespace

void WriteSprites(const SpriteList& sprites, double scale, PictureAtlas& atlas,
                  std::vector<SpriteCorner>& corners) {
  corners.clear();
  for (const auto* list : sprites.Lists()) {
    for (const Sprite& sprite : *list) {
      if (corners.size() == kMaxSprites * 4) return;
      const double size = SizeOf(sprite) * scale;
      if (sprite.tint.alpha <= 0) {
        atlas.Expect(*sprite.picture, size);
        continue;
      }
      const std::optional<QRectF> place = atlas.PlaceOf(*sprite.picture, size);
      if (!place) continue;
      corners.resize(corners.size() + 4);
      WriteSprite(sprite, *place, &corners[corners.size() - 4]);
    }
  }
}

class SpriteNode::Run final : public QSGGeometryNode {
 public:
  // Starts with one invisible sprite: the texture is created when something is first drawn with it. That
  // should happen in the window's first frame, not in the middle of the game.
  explicit Run(bool isWhite)
      : geometry_(CornerLayout(isWhite), 4, 6, QSGGeometry::UnsignedShortType), material_(isWhite) {
    std::fill_n(geometry_.indexDataAsUShort(), 6, 0);
    geometry_.setDrawingMode(QSGGeometry::DrawTriangles);
    geometry_.setVertexDataPattern(QSGGeometry::StreamPattern);
    setGeometry(&geometry_);
    setMaterial(&material_);
  }

  void Show(std::span<const SpriteCorner> corners, const std::shared_ptr<AtlasTexture>& texture) {
    material_.texture = texture;
    if (corners.empty() && std::exchange(isEmpty_, true)) return;
    isEmpty_ = corners.empty();
    const size_t sprites = corners.size() / 4;
    // The buffers never shrink. Unused corners are all at one point, where they draw nothing.
    if (size_t(geometry_.vertexCount()) < corners.size()) {
      const int room = int(std::min(sprites + sprites / 4, kMaxSprites));
      geometry_.allocate(room * 4, room * 6);
      quint16* indices = geometry_.indexDataAsUShort();
      constexpr int kTriangles[] = {0, 1, 2, 2, 1, 3};
      for (int i = 0; i < room * 6; ++i) indices[i] = quint16(i / 6 * 4 + kTriangles[i % 6]);
      geometry_.markIndexDataDirty();
    }
    auto* vertices = static_cast<SpriteCorner*>(geometry_.vertexData());
    std::fill(std::ranges::copy(corners, vertices).out, vertices + geometry_.vertexCount(), SpriteCorner{});
    geometry_.markVertexDataDirty();
    markDirty(DirtyGeometry);
  }

 private:
  QSGGeometry geometry_;
  SpriteMaterial material_;
  bool isEmpty_ = false;
};

SpriteNode::SpriteNode() {
  appendChildNode(runs_.emplace_back(new Run(false)));
}

void SpriteNode::Show(const std::vector<SpriteCorner>& corners,
                      const std::shared_ptr<AtlasTexture>& texture) {
  auto from = corners.begin();
  for (size_t i = 0; i < runs_.size() || from != corners.end(); ++i) {
    const bool isWhite = i % 2 == 1;
    if (i == runs_.size()) appendChildNode(runs_.emplace_back(new Run(isWhite)));
    const auto to = isWhite ? from + EndOfWhite({from, corners.end()})
                            : std::find_if(from, corners.end(),
                                           [](const SpriteCorner& corner) { return corner.white > 0; });
    runs_[i]->Show({from, to}, texture);
    from = to;
  }
}

}  // namespace Tessera
