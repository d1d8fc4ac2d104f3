// Reading and writing whole files.
#pragma once

#include <filesystem>
#include <optional>
#include <string>
#include <string_view>

namespace Tessera {

// The file's content, or nothing when it can't be read.
std::optional<std::string> ReadFile(const std::filesystem::path& file);

// Who may read a file: what belongs to the player stays with its owner.
enum class FileReaders { Owner, Everybody };

// Puts the content in place of the file in one step: whoever reads it, also after a crash, finds either the
// old or the new content, whole.
bool WriteFileSafely(const std::filesystem::path& file, std::string_view content,
                     FileReaders readers = FileReaders::Owner);

// Gives a file that can't be used another name, so that a new one may take its place and nothing is lost.
// Returns the new name, or nothing when the file stays where it is.
std::filesystem::path SetFileAside(const std::filesystem::path& file);

// Renaming files is safe only once their folder has reached the disk.
void SyncFolder(const std::filesystem::path& folder);

}  // namespace Tessera
