// A thin wrapper around SQLite. Pass values to a statement as parameters, never as part of its text:
// otherwise they could change what it does.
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
// The file's content can't be used, for example because it is damaged or no database.
struct DamagedDatabase : DatabaseFault {
  using DatabaseFault::DatabaseFault;
};
// The file can't be opened, read or written, for example because the disk is full or the folder read-only.
struct UnwritableDatabase : DatabaseFault {
  using DatabaseFault::DatabaseFault;
};

// Another connection has locked the file for longer than the allowed wait.
struct LockedDatabase : DatabaseFault {
  using DatabaseFault::DatabaseFault;
};

class Database {
 public:
  // Default number of seconds to wait for a locked file. Other processes normally lock it only briefly.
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
  // Copies the file to a database in memory, which is empty if the file can't be read.
  static std::unique_ptr<Database> Copy(const std::filesystem::path& file);
  // Opens a file read-only and leaves it unchanged. For files that may belong to another program.
  static std::unique_ptr<Database> Look(const std::filesystem::path& file);
  ~Database();
  Database(const Database&) = delete;

  // Prepares a statement with its parameters. The first Next() of the result runs it. `sql` must be a
  // literal, because prepared statements are cached by its address.
  template <class... Parameters>
  Rows Query(const char* sql, const Parameters&... parameters) {
    sqlite3_stmt* statement = Take(sql);
    Rows rows(*this, sql, statement);
    int place = 0;
    (Bind(statement, ++place, parameters), ...);
    return rows;
  }
  // Runs a statement. Returns how many rows an INSERT, UPDATE or DELETE has changed.
  template <class... Parameters>
  int64_t Run(const char* sql, const Parameters&... parameters) {
    Query(sql, parameters...).Next();
    return ChangedRows();
  }
  // Runs one or more statements without parameters.
  void RunScript(const char* sql);
  // Throws DamagedDatabase if the file's structure is damaged.
  void Check();
  // Returns false if the file has been deleted or replaced.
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

// Commit applies all changes since the constructor at once. Without Commit, the destructor undoes them.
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
