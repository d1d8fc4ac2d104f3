// Shows a picture of the atlas in any tint. A picture with borders is stretched as a nine-patch; others keep
// their proportions, unless `stretched` is set. `fill` is the visible share, for gauges and cool-downs.
#pragma once

#include <QColor>
#include <QQuickItem>
#include <vector>

#include "engine/canvas/window/picture_node.h"
#include "engine/view/picture.h"

namespace Tessera {

class PictureItem : public QQuickItem {
  Q_OBJECT
  Q_PROPERTY(QString picture READ Name WRITE SetName NOTIFY Changed)
  Q_PROPERTY(QColor color READ Tint WRITE SetTint NOTIFY Changed)
  Q_PROPERTY(double fill READ Fill WRITE SetFill NOTIFY FillChanged)
  Q_PROPERTY(FillWay fillWay READ Way WRITE SetWay NOTIFY Changed)
  Q_PROPERTY(bool stretched READ IsStretched WRITE SetStretched NOTIFY Changed)
  // Fits the picture into the item without its transparent margin.
  Q_PROPERTY(bool tight READ IsTight WRITE SetTight NOTIFY Changed)

 public:
  // Fills the picture from the left, from the bottom, or clockwise from the top.
  enum FillWay { Horizontal, Vertical, Radial };
  Q_ENUM(FillWay)

  explicit PictureItem(QQuickItem* parent = nullptr);

  QString Name() const { return name_; }
  void SetName(const QString& name);
  QString ToldName;  // name in the object's Image; the layout may have set another one since
  QColor Tint() const { return tint_; }
  void SetTint(const QColor& tint) { Set(tint_, tint); }
  double Fill() const { return fill_; }
  void SetFill(double fill);
  FillWay Way() const { return fillWay_; }
  void SetWay(FillWay way) { Set(fillWay_, way); }
  bool IsStretched() const { return isStretched_; }
  void SetStretched(bool isStretched) { Set(isStretched_, isStretched); }
  bool IsTight() const { return isTight_; }
  void SetTight(bool isTight) { Set(isTight_, isTight); }
  void SetMirrored(bool isMirrored) { Set(isMirrored_, isMirrored); }
  // Returns false while the picture is loading, and starts loading it if necessary.
  bool IsReady() const;
  // Returns the number of canvas pixels per picture pixel, to find blurry pictures. Returns 1 for
  // nine-patches, which are made to be enlarged, and 0 for stretched pictures and for items that show none.
  double Enlargement() const;

 signals:
  void Changed();
  void FillChanged();  // separate, so that a layout can choose `picture` by `fill` without a binding loop

 protected:
  QSGNode* updatePaintNode(QSGNode* node, UpdatePaintNodeData*) override;
  void geometryChange(const QRectF& now, const QRectF& before) override;
  void itemChange(ItemChange change, const ItemChangeData& data) override;

 private:
  // Calls update() directly. If each of the thousands of items connected its Changed signal to itself
  // instead, the connections would take a lot of memory.
  template <class Value>
  void Set(Value& field, const Value& value) {
    if (field == value) return;
    field = value;
    update();
    emit Changed();
  }
  using Corners = std::vector<PictureCorner>;
  QRectF PlaceOf(const Picture& picture) const;
  double ShownSize() const;  // canvas pixels per picture pixel
  void AddQuad(Corners& corners, const QRectF& to, const QRectF& from) const;
  void AddNinePatch(Corners& corners, const Picture& picture) const;
  void AddSector(Corners& corners, const QRectF& to, const QRectF& from) const;
  PictureCorner CornerAt(double x, double y, double u, double v) const;

  QString name_;
  const Picture* picture_ = nullptr;
  QColor tint_ = Qt::white;
  double fill_ = 1;
  FillWay fillWay_ = Horizontal;
  bool isStretched_ = false;
  bool isTight_ = false;
  bool isMirrored_ = false;
  bool isDrawn_ = false;  // the item is painted and holds a texture
};

}  // namespace Tessera
