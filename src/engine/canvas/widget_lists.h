// The widgets that a screen's class enumerates, for the check against its layout.
#pragma once

#include <span>
#include <string_view>

namespace Tessera {

struct WidgetLists {
  using Names = std::span<const std::string_view>;
  Names buttons, texts, images, tabContents, slotContents, windows, objects;
};

#define TESSERA_WIDGET_LIST(list, Enum) \
  if constexpr (requires { typename Screen::Enum; }) lists.list = WidgetNames(typename Screen::Enum());

template <class Screen>
WidgetLists WidgetListsOf() {
  WidgetLists lists;
  TESSERA_WIDGET_LIST(buttons, ButtonEnum)
  TESSERA_WIDGET_LIST(texts, TextEnum)
  TESSERA_WIDGET_LIST(images, ImageEnum)
  TESSERA_WIDGET_LIST(tabContents, TabContentEnum)
  TESSERA_WIDGET_LIST(slotContents, SlotContentEnum)
  TESSERA_WIDGET_LIST(windows, WindowEnum)
  TESSERA_WIDGET_LIST(objects, GetObjectEnum)
  return lists;
}

#undef TESSERA_WIDGET_LIST

}  // namespace Tessera
