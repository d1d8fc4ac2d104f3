#include "engine/view/window/sprite_node.h"

#include <QSGMaterial>
#include <cstring>

namespace Tessera {

struct SpriteNode::Corner {
  float x, y, u, v;
  uchar red, green, blue, alpha;
  uchar white, unused[3];
};

namespace {

constexpr size_t kMostSprites = 16000;  // what 16-bit indices reach

const QSGGeometry::AttributeSet& CornerLayout() {
  static const QSGGeometry::Attribute attributes[] = {
      QSGGeometry::Attribute::createWithAttributeType(0, 2, QSGGeometry::FloatType,
                                                      QSGGeometry::PositionAttribute),
      QSGGeometry::Attribute::createWithAttributeType(1, 2, QSGGeometry::FloatType,
                                                      QSGGeometry::TexCoordAttribute),
      QSGGeometry::Attribute::createWithAttributeType(2, 4, QSGGeometry::UnsignedByteType,
                                                      QSGGeometry::ColorAttribute),
      QSGGeometry::Attribute::createWithAttributeType(3, 4, QSGGeometry::UnsignedByteType,
                                                      QSGGeometry::UnknownAttribute)};
  static const QSGGeometry::AttributeSet layout{4, 24, attributes};
  return layout;
}

class SpriteMaterial : public QSGMaterial {
 public:
  explicit SpriteMaterial(PictureAtlas& pictures) : atlas(pictures) { setFlag(Blending); }
  QSGMaterialType* type() const override {
    static QSGMaterialType type;
    return &type;
  }
  QSGMaterialShader* createShader(QSGRendererInterface::RenderMode) const override;

  PictureAtlas& atlas;
};

class SpriteShader : public QSGMaterialShader {
 public:
  SpriteShader() {
    setShaderFileName(VertexStage, ":/view/sprites.vert.qsb");
    setShaderFileName(FragmentStage, ":/view/sprites.frag.qsb");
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
    PictureAtlas& atlas = static_cast<SpriteMaterial*>(material)->atlas;
    atlas.commitTextureOperations(state.rhi(), state.resourceUpdateBatch());
    *texture = &atlas;
  }
};

QSGMaterialShader* SpriteMaterial::createShader(QSGRendererInterface::RenderMode) const {
  return new SpriteShader;
}

uchar Byte(double share) {
  return uchar(std::clamp(share, 0., 1.) * 255 + .5);
}

}  // namespace

SpriteNode::SpriteNode(PictureAtlas& atlas)
    : atlas_(atlas), geometry_(CornerLayout(), 0, 0, QSGGeometry::UnsignedShortType) {
  static_assert(sizeof(Corner) == 24);
  geometry_.setDrawingMode(QSGGeometry::DrawTriangles);
  geometry_.setVertexDataPattern(QSGGeometry::StreamPattern);
  setGeometry(&geometry_);
  setMaterial(new SpriteMaterial(atlas));
  setFlag(OwnsMaterial);
}

void SpriteNode::WriteSprite(const Sprite& sprite, QRect place, Corner* corners) const {
  const Picture& picture = *sprite.picture;
  const QSize size = atlas_.textureSize();
  const double alpha = sprite.tint.alpha;
  for (int i = 0; i < 4; ++i) {
    const bool isRight = i & 1, isLow = i & 2;
    const Vec2 at = sprite.place({((isRight ? picture.width : 0) - picture.originX) / picture.scale,
                                  ((isLow ? picture.height : 0) - picture.originY) / picture.scale});
    corners[i] = {float(at.x),
                  float(at.y),
                  float(place.x() + (isRight ? place.width() : 0)) / float(size.width()),
                  float(place.y() + (isLow ? place.height() : 0)) / float(size.height()),
                  Byte(sprite.tint.red * alpha),
                  Byte(sprite.tint.green * alpha),
                  Byte(sprite.tint.blue * alpha),
                  sprite.isLight ? uchar(0) : Byte(alpha),
                  Byte(sprite.white),
                  {}};
  }
}

void SpriteNode::Show(const SpriteList& sprites) {
  const size_t most = std::min(sprites.ground.size() + sprites.standing.size(), kMostSprites);
  // Room is only ever added; what isn't needed collapses to nothing.
  if (size_t(geometry_.vertexCount()) < most * 4) {
    const int room = int(std::min(most + most / 4, kMostSprites));
    geometry_.allocate(room * 4, room * 6);
  }
  while (!Write(sprites, most) && atlas_.MakeRoom()) continue;
  geometry_.markIndexDataDirty();
  geometry_.markVertexDataDirty();
  markDirty(DirtyGeometry);
}

bool SpriteNode::Write(const SpriteList& sprites, size_t most) {
  auto* corners = static_cast<Corner*>(geometry_.vertexData());
  quint16* indices = geometry_.indexDataAsUShort();
  size_t count = 0;
  bool isWhole = true;
  for (const auto* list : {&sprites.ground, &sprites.standing}) {
    for (const Sprite& sprite : *list) {
      if (count == most || sprite.tint.alpha <= 0) continue;
      const std::optional<QRect> place = atlas_.PlaceOf(*sprite.picture);
      if (!place) {
        isWhole = false;
        continue;
      }
      WriteSprite(sprite, *place, corners + count * 4);
      constexpr int kTriangles[] = {0, 1, 2, 2, 1, 3};
      for (int i = 0; i < 6; ++i) indices[count * 6 + size_t(i)] = quint16(count * 4 + size_t(kTriangles[i]));
      ++count;
    }
  }
  std::fill(indices + count * 6, indices + geometry_.indexCount(), quint16(0));
  return isWhole;
}

}  // namespace Tessera
