// Reads files, and writes them so that a crash can't damage them.
#pragma once

#include <filesystem>
#include <optional>
#include <string>
#include <string_view>

namespace Tessera {

std::optional<std::string> ReadFile(const std::filesystem::path& file);

// The users of the device who may read a file. The player's data is for its owner only.
enum class FileReaders { Owner, Everybody };

// Replaces the file's content in one step: a reader finds either all of the old or all of the new content,
// even after a crash.
bool WriteFileSafely(const std::filesystem::path& file, std::string_view content,
                     FileReaders readers = FileReaders::Owner);

// Renames an unusable file, so that a new one can take its place and nothing is lost. Returns the new path,
// or an empty one if the file couldn't be renamed.
std::filesystem::path RenameUnreadableFile(const std::filesystem::path& file);

// Writes the folder's list of files to the disk. Without this, a crash may undo the renaming of a file.
void SyncFolder(const std::filesystem::path& folder);

}  // namespace Tessera
