#include "items/summon/draw_save.h"

#include <map>
#include <string>

#include "account/save_load_manager.h"
#include "engine/run_data.h"

namespace Tessera {

namespace {

struct DrawnSinceServerSave {
  std::map<std::string, int, std::less<>> byReason;
};

}  // namespace

void SaveDraw(std::string_view reason, int count, int between) {
  SaveLoadManager::GetInstance().ClientSaveSys.OnPlayDataSaveNow();
  int& drawn = RunData<DrawnSinceServerSave>().byReason[std::string(reason)];
  if ((drawn += count) < between) return;
  SaveLoadManager::GetInstance().ServerPlayerDataSaveSys.Save(reason);
  drawn = 0;
}

}  // namespace Tessera
