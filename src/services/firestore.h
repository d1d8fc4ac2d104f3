// The document database: collections of documents with named fields, live listeners and transactions.
//
//   Firestore().Write("ArenaRecord@1", playerId, ToFields(record));
//   Firestore().Read("ArenaRecord@1", playerId, [](const Answer<DocumentSnapshot>& answer) {...});
//
// Players reach their own records and read what is meant for all; the rest is refused.
#pragma once

#include <cstdint>
#include <functional>
#include <memory>
#include <optional>
#include <string>
#include <variant>
#include <vector>

#include "engine/json.h"
#include "engine/ordered_map.h"
#include "services/answer.h"

namespace Tessera {

class ServiceLink;

using FieldValue = std::variant<std::monostate, bool, int64_t, std::string>;
// In the order in which they were written; fields added later come last.
using DocumentFields = OrderedMap<std::string, FieldValue>;

std::string FieldsToJson(const DocumentFields& fields);
std::optional<DocumentFields> FieldsFromJson(std::string json);

// Records of texts, whole numbers and switches as documents, and back.
template <RecordType T>
DocumentFields ToFields(const T& record) {
  return FieldsFromJson(ToJson(record)).value_or(DocumentFields());
}
template <RecordType T>
bool FromFields(const DocumentFields& fields, T& record) {
  return FromJson(FieldsToJson(fields), record);
}

struct DocumentSnapshot {
  std::string Id;
  DocumentFields Fields;
};

struct QueryCondition {
  enum class Test { Equal, Greater, LessOrEqual };
  std::string Field;
  Test Comparison = Test::Equal;
  FieldValue Value;
};

// Ends a listener. Letting go of it doesn't: most listeners live as long as the game.
class ListenerRegistration {
 public:
  void Stop() {
    if (auto isStopped = isStopped_.lock()) *isStopped = true;
  }

 private:
  friend class FirestoreClient;
  std::weak_ptr<bool> isStopped_;
};

class FirestoreClient {
 public:
  // Null when there is no such document, or no longer. The snapshot lives as long as the call.
  using OnSnapshot = std::function<void(const DocumentSnapshot*)>;
  // Gets the stored document (null when there is none) and gives the fields to change, as for Update, or none
  // to leave all as it is. Runs on another thread, perhaps more than once: it must touch nothing but its
  // argument.
  using TransactionBody = std::function<std::optional<DocumentFields>(const DocumentSnapshot*)>;

  explicit FirestoreClient(ServiceLink& link) : link_(link) {}

  void Read(std::string collection, std::string id, OnAnswer<DocumentSnapshot> done);
  // Puts the whole document in place of a stored one.
  void Write(std::string collection, std::string id, DocumentFields fields, OnAnswer<Accepted> done = {});
  // Changes the given fields of a stored document and removes those without a value; no record when there is
  // none.
  void Update(std::string collection, std::string id, DocumentFields fields, OnAnswer<Accepted> done = {});
  void RunTransaction(std::string collection, std::string id, TransactionBody body,
                      OnAnswer<Accepted> done = {});
  // The documents that meet all conditions, in the order of the field with a range, else of their ids; an
  // empty list when none does.
  void Query(std::string collection, std::vector<QueryCondition> conditions,
             OnAnswer<std::vector<DocumentSnapshot>> done);
  // The present state soon, then every change, also by other games and the operator, within a second.
  ListenerRegistration Listen(std::string collection, std::string id, OnSnapshot changed);

 private:
  ServiceLink& link_;
};

// Of the running game.
FirestoreClient& Firestore();

}  // namespace Tessera
