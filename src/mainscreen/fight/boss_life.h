// The life bar of the current boss. It is large and replaces the small bar that other units have above their
// heads. It shakes when the hero hits the boss.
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
