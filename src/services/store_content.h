// Opens and repairs the local store. Creates its tables and its initial content: game servers, news and
// coupons.
#pragma once

#include <filesystem>
#include <memory>
#include <string>

#include "engine/date_time.h"
#include "services/database.h"

namespace Tessera {

// Opens the store, and backs it up at most once a day. A damaged or lost store is replaced by its backup or,
// without a usable backup, by a new store with the initial content. Players then usually get their old ids
// again, and their devices still have their progress. Several processes may call this at the same time.
std::unique_ptr<Database> OpenStore(const std::filesystem::path& file, DateTime now,
                                    double longestLock = Database::kLongestLock);
// Backs up a store that is already open, if its last backup is more than a day old.
void BackUpDaily(Database& store, const std::filesystem::path& file);
// Returns why a file can't be used as the store, or "" if it can. Call before OpenStore for a file that the
// user has chosen: OpenStore would replace a folder or a text document with a new store, and could change
// another program's database.
std::string FaultOfStore(const std::filesystem::path& file);
// Creates the tables and the initial content of a new store, and updates a store of an earlier version.
void PrepareStore(Database& store, DateTime now);

// Adds the account of a signed-in user if it doesn't exist.
void AddAccount(Database& store, const std::string& customId, const std::string& player);

// Returns whether the title data lists this game server.
bool IsGameServer(Database& store, int serverNo);

}  // namespace Tessera
