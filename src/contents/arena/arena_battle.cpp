#include "contents/arena/arena_battle.h"

#include <array>
#include <cmath>

#include "battle/stage/stage_records.h"
#include "core/events/update_manager.h"
#include "core/managers/get_data_real_time.h"
#include "core/screens/key_texts.h"
#include "core/sound/sound_manager.h"
#include "engine/run_data.h"

namespace Tessera {

void ArenaBattleUIManager::OnInit() {
  SetKeyTexts(*this);
  ButtonUIDic[ButtonEnum::Button_Exit].OnClick.Add({this, &ArenaBattleUIManager::OnExitButtonClick});
  PlayerSlotList.Prepare(SlotContentUIDic[SlotContentEnum::Slot_Content_Player], 2);
}

void ArenaBattleUIManager::OnOpenUI(PlayerEntity& hero, PlayerEntity& rival) {
  PlayerSlotList.Show(SlotContentUIDic[SlotContentEnum::Slot_Content_Player], std::array{&hero, &rival},
                      [](ArenaBattlePlayerSlotUIEntity& card, PlayerEntity* fighter) {
                        card.OnInit(*fighter);
                        card.TextUIDic[ArenaBattlePlayerSlotUIEntity::TextEnum::Set_Rank].Set("");
                      });
  ButtonUIDic[ButtonEnum::Button_Exit].SetInteractable(true);
  SetActive(true);
  RestartRoutine(follow_, Follow(), this);
}

void ArenaBattleUIManager::OnCloseUI() {
  follow_.Stop();
  SetActive(false);
}

void ArenaBattleUIManager::OnExitButtonClick() {
  if (!RunData<GetDataRealTime>().IsBattleStart) return;
  SoundManager::GetInstance().PlaySys.OnUIButtonSoundPlay();
  OnSetExitButtonDisable();
  UpdateManager::GetInstance().StageExitEvent.OnStartAndClear();
}

Routine ArenaBattleUIManager::Follow() {
  for (;;) {
    ButtonUIDic[ButtonEnum::Button_Exit].SetPoor(!RunData<GetDataRealTime>().IsBattleStart);
    const long seconds = std::lround(RunData<StageContainer>().TimerRemainSeconds);
    TextUIDic[TextEnum::Set_Remain_Time].Set(seconds > 0 ? std::to_string(seconds) : "");
    for (size_t i = 0; i < PlayerSlotList.Count(); ++i) PlayerSlotList[i].OnUpdateHp();
    co_await Seconds(.3);
  }
}

}  // namespace Tessera
