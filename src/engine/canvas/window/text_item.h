// A label. The painted text is kept as a texture, and painted again only after a change. The text of a hidden
// label is painted once the label is visible.
#pragma once

#include <QColor>
#include <QQuickItem>

#include "engine/canvas/window/text_block.h"

namespace Tessera {

class TextItem : public QQuickItem {
  Q_OBJECT
  Q_PROPERTY(QString text READ Text WRITE SetText NOTIFY TextChanged)
  // Replaces an empty text when a layout is viewed by itself.
  Q_PROPERTY(QString sample MEMBER sample_ NOTIFY Changed)
  Q_PROPERTY(double size MEMBER letterSize_ NOTIFY Changed)
  Q_PROPERTY(bool body MEMBER isBody_ NOTIFY Changed)    // font for longer texts, usually without a contour
  Q_PROPERTY(bool plain MEMBER isPlain_ NOTIFY Changed)  // shows markup as it is
  Q_PROPERTY(QColor color READ Tint WRITE SetTint NOTIFY Changed)
  Q_PROPERTY(QColor lowerColor MEMBER lowerColour_ NOTIFY Changed)
  Q_PROPERTY(QColor contourColor MEMBER contourColour_ NOTIFY Changed)
  Q_PROPERTY(double contour MEMBER contour_ NOTIFY Changed)  // width; if negative, the usual one
  Q_PROPERTY(bool wrap MEMBER isWrapped_ NOTIFY Changed)
  Q_PROPERTY(bool shrink MEMBER isShrinking_ NOTIFY Changed)  // letters shrink to fit, to about half at most
  Q_PROPERTY(Qt::Alignment align MEMBER alignment_ NOTIFY Changed)

 public:
  explicit TextItem(QQuickItem* parent = nullptr);

  QString Text() const { return text_; }
  void SetText(const QString& text);
  QColor Tint() const { return colour_; }
  void SetTint(const QColor& colour);
  QColor ToldTint;  // colour of the object's Text; the layout may have set another one since
  void SetVisibleCharacters(int count);
  bool IsPlain() const { return isPlain_; }
  // Lays out the text if it or its look has changed, so that the implicit size is up to date.
  void LayOut();

  static void ShowSamples(bool isShown) { areSamplesShown_ = isShown; }
  // Device pixels per canvas pixel.
  static void SetPixelScale(double scale) { pixelScale_ = scale; }

 signals:
  void Changed();
  void TextChanged();
  void linkTapped(const QString& name);

 protected:
  void componentComplete() override;
  void updatePolish() override;
  QSGNode* updatePaintNode(QSGNode* node, UpdatePaintNodeData*) override;
  void geometryChange(const QRectF& now, const QRectF& before) override;
  void itemChange(ItemChange change, const ItemChangeData& data) override;
  void mousePressEvent(QMouseEvent* event) override;
  void mouseReleaseEvent(QMouseEvent* event) override;

 private:
  void Renew();
  TextLook Look() const;
  QPointF BlockPlace() const;
  const QString& ShownText() const { return text_.isEmpty() && areSamplesShown_ ? sample_ : text_; }

  QString text_, sample_;
  double letterSize_ = 32;
  bool isBody_ = false, isPlain_ = false, isWrapped_ = false, isShrinking_ = false;
  QColor colour_ = Qt::white, lowerColour_;
  QColor contourColour_;  // if invalid, light letters get a dark contour and dark letters a light one
  double contour_ = -1;
  Qt::Alignment alignment_ = Qt::AlignLeft | Qt::AlignTop;
  int visibleCharacters_ = -1;

  TextBlock block_;
  double shownSize_ = 32;  // letter size after shrinking
  bool isStale_ = true;    // the text or its look has changed since LayOut()
  bool isDrawn_ = false;   // the texture shows the current block
  double drawnScale_ = 0;
  static inline bool areSamplesShown_ = false;
  static inline double pixelScale_ = 1;
};

}  // namespace Tessera
