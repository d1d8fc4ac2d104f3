#include "engine/canvas/ui_base.h"

#include "engine/canvas/layouts.h"
#include "engine/log.h"
#include "engine/scene_object.h"

namespace Tessera {

template <class Widget>
Widget& WidgetDic<Widget>::Missing(std::string_view name) {
  if (screen_->View()) LogError("the layout of " + screen_->Name() + " has no " + std::string(name));
  SceneObject& object = SceneObject::Create(name, screen_);
  if constexpr (std::is_same_v<Widget, SceneObject>) {
    Add(name, object);
    return object;
  } else {
    Widget& widget = object.Add<Widget>();
    Add(name, widget);
    return widget;
  }
}

template class WidgetDic<SceneObject>;
template class WidgetDic<Button>;
template class WidgetDic<Text>;
template class WidgetDic<Image>;

void UIBase::OnAwake() {
  screen_ = &Object();
  IsOpen = Object().IsActive();
  auto collect = [this](auto& self, SceneObject& object) -> void {
    const std::string& name = object.Name();
    if (auto* button = object.Get<Button>()) ButtonUIDic.Add(name, *button);
    if (name.starts_with("Set_")) {
      if (auto* plain = object.Get<PlainText>()) {
        TextLegacyUIDic.Add(name, *plain);
      } else if (auto* text = object.Get<Text>()) {
        TextUIDic.Add(name, *text);
      }
      if (auto* image = object.Get<Image>()) ImageUIic.Add(name, *image);
    }
    if (name.starts_with("Window_")) WindowUIDic.Add(name, object);
    if (name.starts_with("Tab_Content_")) TabContentUIDic.Add(name, object);
    if (name.starts_with("Get_")) GetObjectUIDic.Add(name, object);
    if (name.starts_with("Slot_Content_")) SlotContentUIDic.Add(name, object);
    for (SceneObject* child : object.Children()) self(self, *child);
  };
  collect(collect, Object());
}

}  // namespace Tessera
