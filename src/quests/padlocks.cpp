#include "quests/padlocks.h"

#include <string>
#include <vector>

#include "core/screens/ui_tools.h"
#include "engine/run_data.h"
#include "engine/scene_object.h"
#include "quests/unlocks.h"

namespace Tessera {

namespace {

struct Padlock {
  Handle<PadlockUIEntity> sign;
  std::string openKey;
};
struct PadlockList {
  std::vector<Padlock> all;
};

}  // namespace

void Padlocks::Add(Button& button, std::string_view openKey) {
  auto& sign = SlotUISystem::GetSlotToContent<PadlockUIEntity>(button.Object());
  sign.ButtonUIDic[PadlockUIEntity::ButtonEnum::Button_Lock].OnClick.Add(
      [key = std::string(openKey)] { OpenCheckSystem::IsNotYetOpenAndNotice(key); });
  sign.SetActive(false);
  RunData<PadlockList>().all.push_back({&sign, std::string(openKey)});
}

void Padlocks::Refresh() {
  for (const Padlock& lock : RunData<PadlockList>().all) {
    if (!lock.sign) continue;
    std::string stage;
    lock.sign->SetActive(OpenCheckSystem::IsNotYetOpen(lock.openKey, stage));
    lock.sign->TextUIDic[PadlockUIEntity::TextEnum::Set_Stage].Set(stage);
  }
}

}  // namespace Tessera
