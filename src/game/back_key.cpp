#include "game/back_key.h"

#include "account/app.h"
#include "battle/stage/stage_records.h"
#include "core/managers/data_manager.h"
#include "core/managers/get_data_real_time.h"
#include "core/screens/alert.h"
#include "core/screens/ui_manager.h"
#include "core/text/get_word.h"
#include "engine/input.h"
#include "engine/run_data.h"

namespace Tessera {

namespace {

void AskToLeave() {
  Alert::ChoicePopup::Open(GetWord::Key("Lang_Update_Manager_Exit_Title"),
                           {GetWord::Key("Lang_Update_Manager_Exit_Desc"), {Speaker::Karin_Napping}},
                           {&RunData<AppSystem>(), &AppSystem::OnGameSaveAndQuit},
                           GetWord::Key("Lang_Update_Manager_Exit_Accept"));
}

}  // namespace

void UpdateAndroidBackKeyCheckSystem::OnUpdate(double) {
  // In power-save mode, the key could close a screen that the player doesn't see.
  if (!GameInput().IsBackPressed() || RunData<GetDataRealTime>().IsPowerSaveMode) return;
  UIManager& screens = UIManager::GetInstance();
  if (screens.AndroidBackButtonCloseSys.IsHaveStack()) return screens.AndroidBackButtonCloseSys.OnUseStack();
  if (!DataManager::GetInstance().IsPlaySceneLoadDone) return;
  if (RunData<StageContainer>().PlayStageType == StageEnum::MainWorld) return AskToLeave();
  // The key doesn't end a fight outside the main stage: in a duel, the player would lose.
  Alert::FlowNotice::Key("Lang_Default_Alert_Do_Not_Use_Content");
}

}  // namespace Tessera
