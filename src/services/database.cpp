#include "services/database.h"

#include <sqlite3.h>

#include <utility>

namespace Tessera {

Database::Database(const std::filesystem::path& file, double longestLock) {
  std::error_code ignored;  // if the folder can't be created, opening the file fails
  if (file.has_parent_path()) std::filesystem::create_directories(file.parent_path(), ignored);
  const int result = sqlite3_open_v2(
      file.c_str(), &handle_, SQLITE_OPEN_READWRITE | SQLITE_OPEN_CREATE | SQLITE_OPEN_NOMUTEX, nullptr);
  try {
    if (result != SQLITE_OK) Fail("opening " + file.string());
    std::filesystem::permissions(
        file, std::filesystem::perms::owner_read | std::filesystem::perms::owner_write, ignored);
    sqlite3_busy_timeout(handle_, int(longestLock * 1000));
    RunScript("PRAGMA journal_mode = WAL; PRAGMA synchronous = NORMAL; PRAGMA foreign_keys = ON");
  } catch (...) {
    sqlite3_close(handle_);
    throw;
  }
}

namespace {

int OpenToRead(const std::filesystem::path& file, const char* mode, sqlite3** handle) {
  std::string name = file.is_absolute() ? "//" : "";  // otherwise the path "//a/b" would name the host "a"
  for (const char sign : file.string())
    name += sign == '%' ? "%25" : sign == '?' ? "%3f" : sign == '#' ? "%23" : std::string(1, sign);
  return sqlite3_open_v2(("file:" + name + mode).c_str(), handle, SQLITE_OPEN_READONLY | SQLITE_OPEN_URI,
                         nullptr);
}

}  // namespace

std::unique_ptr<Database> Database::Copy(const std::filesystem::path& file) {
  std::unique_ptr<Database> copy(new Database);
  if (sqlite3_open(":memory:", &copy->handle_) != SQLITE_OK) copy->Fail("opening");
  // "mode=ro" can fail on a full disk. "immutable=1" needs no space, but misses changes that are still in the
  // "-wal" file.
  for (const char* mode : {"?mode=ro", "?immutable=1"}) {
    sqlite3* source = nullptr;
    int result = OpenToRead(file, mode, &source);
    if (sqlite3_backup* work = sqlite3_backup_init(copy->handle_, "main", source, "main")) {
      result = sqlite3_backup_step(work, -1);
      sqlite3_backup_finish(work);
    }
    sqlite3_close(source);
    if (result == SQLITE_DONE) break;
  }
  copy->RunScript("PRAGMA foreign_keys = ON");
  return copy;
}

std::unique_ptr<Database> Database::Look(const std::filesystem::path& file) {
  std::unique_ptr<Database> look(new Database);
  // "mode=ro" also reads the changes in the "-wal" file. Without such a file, "mode=ro" could create files
  // next to the database.
  std::error_code missing;
  const std::string changes = std::filesystem::canonical(file, missing).string() + "-wal";
  const char* mode = std::filesystem::exists(changes, missing) ? "?mode=ro" : "?immutable=1";
  if (OpenToRead(file, mode, &look->handle_) != SQLITE_OK) look->Fail("opening " + file.string());
  sqlite3_busy_timeout(look->handle_, int(kLongestLock * 1000));
  return look;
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

void Database::Check() {
  auto fault = Query("PRAGMA quick_check(1)");
  if (fault.Next() && fault.Text(0) != "ok") throw DamagedDatabase(fault.Text(0));
}

bool Database::IsInPlace() const {
  int hasMoved = 0;
  sqlite3_file_control(handle_, "main", SQLITE_FCNTL_HAS_MOVED, &hasMoved);
  return !hasMoved;
}

void Database::Fail(std::string_view what) const {
  const std::string fault = std::string(sqlite3_errmsg(handle_)) + " in " + std::string(what.substr(0, 80));
  switch (sqlite3_errcode(handle_) & 0xFF) {
    case SQLITE_CORRUPT:
    case SQLITE_NOTADB:
      throw DamagedDatabase(fault);
    case SQLITE_FULL:
    case SQLITE_READONLY:
    case SQLITE_CANTOPEN:
    case SQLITE_IOERR:
      throw UnwritableDatabase(fault);
    case SQLITE_BUSY:
      throw LockedDatabase(fault);
    default:
      throw DatabaseFault(fault);
  }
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
    // After some errors, SQLite has already rolled back the transaction.
  }
}

void Transaction::Commit() {
  database_.RunScript("COMMIT");
  isOver_ = true;
}

}  // namespace Tessera
