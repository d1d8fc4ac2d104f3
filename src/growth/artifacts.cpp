#include "growth/artifacts.h"

#include <algorithm>

#include "account/documents/get_data.h"
#include "account/documents/player_documents.h"
#include "growth/artifact_table.h"

namespace Tessera {

bool ItemArtifactSystem::IsAllMax() {
  return std::ranges::all_of(*GetData::PlayerInventoryData()->ArtifactInventoryDic, [](const auto& relic) {
    const ArtifactInfo* info = ArtifactSTO::GetInstance().Dic.Find(relic.first);
    return info && relic.second.Level >= info->Max_Level;
  });
}

}  // namespace Tessera
