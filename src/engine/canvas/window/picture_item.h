// Shows a picture of the atlas by its name: stretched as a nine-patch when it has borders, else kept in its
// proportions, in any tint, and only a part of it when `fill` is below 1.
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
  // Fits what is drawn, without the room around it.
  Q_PROPERTY(bool tight READ IsTight WRITE SetTight NOTIFY Changed)

 public:
  // From the left, from the bottom, or clockwise from the top.
  enum FillWay { Horizontal, Vertical, Radial };
  Q_ENUM(FillWay)

  explicit PictureItem(QQuickItem* parent = nullptr);

  QString Name() const { return name_; }
  void SetName(const QString& name);
  QString ToldName;  // the last that the game gave it; the layout may have changed it since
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
  // Whether its picture can be shown at once; has it read otherwise.
  bool IsReady() const;
  // How much larger than it was drawn it stands on the canvas. Panels and what is stretched are made for it.
  double Enlargement() const;

 signals:
  void Changed();
  void FillChanged();  // by itself, as a gauge chooses its picture by it

 protected:
  QSGNode* updatePaintNode(QSGNode* node, UpdatePaintNodeData*) override;
  void geometryChange(const QRectF& now, const QRectF& before) override;
  void itemChange(ItemChange change, const ItemChangeData& data) override;

 private:
  // Without a connection to itself, of which tens of thousands would take as much memory as the items.
  template <class Value>
  void Set(Value& field, const Value& value) {
    if (field == value) return;
    field = value;
    update();
    emit Changed();
  }
  using Corners = std::vector<PictureCorner>;
  QRectF PlaceOf(const Picture& picture) const;
  double ShownSize() const;  // pixels of the canvas for each of the picture's own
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
  bool isDrawn_ = false;  // and has a texture
};

}  // namespace Tessera
