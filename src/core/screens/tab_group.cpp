#include "core/screens/tab_group.h"

#include <utility>

#include "core/screens/ui_tools.h"
#include "engine/scene_object.h"

namespace Tessera {

void TabWidgets::OnTap(UIBase& screen, WidgetName button, std::function<void()> action) {
  Button& tab = screen.ButtonUIDic[button.name];
  ButtonExtension::OnAddClickSound(tab, "Sound_Effect_Ui_Touch");
  tab.OnClick.Add(std::move(action));
}

void TabWidgets::Show(UIBase& screen, WidgetName page, WidgetName light, bool isShown) {
  WidgetDic<SceneObject>& pages =
      page.name.starts_with("Window_") ? screen.WindowUIDic : screen.TabContentUIDic;
  SceneObject& place = pages[page.name];
  const bool isNew = isShown && !place.IsActiveSelf();
  place.SetActive(isShown);
  if (isNew) ShowAsWhole(place);
  if (light.name.starts_with("Get_")) screen.GetObjectUIDic[light.name].SetActive(isShown);
  if (light.name.starts_with("Set_")) screen.ImageUIic[light.name].SetActive(isShown);
}

}  // namespace Tessera
