// Pieces of atlas pages in the scene graph. Small pictures lie in one texture together and a tint is part of
// the corners, so a screen full of slots takes few draw calls.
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
  // What hides all that lies below it is copied: that takes less than mixing.
  explicit PictureMaterial(bool isOpaque) { setFlag(Blending, !isOpaque); }
  QSGMaterialType* type() const override;
  QSGMaterialShader* createShader(QSGRendererInterface::RenderMode) const override;
  int compare(const QSGMaterial* other) const override;

  std::shared_ptr<QSGTexture> texture;
};

class PictureNode final : public QSGGeometryNode {
 public:
  explicit PictureNode(bool isOpaque = false);
  // Shows triangles whose texture places are pixels of a page, of which the texture holds one part.
  void Set(std::shared_ptr<QSGTexture> texture, QRect part, const std::vector<PictureCorner>& corners);
  const std::shared_ptr<QSGTexture>& Texture() const { return material_.texture; }

 private:
  QSGGeometry geometry_;
  PictureMaterial material_;
};

}  // namespace Tessera
