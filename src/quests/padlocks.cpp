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
};

int StageOf(const PadlockUIEntity& lock) {
  return OpenCheckSystem::GetStageOpenConditionLevel(lock.OpenKey);
}

bool IsNext(const PadlockUIEntity& lock) {
  const int reached = GetData::PlayerMainStageData()->StageLevel;
  return std::ranges::none_of(RunData<PadlockList>().all, [&](const Handle<PadlockUIEntity>& other) {
    return other && other->isInTurn && reached < StageOf(*other) && StageOf(*other) < StageOf(lock);
  });
}

}  // namespace

void PadlockUIEntity::OnRefreshUI() {
  std::string stage;
  const bool isLocked = !OpenKey.empty() && OpenCheckSystem::IsNotYetOpen(OpenKey, stage);
  SetActive(isLocked);
  TextUIDic[TextEnum::Set_Stage].Set(stage);
  if (!isInTurn) return;
  // Only the feature that opens next names its stage. Buttons of later ones are pale.
  constexpr double kPale = .45;
  const bool isLater = isLocked && !IsNext(*this);
  WindowUIDic[WindowEnum::Window_Plate].SetActive(!isLater);
  Object().Parent()->SetOpacity(isLater ? kPale : 1);
}

PadlockUIEntity& Padlocks::Add(Button& button, std::string_view openKey) {
  auto& lock = SlotUISystem::GetSlotToContent<PadlockUIEntity>(button.Object());
  lock.OpenKey = openKey;
  lock.SetActive(false);
  RunData<PadlockList>().all.push_back(&lock);
  return lock;
}

void Padlocks::AddInTurn(Button& button, std::string_view openKey) {
  Add(button, openKey).isInTurn = true;
}

void Padlocks::Refresh() {
  for (const Handle<PadlockUIEntity>& lock : RunData<PadlockList>().all)
    if (lock) lock->OnRefreshUI();
}

}  // namespace Tessera
