#include "quests/padlocks.h"

#include <vector>

#include "core/screens/ui_tools.h"
#include "engine/run_data.h"
#include "engine/scene_object.h"
#include "quests/unlocks.h"

namespace Tessera {

namespace {

struct PadlockList {
  std::vector<Handle<PadlockUIEntity>> all;
};

}  // namespace

void PadlockUIEntity::OnRefreshUI() {
  std::string stage;
  SetActive(!OpenKey.empty() && OpenCheckSystem::IsNotYetOpen(OpenKey, stage));
  TextUIDic[TextEnum::Set_Stage].Set(stage);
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

void Padlocks::Refresh() {
  for (const Handle<PadlockUIEntity>& lock : RunData<PadlockList>().all)
    if (lock) lock->OnRefreshUI();
}

}  // namespace Tessera
