#include "contents/town/npc_interaction.h"

#include "contents/town/npc_table.h"
#include "contents/town/townspeople.h"
#include "core/sound/sound_manager.h"
#include "core/text/get_word.h"

namespace Tessera {

void NpcInteractionUIManager::OnInit() {
  CommandSlotList.OnMade = [this](NpcInteractionSlotUIEntity& slot) {
    slot.ButtonUIDic[NpcInteractionSlotUIEntity::ButtonEnum::Button_Command].OnClick.Add([this, &slot] {
      SoundManager::GetInstance().PlaySys.OnUIButtonSoundPlay();
      OnCloseUI();
      NpcCommandSystem::OnStartCommand(*slot.CommandInfo);
    });
  };
}

void NpcInteractionUIManager::OnOpenUI(std::string_view npcKey) {
  const std::vector<const NpcCommandRowData*> commands = NpcCommandSystem::GetCommandList(npcKey);
  if (commands.empty()) return OnCloseUI();
  CommandSlotList.Show(SlotContentUIDic[SlotContentEnum::Slot_Content_Command], commands,
                       [](NpcInteractionSlotUIEntity& slot, const NpcCommandRowData* command) {
                         slot.CommandInfo = command;
                         slot.TextUIDic[NpcInteractionSlotUIEntity::TextEnum::Set_Button_Name].Set(
                             GetWord::Key(command->Command_Language_Key));
                       });
  SetActive(true);
}

}  // namespace Tessera
