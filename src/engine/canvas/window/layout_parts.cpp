#include "engine/canvas/window/layout_parts.h"

#include "engine/canvas/ui_base.h"
#include "engine/canvas/window/item_view.h"
#include "engine/canvas/window/picture_item.h"
#include "engine/canvas/window/text_item.h"
#include "engine/canvas/window/touch_items.h"
#include "engine/qt_private/drawing.h"
#include "engine/qt_private/input_items.h"
#include "engine/scene_object.h"

namespace Tessera {

namespace {

using Adding = std::function<void(SceneObject&)>;

Adding TextOf(const TextItem& item) {
  return [text = item.Text().toStdString(), colour = FromQt(item.Tint()),
          isPlain = item.IsPlain()](SceneObject& object) {
    Text& added = isPlain ? object.Add<PlainText>() : object.Add<Text>();
    added.Set(text);
    added.SetColour(colour);
  };
}

Adding ImageOf(const PictureItem& item) {
  return [picture = item.Name().toStdString(), colour = FromQt(item.Tint()),
          fill = item.Fill()](SceneObject& object) {
    auto& added = object.Add<Image>();
    added.Set(picture);
    added.SetColour(colour);
    added.SetFill(fill);
  };
}

Adding SliderOf(const SliderItem& item) {
  return [hasSteps = item.wholeSteps, lowest = item.lowest, highest = item.highest,
          value = item.Value()](SceneObject& object) {
    auto& added = object.Add<Slider>();
    added.SetWholeSteps(hasSteps);
    added.SetRange(lowest, highest);
    added.Set(value);
  };
}

Adding InputOf(const TextFieldItem& item) {
  return [text = item.Text().toStdString(), limit = item.Limit()](SceneObject& object) {
    auto& added = object.Add<InputField>();
    added.Set(text);
    added.SetLimit(limit);
  };
}

Adding WidgetsOf(QQuickItem& item) {
  std::vector<Adding> all;
  if (const auto* text = qobject_cast<TextItem*>(&item)) all.push_back(TextOf(*text));
  if (const auto* picture = qobject_cast<PictureItem*>(&item)) all.push_back(ImageOf(*picture));
  if (const auto* button = qobject_cast<ButtonItem*>(&item))
    all.push_back([isInteractable = button->IsInteractable()](SceneObject& object) {
      object.Add<Button>().SetInteractable(isInteractable);
    });
  if (const auto* slider = qobject_cast<SliderItem*>(&item)) all.push_back(SliderOf(*slider));
  if (ScrollItem(&item)) all.push_back([](SceneObject& object) { object.Add<ScrollView>(); });
  if (const TextFieldItem input(&item); input) all.push_back(InputOf(input));
  return [all = std::move(all)](SceneObject& object) {
    for (const Adding& add : all) add(object);
  };
}

// Calls `visit` with every named item below `item` and with the index of its nearest named ancestor.
template <class Visit>
void VisitNamed(QQuickItem& item, size_t parent, size_t& count, const Visit& visit) {
  for (QQuickItem* child : item.childItems()) {
    const bool isNamed = !child->objectName().isEmpty();
    if (isNamed) visit(*child, parent);
    VisitNamed(*child, isNamed ? count++ : parent, count, visit);
  }
}

}  // namespace

std::vector<LayoutPart> ReadParts(QQuickItem& layout) {
  std::vector<LayoutPart> parts;
  const auto add = [&parts](QQuickItem& item, size_t parent) {
    parts.push_back({item.objectName().toStdString(), parent, IsSetVisible(item), WidgetsOf(item)});
  };
  add(layout, 0);
  size_t count = 1;
  VisitNamed(layout, 0, count, add);
  return parts;
}

std::vector<QQuickItem*> ItemsOfParts(QQuickItem& layout) {
  std::vector<QQuickItem*> items{&layout};
  size_t count = 1;
  VisitNamed(layout, 0, count, [&items](QQuickItem& item, size_t) { items.push_back(&item); });
  return items;
}

}  // namespace Tessera
