#include "quests/padlocks.h"

#include <algorithm>
#include <vector>

#include "account/documents/get_data.h"
#include "battle/stage/progress_records.h"
#include "core/screens/ui_tools.h"
#include "engine/run_data.h"
#include "engine/scene_object.h"
#include "quests/unlocks.h"

namespace Tessera {

namespace {

struct PadlockList {
  std::vector<Handle<PadlockUIEntity>> all;
  std::vector<int> inTurn;  // the stages that open them
};

}  // namespace

void PadlockUIEntity::OnRefreshUI() {
  std::string stage;
  const bool isLocked = !OpenKey.empty() && OpenCheckSystem::IsNotYetOpen(OpenKey, stage);
  SetActive(isLocked);
  TextUIDic[TextEnum::Set_Stage].Set(stage);
  if (!isInTurn) return;
  const bool isLater = isLocked && !Padlocks::IsNext(OpenCheckSystem::GetStageOpenConditionLevel(OpenKey));
  WindowUIDic[WindowEnum::Window_Plate].SetActive(!isLater);
  Padlocks::StandBack(*Object().Parent(), isLater);
}

PadlockUIEntity& Padlocks::Add(Button& button, std::string_view openKey) {
  auto& lock = SlotUISystem::GetSlotToContent<PadlockUIEntity>(button.Object());
  lock.OpenKey = openKey;
  lock.ButtonUIDic[PadlockUIEntity::ButtonEnum::Button_Lock].OnClick.Add(
      [&lock] { OpenCheckSystem::IsNotYetOpenAndNotice(lock.OpenKey); });
  lock.SetActive(false);
  RunData<PadlockList>().all.push_back(&lock);
  return lock;
}

void Padlocks::AddInTurn(Button& button, std::string_view openKey) {
  Add(button, openKey).isInTurn = true;
  TakeTurn(OpenCheckSystem::GetStageOpenConditionLevel(openKey));
}

void Padlocks::TakeTurn(int stage) {
  RunData<PadlockList>().inTurn.push_back(stage);
}

bool Padlocks::IsNext(int stage) {
  const int reached = GetData::PlayerMainStageData()->StageLevel;
  return std::ranges::none_of(RunData<PadlockList>().inTurn,
                              [&](int other) { return reached < other && other < stage; });
}

void Padlocks::StandBack(SceneObject& button, bool isLater) {
  constexpr double kPale = .45;
  button.SetOpacity(isLater ? kPale : 1);
}

void Padlocks::Refresh() {
  for (const Handle<PadlockUIEntity>& lock : RunData<PadlockList>().all)
    if (lock) lock->OnRefreshUI();
}

}  // namespace Tessera
