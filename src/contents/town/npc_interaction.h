// The services of a townsperson, as buttons in the place of the skill bar. They appear when the hero meets
// that person, and disappear when he leaves or when one is pressed.
#pragma once

#include <string_view>

#include "core/screens/slot_list.h"
#include "engine/canvas/ui_base.h"

namespace Tessera {

class PadlockUIEntity;
struct NpcCommandRowData;

class NpcInteractionSlotUIEntity : public UIBase {
 public:
  static constexpr std::string_view kLayout = "NpcInteractionSlotUI";
  WIDGETS(ButtonEnum, Button_Command)
  WIDGETS(TextEnum, Set_Button_Name)

  void Show(const NpcCommandRowData& command);

  const NpcCommandRowData* CommandInfo = nullptr;
  PadlockUIEntity* Lock = nullptr;
};

class NpcInteractionUIManager : public UIBase {
 public:
  static constexpr std::string_view kLayout = "NpcInteractionUI";
  WIDGETS(SlotContentEnum, Slot_Content_Command)

  void OnInit();
  // Shows a button for each service of the person. If there is none, closes this screen.
  void OnOpenUI(std::string_view npcKey);
  void OnCloseUI() { SetActive(false); }

  SlotList<NpcInteractionSlotUIEntity> CommandSlotList;
};

}  // namespace Tessera
