// The base class of screens and slots. Code reaches the widgets of a layout by their object names, which the
// screen's class lists in enumerations:
//
//   class ChoicePopupUIManager : public UIBase {
//    public:
//     WIDGETS(ButtonEnum, Cancel_Button, Accept_Button)
//     WIDGETS(TextEnum, Set_Title, Set_Description)
//   };
//   TextUIDic[TextEnum::Set_Title].Set("...");
//
// The content check compares the enumerations with the layouts, so a missing widget fails the tests.
#pragma once

#include <span>
#include <string>
#include <string_view>
#include <vector>

#include "engine/canvas/widgets.h"
#include "engine/component.h"
#include "engine/ordered_map.h"
#include "engine/record.h"

#define TESSERA_WIDGET_NAME(name) std::string_view(#name),
#define WIDGETS(Enum, ...)                                                                            \
  enum class Enum { __VA_ARGS__ };                                                                    \
  friend std::span<const std::string_view> WidgetNames(Enum) {                                        \
    static constexpr std::string_view names[] = {TESSERA_FOR_EACH(TESSERA_WIDGET_NAME, __VA_ARGS__)}; \
    return names;                                                                                     \
  }

namespace Tessera {

// The widgets of one kind in a screen, by object name. If the layout has no widget of that name, operator[]
// creates an invisible one, so that a faulty layout doesn't stop a screen. With a window, it also logs an
// error.
template <class Widget>
class WidgetDic {
 public:
  explicit WidgetDic(SceneObject*& screen) : screen_(screen) {}

  Widget& operator[](std::string_view name) { return Find(name) ? *Find(name) : Missing(name); }
  template <class Enum>
  requires std::is_enum_v<Enum> Widget& operator[](Enum name) {
    return (*this)[WidgetNames(name)[size_t(name)]];
  }
  Widget* Find(std::string_view name) {
    Handle<Widget>* found = widgets_.Find(name);
    return found ? found->Get() : nullptr;
  }
  void Add(std::string_view name, Widget& widget) { widgets_[name] = &widget; }
  const OrderedMap<std::string, Handle<Widget>>& All() const { return widgets_; }

 private:
  Widget& Missing(std::string_view name);
  SceneObject*& screen_;
  OrderedMap<std::string, Handle<Widget>> widgets_;
};

class UIBase : public Component {
 public:
  bool isDone = false;
  // True while the screen's object is active.
  bool IsOpen = false;
  bool IsOpenUI() const { return IsOpen; }

 private:
  SceneObject* screen_ = nullptr;  // declared before the dictionaries, which refer to it

 public:
  // A quoted text is a prefix: the dictionary holds the layout's widgets whose object names begin with it.
  WidgetDic<SceneObject> WindowUIDic{screen_};       // "Window_": sub-panels
  WidgetDic<Button> ButtonUIDic{screen_};            // every button, whatever its name
  WidgetDic<Text> TextUIDic{screen_};                // "Set_", without labels of type PlainText
  WidgetDic<Image> ImageUIic{screen_};               // "Set_"
  WidgetDic<SceneObject> TabContentUIDic{screen_};   // "Tab_Content_"
  WidgetDic<SceneObject> GetObjectUIDic{screen_};    // "Get_"
  WidgetDic<SceneObject> SlotContentUIDic{screen_};  // "Slot_Content_": parents of slot widgets
  WidgetDic<Text> TextLegacyUIDic{screen_};          // "Set_": labels of type PlainText

  // Collects the widgets of the object's layout.
  void OnAwake() override;
  void OnEnable() override { IsOpen = true; }
  void OnDisable() override { IsOpen = false; }
};

// A label that shows markup as plain text.
class PlainText : public Text {};

}  // namespace Tessera
