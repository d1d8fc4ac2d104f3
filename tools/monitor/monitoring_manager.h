// What developers look up and change by hand. Each operation throws one sentence when it can't be done, and
// has changed nothing then.
#pragma once

#include <cstdint>
#include <filesystem>
#include <string>
#include <string_view>

#include "engine/canvas/layout_reader.h"
#include "growth/abilities/ability_tables.h"

namespace Tessera::MonitoringManager {

// A document that is saved on a device, as JSON text with a line for each value.
std::string Read(const std::filesystem::path& file);
// Puts a changed text in the document's place. It stays the document of its account, and the newest copy: the
// next start goes on from it. A game that still runs there ends, as it would save over it.
void Write(const std::filesystem::path& path, const std::string& json);

// JSON text in the form in which the services keep documents, and back.
std::string Compress(const std::string& json);
std::string Decompress(std::string_view value);

// What raising attack from the beginning to this level costs.
int64_t GetNeedGold(const AbilitySTO& abilities, int lastLevel);

// The lines that the class of a layout needs to reach its widgets.
std::string OnEditorDicCopyToEnum(const LayoutReport& layout);

}  // namespace Tessera::MonitoringManager
