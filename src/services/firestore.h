// The document database: collections of documents with named fields, live listeners and transactions.
//
//   Firestore().Write("ArenaRecord@1", playerId, ToFields(record));
//   Firestore().Read("ArenaRecord@1", playerId, [](const Answer<DocumentSnapshot>& answer) {...});
//
// Players can read only public documents and their own, and change only their own.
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
// The fields are in the order in which they were written; fields added later are last.
using DocumentFields = OrderedMap<std::string, FieldValue>;

std::string FieldsToJson(const DocumentFields& fields);
std::optional<DocumentFields> FieldsFromJson(std::string json);

// Converts records to document fields and back. The records may only contain strings, integers and booleans,
// which may be optional.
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

// Can stop a listener. Destroying this object doesn't stop the listener.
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
  // The snapshot is null if the document doesn't exist. It is valid only during the call.
  using OnSnapshot = std::function<void(const DocumentSnapshot*)>;
  // Receives the stored document, or null if there is none. Returns the fields to change, as for Update, or
  // nullopt to change nothing. Usually runs on another thread, and possibly more than once. So it may use
  // only its argument and values that it has captured by copy.
  using TransactionBody = std::function<std::optional<DocumentFields>(const DocumentSnapshot*)>;

  explicit FirestoreClient(ServiceLink& link) : link_(link) {}

  void Read(std::string collection, std::string id, OnAnswer<DocumentSnapshot> done);
  // Creates a document or replaces all of it.
  void Write(std::string collection, std::string id, DocumentFields fields, OnAnswer<Accepted> done = {});
  // Changes the given fields of a stored document and removes those without a value. Answers NoRecord if the
  // document doesn't exist.
  void Update(std::string collection, std::string id, DocumentFields fields, OnAnswer<Accepted> done = {});
  void RunTransaction(std::string collection, std::string id, TransactionBody body,
                      OnAnswer<Accepted> done = {});
  // Answers with the documents that meet all conditions, or with an empty list. They are sorted by the field
  // with a range condition or, without one, by id.
  void Query(std::string collection, std::vector<QueryCondition> conditions,
             OnAnswer<std::vector<DocumentSnapshot>> done);
  // Reports the current state and later changes, usually within a second, including those made on other
  // devices or by the operator.
  ListenerRegistration Listen(std::string collection, std::string id, OnSnapshot changed);

 private:
  ServiceLink& link_;
};

// The running game's client.
FirestoreClient& Firestore();

}  // namespace Tessera
