#include "services/database.h"

#include <sqlite3.h>

#include <utility>

namespace Tessera {

namespace {
// Other games write for milliseconds; whoever holds the store longer is stuck.
constexpr int kBusyMilliseconds = 10000;
}  // namespace

Database::Database(const std::filesystem::path& file) {
  std::error_code ignored;  // a missing folder shows when the file is opened
  if (file.has_parent_path()) std::filesystem::create_directories(file.parent_path(), ignored);
  const int result = sqlite3_open_v2(
      file.c_str(), &handle_, SQLITE_OPEN_READWRITE | SQLITE_OPEN_CREATE | SQLITE_OPEN_NOMUTEX, nullptr);
  if (result != SQLITE_OK) {
    const std::string fault = handle_ ? sqlite3_errmsg(handle_) : "out of memory";
    sqlite3_close(handle_);
    throw DatabaseFault("the store can't be opened: " + fault);
  }
  std::filesystem::permissions(file, std::filesystem::perms::owner_read | std::filesystem::perms::owner_write,
                               ignored);
  sqlite3_busy_timeout(handle_, kBusyMilliseconds);
  try {
    RunScript("PRAGMA journal_mode = WAL; PRAGMA synchronous = NORMAL; PRAGMA foreign_keys = ON");
  } catch (...) {
    sqlite3_close(handle_);
    throw;
  }
}

Database::~Database() {
  for (const auto& [sql, statement] : idle_) sqlite3_finalize(statement);
  sqlite3_close(handle_);
}

void Database::RunScript(const char* sql) {
  if (sqlite3_exec(handle_, sql, nullptr, nullptr, nullptr) != SQLITE_OK) Fail(sql);
}

sqlite3_stmt* Database::Take(const char* sql) {
  if (const auto found = idle_.find(sql); found != idle_.end()) {
    sqlite3_stmt* statement = found->second;
    idle_.erase(found);
    return statement;
  }
  sqlite3_stmt* statement = nullptr;
  if (sqlite3_prepare_v2(handle_, sql, -1, &statement, nullptr) != SQLITE_OK) Fail(sql);
  return statement;
}

void Database::Fail(std::string_view what) const {
  throw DatabaseFault(std::string(sqlite3_errmsg(handle_)) + " in " + std::string(what.substr(0, 80)));
}

int64_t Database::ChangedRows() const {
  return sqlite3_changes64(handle_);
}

void Database::Bind(sqlite3_stmt* statement, int place, int64_t value) {
  sqlite3_bind_int64(statement, place, value);
}
void Database::Bind(sqlite3_stmt* statement, int place, double value) {
  sqlite3_bind_double(statement, place, value);
}
void Database::Bind(sqlite3_stmt* statement, int place, std::string_view value) {
  sqlite3_bind_text64(statement, place, value.empty() ? "" : value.data(), value.size(), SQLITE_TRANSIENT,
                      SQLITE_UTF8);
}

Database::Rows::Rows(Database& database, const char* sql, sqlite3_stmt* statement)
    : database_(database), sql_(sql), statement_(statement) {}

Database::Rows::Rows(Rows&& other) noexcept
    : database_(other.database_), sql_(other.sql_), statement_(std::exchange(other.statement_, nullptr)) {}

Database::Rows::~Rows() {
  if (!statement_) return;
  sqlite3_reset(statement_);
  sqlite3_clear_bindings(statement_);
  database_.idle_.emplace(sql_, statement_);
}

bool Database::Rows::Next() {
  const int result = sqlite3_step(statement_);
  if (result == SQLITE_ROW) return true;
  if (result != SQLITE_DONE) database_.Fail(sql_);
  return false;
}

bool Database::Rows::IsNull(int column) const {
  return sqlite3_column_type(statement_, column) == SQLITE_NULL;
}
int64_t Database::Rows::Whole(int column) const {
  return sqlite3_column_int64(statement_, column);
}
double Database::Rows::Real(int column) const {
  return sqlite3_column_double(statement_, column);
}
std::string Database::Rows::Text(int column) const {
  const auto* text = reinterpret_cast<const char*>(sqlite3_column_text(statement_, column));
  return text ? std::string(text, size_t(sqlite3_column_bytes(statement_, column))) : std::string();
}
std::optional<std::string> Database::Rows::OptionalText(int column) const {
  if (IsNull(column)) return std::nullopt;
  return Text(column);
}

Transaction::~Transaction() {
  if (isOver_) return;
  try {
    database_.RunScript("ROLLBACK");
  } catch (const DatabaseFault&) {
    // The store has ended the transaction itself, with the same result.
  }
}

void Transaction::Commit() {
  database_.RunScript("COMMIT");
  isOver_ = true;
}

}  // namespace Tessera
