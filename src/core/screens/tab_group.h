// The tabs of a screen, defined by a table. Choosing a tab shows its page and its highlight and hides the
// others:
//
//   const TabGroup<TabContentEnum>::Row kTabs[] = {
//       {ButtonEnum::Tab_Gold_Button, TabContentEnum::Tab_Content_Gold, ImageEnum::Set_Gold_Button_Active},
//       ...
//   tabs_.OnInit(*this, kTabs, [this](TabContentEnum tab) { TabSys.OnTabChange(tab); });
//   tabs_.Choose(TabContentEnum::Tab_Content_Gold);
#pragma once

#include <functional>
#include <optional>
#include <span>
#include <string_view>

#include "engine/canvas/ui_base.h"

namespace Tessera {

// The name of a widget from any of a screen's enumerations. Empty if there is no widget.
struct WidgetName {
  WidgetName() = default;
  template <class Enum>
  requires std::is_enum_v<Enum> WidgetName(Enum widget)  // NOLINT: implicit on purpose
      : name(WidgetNames(widget)[size_t(widget)]) {}
  std::string_view name;
};

// The part of TabGroup that doesn't depend on the type of the pages.
class TabWidgets {
 protected:
  static void OnTap(UIBase& screen, WidgetName button, std::function<void()> action);
  static void Show(UIBase& screen, WidgetName page, WidgetName light, bool isShown);
};

template <class Page>
class TabGroup : TabWidgets {
 public:
  struct Row {
    WidgetName button;
    Page page;
    WidgetName light;  // highlight: an image or an object on the button
  };

  // `onTap` receives the page whose tab was tapped and decides what to do, usually by calling Choose. `rows`
  // must outlive the group.
  void OnInit(UIBase& screen, std::span<const Row> rows, std::function<void(Page)> onTap) {
    screen_ = &screen;
    rows_ = rows;
    for (const Row& row : rows) {
      OnTap(screen, row.button, [onTap, page = row.page] { onTap(page); });
      Show(screen, row.page, row.light, false);
    }
  }
  void Choose(Page page) {
    chosen_ = page;
    for (const Row& row : rows_) Show(*screen_, row.page, row.light, row.page == page);
  }
  // Returns the open page, or nullopt before the first choice.
  std::optional<Page> Chosen() const { return chosen_; }

 private:
  UIBase* screen_ = nullptr;
  std::span<const Row> rows_;
  std::optional<Page> chosen_;
};

}  // namespace Tessera
