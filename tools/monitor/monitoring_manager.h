// Functions for developers: they read and change saved data, calculate a cost, and list a layout's widgets. A
// function that can't do its work throws an error that says why.
#pragma once

#include <cstdint>
#include <filesystem>
#include <string>
#include <string_view>

#include "engine/canvas/layout_reader.h"
#include "growth/abilities/ability_tables.h"

namespace Tessera::MonitoringManager {

// Returns a document saved on a device as JSON, with one value per line.
std::string Read(const std::filesystem::path& file);
// Replaces a saved document with a changed text. The document keeps its account and its history, so the next
// start treats it like the old one. If a game is running on the device, it ends at its next save, without
// saving: otherwise it would overwrite the change.
void Write(const std::filesystem::path& path, const std::string& json);

// Converts JSON to the form in which the services store documents, and back.
std::string Compress(const std::string& json);
std::string Decompress(std::string_view value);

// Returns the gold needed to raise attack from the beginning to `lastLevel`.
int64_t GetNeedGold(const AbilitySTO& abilities, int lastLevel);

// Returns the lines of code with which a class declares the layout's widgets.
std::string OnEditorDicCopyToEnum(const LayoutReport& layout);

}  // namespace Tessera::MonitoringManager
