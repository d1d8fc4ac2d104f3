#include "engine/canvas/window/picture_node.h"

#include <QSGMaterialShader>
#include <cstring>
#include <utility>

namespace Tessera {

namespace {

class PictureShader final : public QSGMaterialShader {
 public:
  PictureShader() {
    setShaderFileName(VertexStage, ":/canvas/picture.vert.qsb");
    setShaderFileName(FragmentStage, ":/canvas/picture.frag.qsb");
    setFlag(UpdatesGraphicsPipelineState);
  }

  bool updateGraphicsPipelineState(RenderState&, GraphicsPipelineState* pipeline, QSGMaterial* material,
                                   QSGMaterial*) override {
    const bool isMixed = material->flags() & QSGMaterial::Blending;
    return std::exchange(pipeline->blendEnable, isMixed) != isMixed;
  }

  bool updateUniformData(RenderState& state, QSGMaterial*, QSGMaterial*) override {
    char* data = state.uniformData()->data();
    if (state.isMatrixDirty()) std::memcpy(data, state.combinedMatrix().constData(), 64);
    const float opacity = state.opacity();
    if (state.isOpacityDirty()) std::memcpy(data + 64, &opacity, 4);
    return state.isMatrixDirty() || state.isOpacityDirty();
  }

  void updateSampledImage(RenderState& state, int, QSGTexture** texture, QSGMaterial* material,
                          QSGMaterial*) override {
    *texture = static_cast<PictureMaterial*>(material)->texture.get();
    (*texture)->commitTextureOperations(state.rhi(), state.resourceUpdateBatch());
  }
};

const QSGGeometry::AttributeSet& Corners() {
  static const QSGGeometry::Attribute attributes[] = {
      QSGGeometry::Attribute::create(0, 2, QSGGeometry::FloatType, true),
      QSGGeometry::Attribute::create(1, 2, QSGGeometry::FloatType),
      QSGGeometry::Attribute::create(2, 4, QSGGeometry::UnsignedByteType),
  };
  static const QSGGeometry::AttributeSet set{3, sizeof(PictureCorner), attributes};
  return set;
}

}  // namespace

void AddRectangle(std::vector<PictureCorner>& corners, const PictureCorner& topLeft,
                  const PictureCorner& bottomRight) {
  PictureCorner topRight = topLeft, bottomLeft = bottomRight;
  std::swap(topRight.x, bottomLeft.x);
  std::swap(topRight.u, bottomLeft.u);
  corners.insert(corners.end(), {topLeft, topRight, bottomLeft, bottomLeft, topRight, bottomRight});
}

QSGMaterialType* PictureMaterial::type() const {
  static QSGMaterialType type;
  return &type;
}

QSGMaterialShader* PictureMaterial::createShader(QSGRendererInterface::RenderMode) const {
  return new PictureShader;
}

int PictureMaterial::compare(const QSGMaterial* other) const {
  // Pictures in the window's common texture are equal, so that they can share a draw call.
  const qint64 own = texture->comparisonKey();
  const qint64 others = static_cast<const PictureMaterial*>(other)->texture->comparisonKey();
  return own == others ? 0 : own < others ? -1 : 1;
}

PictureNode::PictureNode(bool isOpaque) : geometry_(Corners(), 0), material_(isOpaque) {
  geometry_.setDrawingMode(QSGGeometry::DrawTriangles);
  setGeometry(&geometry_);
  setMaterial(&material_);
}

void PictureNode::Set(std::shared_ptr<QSGTexture> texture, QRect part,
                      const std::vector<PictureCorner>& corners) {
  const QRectF place = texture->normalizedTextureSubRect();
  geometry_.allocate(int(corners.size()));
  auto* to = static_cast<PictureCorner*>(geometry_.vertexData());
  for (PictureCorner corner : corners) {
    corner.u = float(place.x() + (corner.u - part.x()) / part.width() * place.width());
    corner.v = float(place.y() + (corner.v - part.y()) / part.height() * place.height());
    *to++ = corner;
  }
  material_.texture = std::move(texture);
  markDirty(DirtyGeometry | DirtyMaterial);
}

}  // namespace Tessera
