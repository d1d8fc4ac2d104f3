// The local store's form and what it holds from the start: game servers, news, coupons.
#pragma once

#include <filesystem>
#include <memory>
#include <string>

#include "engine/date_time.h"
#include "services/database.h"

namespace Tessera {

// Opens the store, with everything in it that belongs there from the start. In place of a damaged or lost one
// comes the copy that is made once a day, when a game opens it, or a new one: the players' ids are the same
// again, and their games have their progress. Several games may do all this at the same time.
std::unique_ptr<Database> OpenStore(const std::filesystem::path& file, DateTime now,
                                    double longestLock = Database::kLongestLock);
// What is wrong with a file that somebody names for the store, or nothing. To be asked before it is opened: a
// folder, a letter or another program's database would have to give way to a new store.
std::string FaultOfStore(const std::filesystem::path& file);
// Creates whatever is missing.
void PrepareStore(Database& store, DateTime now);

// The account of a user who is signed in with a provider, unless there is one.
void AddAccount(Database& store, const std::string& customId, const std::string& player);

// The servers named in the title data, as players find them in the list.
bool IsGameServer(Database& store, int serverNo);

}  // namespace Tessera
