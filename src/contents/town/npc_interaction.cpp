#include "contents/town/npc_interaction.h"

#include "contents/town/npc_table.h"
#include "contents/town/townspeople.h"
#include "core/sound/sound_manager.h"
#include "core/text/get_word.h"
#include "quests/padlocks.h"

namespace Tessera {

void NpcInteractionSlotUIEntity::Show(const NpcCommandRowData& command) {
  CommandInfo = &command;
  TextUIDic[TextEnum::Set_Button_Name].Set(GetWord::Key(command.Command_Language_Key));
  Lock->OpenKey = NpcCommandSystem::GetOpenKey(command);
  Lock->OnRefreshUI();
}

void NpcInteractionUIManager::OnInit() {
  CommandSlotList.OnMade = [this](NpcInteractionSlotUIEntity& slot) {
    Button& button = slot.ButtonUIDic[NpcInteractionSlotUIEntity::ButtonEnum::Button_Command];
    button.OnClick.Add([this, &slot] {
      SoundManager::GetInstance().PlaySys.OnUIButtonSoundPlay();
      OnCloseUI();
      NpcCommandSystem::OnStartCommand(*slot.CommandInfo);
    });
    slot.Lock = &Padlocks::Add(button);
  };
}

void NpcInteractionUIManager::OnOpenUI(std::string_view npcKey) {
  const std::vector<const NpcCommandRowData*> commands = NpcCommandSystem::GetCommandList(npcKey);
  if (commands.empty()) return OnCloseUI();
  CommandSlotList.Show(
      SlotContentUIDic[SlotContentEnum::Slot_Content_Command], commands,
      [](NpcInteractionSlotUIEntity& slot, const NpcCommandRowData* command) { slot.Show(*command); });
  SetActive(true);
}

}  // namespace Tessera
