// Pictures in the scene graph. Small pictures share one texture, and each corner holds its own tint, so a
// screen full of slots takes few draw calls.
#pragma once

#include <QColor>
#include <QRect>
#include <QSGGeometryNode>
#include <QSGMaterial>
#include <QSGTexture>
#include <memory>
#include <vector>

namespace Tessera {

struct PictureCorner {
  float x, y, u, v;
  unsigned char red, green, blue, alpha;  // premultiplied
};

// Adds two triangles that fill a rectangle.
void AddRectangle(std::vector<PictureCorner>& corners, const PictureCorner& topLeft,
                  const PictureCorner& bottomRight);

class PictureMaterial final : public QSGMaterial {
 public:
  // Opaque pictures are copied instead of blended, which is faster.
  explicit PictureMaterial(bool isOpaque) { setFlag(Blending, !isOpaque); }
  QSGMaterialType* type() const override;
  QSGMaterialShader* createShader(QSGRendererInterface::RenderMode) const override;
  int compare(const QSGMaterial* other) const override;

  std::shared_ptr<QSGTexture> texture;
};

class PictureNode final : public QSGGeometryNode {
 public:
  explicit PictureNode(bool isOpaque = false);
  // Shows triangles. The `u` and `v` of their corners are pixels of an image, such as an atlas page. The
  // texture holds the area `part` of this image.
  void Set(std::shared_ptr<QSGTexture> texture, QRect part, const std::vector<PictureCorner>& corners);
  const std::shared_ptr<QSGTexture>& Texture() const { return material_.texture; }

 private:
  QSGGeometry geometry_;
  PictureMaterial material_;
};

}  // namespace Tessera
