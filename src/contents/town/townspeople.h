// Peoples a town and takes its people away again. Whom the hero comes near greets him and offers what he can
// help with.
#pragma once

#include <string_view>
#include <vector>

namespace Tessera {

struct NpcActPatternRowData;
struct NpcCommandRowData;
struct NpcInfo;

namespace NpcDataInfoSystem {
// nullptr for somebody unknown, which is reported.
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
// Of the feature that he helps with; blank for what is never locked.
std::string_view GetOpenKey(const NpcCommandRowData& row);
void OnStartCommand(const NpcCommandRowData& row);
}  // namespace NpcCommandSystem

}  // namespace Tessera
