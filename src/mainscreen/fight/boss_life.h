// The life of the boss being fought: a large bar in place of the small one that others have over their heads.
// It trembles with the hero's hits.
#pragma once

#include <string_view>

#include "engine/canvas/ui_base.h"

namespace Tessera {

class BossLifeUIManager : public UIBase {
 public:
  static constexpr std::string_view kLayout = "BossLifeUI";
  WIDGETS(TextEnum, Set_Boss_Name)
  WIDGETS(WindowEnum, Window_Life)
  WIDGETS(GetObjectEnum, Get_Life_Slider, Get_Lost_Slider, Get_Hit)

  void OnInit() {}
  void OnOpenUI(std::string_view name);
  void OnUpdateFill(double share);
  void OnHit();
  void OnCloseUI();

 private:
  void Fill(GetObjectEnum bar);
  void Roll(GetObjectEnum bar, double share, double seconds);
};

}  // namespace Tessera
