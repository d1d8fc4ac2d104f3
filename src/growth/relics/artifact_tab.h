// The relic tab of the hero screen. It shows the bonus of each relic now and at the next level, and the
// button that tries to reach that level. At the highest level, a button exchanges leftover copies for
// diamonds instead.
#pragma once

#include <string>
#include <string_view>

#include "engine/canvas/ui_base.h"
#include "engine/ordered_map.h"

namespace Tessera {

class ArtifactInventorySlotUIEntity : public UIBase {
 public:
  static constexpr std::string_view kLayout = "ArtifactInventorySlotUI";
  WIDGETS(ButtonEnum, Button_Refund, Artifact_Upgrade_Button)
  WIDGETS(TextEnum, Set_Item_Name, Set_Item_Max_Level, Set_Item_Level, Set_Stat_Name, Set_Item_Effect,
          Set_Artifact_Remain_Amount, Set_Upgrade_Item_Count, Set_Merge_Rate)
  WIDGETS(ImageEnum, Set_Ground, Set_Artifact_Icon, Set_Refund_Diamond_Icon, Set_Lock)
  WIDGETS(GetObjectEnum, Get_Merge_Success, Get_Merge_Fail)

  std::string ArtifactKey;

  void OnInit(std::string_view key);
  void OnRefresh();
  // Plays the effect of a successful or failed merge.
  void OnShowOutcome(bool isGrown);

 private:
  void ShowEffect();
  void ShowMerge();
  void ShowRefund();
};

class ArtifactInventorySetSystem : public UIBase {
 public:
  static constexpr std::string_view kLayout = "AbilityArtifactTabUI";
  WIDGETS(SlotContentEnum, Slot_Content_Artifact)
  WIDGETS(GetObjectEnum, Get_Artifact_Scroll)

  void OnInit();
  void OnRefreshUI();
  void OnArtifactUpgradeButton(std::string_view artifactKey);
  void OnRefundButtonClick(std::string_view artifactKey);

  OrderedMap<std::string, ArtifactInventorySlotUIEntity*> ArtifactSlotEntityDic;
};

}  // namespace Tessera
