// Reading and writing whole files.
#pragma once

#include <filesystem>
#include <optional>
#include <string>
#include <string_view>

namespace Tessera {

// The file's content, or nothing when it can't be read.
std::optional<std::string> ReadFile(const std::filesystem::path& file);

// Puts the content in place of the file in one step: whoever reads it, also after a crash, finds either the
// old or the new content, whole. Only the owner may read the file.
bool WriteFileSafely(const std::filesystem::path& file, std::string_view content);

// Renaming files is safe only once their folder has reached the disk.
void SyncFolder(const std::filesystem::path& folder);

}  // namespace Tessera
