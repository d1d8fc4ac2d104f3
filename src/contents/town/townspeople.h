// Brings people into a town and removes them again. When the hero comes near a person, that person greets him
// and offers his services.
#pragma once

#include <string_view>
#include <vector>

namespace Tessera {

struct NpcActPatternRowData;
struct NpcCommandRowData;
struct NpcInfo;

namespace NpcDataInfoSystem {
// Returns nullptr and reports an error if the key is unknown.
const NpcInfo* GetNpcInfo(std::string_view npcKey);
std::vector<const NpcActPatternRowData*> GetActPatternList(std::string_view npcKey);
}  // namespace NpcDataInfoSystem

namespace NpcSpawnSystem {
void OnSpawn(std::string_view mapKey);
}  // namespace NpcSpawnSystem

namespace NpcClearSystem {
void OnClear();
}  // namespace NpcClearSystem

namespace NpcCommandSystem {
std::vector<const NpcCommandRowData*> GetCommandList(std::string_view npcKey);
// Unlock key of the feature behind this service. Empty if it is never locked.
std::string_view GetOpenKey(const NpcCommandRowData& row);
void OnStartCommand(const NpcCommandRowData& row);
}  // namespace NpcCommandSystem

}  // namespace Tessera
