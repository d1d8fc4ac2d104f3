#include "items/popups/prize.h"

#include <string>

#include "core/text/get_word.h"
#include "engine/scene_object.h"
#include "items/item_info.h"
#include "items/popups/item_alerts.h"

namespace Tessera {

void ShowPrize(UIBase& screen, const ItemList& won, std::string_view icon) {
  if (won.empty()) return;
  const ItemInventoryData& first = won.front();
  screen.ImageUIic["Set_Won_Icon"].Set(icon.empty() ? ItemDataInfoSystem::GetItemIcon(first.ItemKey)
                                                    : std::string(icon));
  screen.TextUIDic["Set_Won_Amount"].Set("+" + GetWord::ShortNumber(double(first.Amount)));
  HidePrize(screen);  // KitPrize starts its animation only when it appears
  screen.GetObjectUIDic["Get_Won"].SetActive(true);
  Alert::ItemGet::ToastList(won);
}

void HidePrize(UIBase& screen) {
  screen.GetObjectUIDic["Get_Won"].SetActive(false);
}

}  // namespace Tessera
