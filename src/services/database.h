// A thin hand on SQLite. Values reach a statement only as parameters, never as part of its text.
#pragma once

#include <cstdint>
#include <filesystem>
#include <memory>
#include <optional>
#include <stdexcept>
#include <string>
#include <string_view>
#include <unordered_map>

struct sqlite3;
struct sqlite3_stmt;

namespace Tessera {

struct DatabaseFault : std::runtime_error {
  using std::runtime_error::runtime_error;
};
// The file isn't a database (any more).
struct DamagedDatabase : DatabaseFault {
  using DatabaseFault::DatabaseFault;
};
// The file is sound, but nothing can be written: the disk is full, or the folder read-only.
struct UnwritableDatabase : DatabaseFault {
  using DatabaseFault::DatabaseFault;
};

// Somebody else writes to it, and for longer than one can wait.
struct LockedDatabase : DatabaseFault {
  using DatabaseFault::DatabaseFault;
};

class Database {
 public:
  // Other games write for milliseconds; whoever holds the file longer is stuck.
  static constexpr double kLongestLock = 10;

  // The rows of one running statement.
  class Rows {
   public:
    Rows(Database& database, const char* sql, sqlite3_stmt* statement);
    Rows(Rows&& other) noexcept;
    ~Rows();
    bool Next();
    bool IsNull(int column) const;
    int64_t Whole(int column) const;
    double Real(int column) const;
    std::string Text(int column) const;
    std::optional<std::string> OptionalText(int column) const;

   private:
    Database& database_;
    const char* sql_;
    sqlite3_stmt* statement_;
  };

  explicit Database(const std::filesystem::path& file, double longestLock = kLongestLock);
  // In memory, with whatever the file holds.
  static std::unique_ptr<Database> Copy(const std::filesystem::path& file);
  // For reading what may be somebody else's: the file stays as it is.
  static std::unique_ptr<Database> Look(const std::filesystem::path& file);
  ~Database();
  Database(const Database&) = delete;

  // Starts a statement with its parameters. `sql` must be a literal: statements are kept by its address.
  template <class... Parameters>
  Rows Query(const char* sql, const Parameters&... parameters) {
    sqlite3_stmt* statement = Take(sql);
    Rows rows(*this, sql, statement);
    int place = 0;
    (Bind(statement, ++place, parameters), ...);
    return rows;
  }
  // Runs a statement to its end and tells how many rows it changed.
  template <class... Parameters>
  int64_t Run(const char* sql, const Parameters&... parameters) {
    Query(sql, parameters...).Next();
    return ChangedRows();
  }
  // Several statements without parameters.
  void RunScript(const char* sql);
  // Looks through the whole file; throws when it is damaged anywhere.
  void Check();
  // False once the file was deleted or another one has taken its place.
  bool IsInPlace() const;

 private:
  Database() = default;
  sqlite3_stmt* Take(const char* sql);
  [[noreturn]] void Fail(std::string_view what) const;
  int64_t ChangedRows() const;
  static void Bind(sqlite3_stmt* statement, int place, int64_t value);
  static void Bind(sqlite3_stmt* statement, int place, int value) { Bind(statement, place, int64_t(value)); }
  static void Bind(sqlite3_stmt* statement, int place, bool value) { Bind(statement, place, int64_t(value)); }
  static void Bind(sqlite3_stmt* statement, int place, double value);
  static void Bind(sqlite3_stmt* statement, int place, std::string_view value);
  static void Bind(sqlite3_stmt* statement, int place, const std::string& value) {
    Bind(statement, place, std::string_view(value));
  }
  static void Bind(sqlite3_stmt* statement, int place, const char* value) {
    Bind(statement, place, std::string_view(value));
  }

  sqlite3* handle_ = nullptr;
  std::unordered_multimap<const char*, sqlite3_stmt*> idle_;
};

// Everything written while it lives counts together or, without Commit, not at all.
class Transaction {
 public:
  explicit Transaction(Database& database) : database_(database) { database_.RunScript("BEGIN IMMEDIATE"); }
  ~Transaction();
  Transaction(const Transaction&) = delete;
  void Commit();

 private:
  Database& database_;
  bool isOver_ = false;
};

}  // namespace Tessera
