// Places its children one after another in sibling order: a column, a row, or a grid that wraps. Hidden
// children leave no gap.
#pragma once

#include <QQuickItem>

namespace Tessera {

class SlotParentItem : public QQuickItem {
  Q_OBJECT
  // Children per line. 0 means as many as fit into the width; for a single row, set a large number.
  Q_PROPERTY(int columns MEMBER columns_ NOTIFY Changed)
  Q_PROPERTY(double spacing MEMBER spacing_ NOTIFY Changed)
  Q_PROPERTY(double lineSpacing MEMBER lineSpacing_ NOTIFY Changed)  // negative: the same as `spacing`
  Q_PROPERTY(double padding MEMBER padding_ NOTIFY Changed)
  Q_PROPERTY(bool centred MEMBER isCentred_ NOTIFY Changed)

 public:
  explicit SlotParentItem(QQuickItem* parent = nullptr);
  void LayOut();

 signals:
  void Changed();

 protected:
  void updatePolish() override;
  void geometryChange(const QRectF& now, const QRectF& before) override;
  void itemChange(ItemChange change, const ItemChangeData& data) override;

 private:
  int columns_ = 0;
  double spacing_ = 0;
  double lineSpacing_ = -1;
  double padding_ = 0;
  bool isCentred_ = false;
};

}  // namespace Tessera
