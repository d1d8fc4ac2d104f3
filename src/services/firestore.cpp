#include "services/firestore.h"

#include <algorithm>
#include <map>
#include <string_view>

#include "services/service_link.h"

namespace Tessera {

namespace {

constexpr size_t kLongestDocument = 1 << 20;
constexpr double kSecondsBetweenLooks = .3;

// The access that players have to a collection. The name of a collection may be followed by "@" and the
// number of the game server.
enum class Rule {
  Own,     // read and write documents whose id is the player's id, or begins with it and "@"
  Public,  // everybody reads, only the operator writes
  Mail     // the addressee reads a mail and marks it as received
};

const std::map<std::string_view, Rule>& AllRules() {
  static const std::map<std::string_view, Rule> rules = {
      {"TotalPlayerInfo", Rule::Own}, {"Backup", Rule::Own},         {"UserLogin", Rule::Own},
      {"UserLoginApple", Rule::Own},  {"ArenaRecord", Rule::Own},    {"WorldBossRecord", Rule::Own},
      {"ServerNotice", Rule::Public}, {"PostBoxMeta", Rule::Public}, {"PostBoxPost", Rule::Public},
      {"PostBoxPrivate", Rule::Mail}};
  return rules;
}

[[noreturn]] void RefuseAccess() {
  Refuse(ServiceErrors::kNotAuthorized, "PermissionDenied", "The player has no access to that document.");
}

Rule RuleOf(const std::string& collection) {
  const auto found = AllRules().find(std::string_view(collection).substr(0, collection.find('@')));
  if (found == AllRules().end()) RefuseAccess();
  return found->second;
}

bool IsAddressee(const DocumentFields& fields, const std::string& player) {
  const FieldValue* user = fields.Find("User");
  return user && *user == FieldValue(player);
}

void CheckOwner(const std::string& id, const std::string& player) {
  if (id.substr(0, id.find('@')) != player) RefuseAccess();
}

std::optional<DocumentSnapshot> Load(ServiceSession& session, const std::string& collection,
                                     const std::string& id) {
  auto row =
      session.Store().Query("SELECT fields FROM documents WHERE collection = ? AND id = ?", collection, id);
  if (!row.Next()) return std::nullopt;
  std::optional<DocumentFields> fields = FieldsFromJson(row.Text(0));
  if (!fields) throw DatabaseFault("document " + collection + "/" + id + " is damaged");
  return DocumentSnapshot{id, std::move(*fields)};
}

std::optional<DocumentSnapshot> ReadAsPlayer(ServiceSession& session, const std::string& collection,
                                             const std::string& id) {
  const std::string& player = session.Player();
  const Rule rule = RuleOf(collection);
  if (rule == Rule::Own) CheckOwner(id, player);
  std::optional<DocumentSnapshot> document = Load(session, collection, id);
  if (rule == Rule::Mail && document && !IsAddressee(document->Fields, player)) RefuseAccess();
  return document;
}

void Put(ServiceSession& session, const std::string& collection, const std::string& id,
         const DocumentFields& fields) {
  const std::string json = FieldsToJson(fields);
  if (json.size() + collection.size() + id.size() > kLongestDocument)
    Refuse(ServiceErrors::kDataTooLarge, "ResourceExhausted", "The document is larger than 1 MB.");
  session.Store().Run("INSERT OR REPLACE INTO documents(collection, id, fields) VALUES(?, ?, ?)", collection,
                      id, json);
}

void ChangeFields(ServiceSession& session, const std::string& collection, DocumentSnapshot document,
                  const DocumentFields& changes) {
  const Rule rule = RuleOf(collection);
  const bool marksMail = rule == Rule::Mail && changes.size() == 1 && changes.Has("Get");
  if (rule != Rule::Own && !marksMail) RefuseAccess();
  for (const auto& [name, value] : changes)
    if (value == FieldValue())
      document.Fields.Remove(name);
    else
      document.Fields[name] = value;
  Put(session, collection, document.Id, document.Fields);
}

bool Meets(const DocumentFields& fields, const QueryCondition& condition) {
  const FieldValue* value = fields.Find(condition.Field);
  if (!value || value->index() != condition.Value.index()) return false;
  switch (condition.Comparison) {
    case QueryCondition::Test::Equal:
      return *value == condition.Value;
    case QueryCondition::Test::Greater:
      return *value > condition.Value;
    case QueryCondition::Test::LessOrEqual:
      return *value <= condition.Value;
  }
  return false;
}

}  // namespace

std::string FieldsToJson(const DocumentFields& fields) {
  JsonWriter out;
  out.BeginObject();
  for (const auto& [name, value] : fields) {
    out.Member(name);
    std::visit(
        [&out](const auto& single) {
          if constexpr (std::is_same_v<std::decay_t<decltype(single)>, std::monostate>)
            out.Null();
          else
            WriteJson(out, single);
        },
        value);
  }
  out.EndObject();
  return out.Take();
}

std::optional<DocumentFields> FieldsFromJson(std::string json) {
  const JsonDocument document(std::move(json));
  if (!document.IsValid() || !document.Root().IsObject()) return std::nullopt;
  DocumentFields fields;
  for (size_t i = 0; i < document.Root().Size(); ++i) {
    const JsonValue member = document.Root().At(i);
    FieldValue& field = fields[document.Root().NameAt(i)];
    const auto take = [&](auto value) {
      if (!member.Get(value)) return false;
      field = std::move(value);
      return true;
    };
    if (!member.IsNull() && !take(std::string()) && !take(false) && !take(int64_t())) return std::nullopt;
  }
  return fields;
}

void FirestoreClient::Read(std::string collection, std::string id, OnAnswer<DocumentSnapshot> done) {
  link_.Send<DocumentSnapshot>("FirestoreRead", std::move(done),
                               [collection = std::move(collection), id = std::move(id)](auto& session) {
                                 auto document = ReadAsPlayer(session, collection, id);
                                 if (!document) RefuseWithNoRecord();
                                 return std::move(*document);
                               });
}

void FirestoreClient::Write(std::string collection, std::string id, DocumentFields fields,
                            OnAnswer<Accepted> done) {
  link_.Send<Accepted>(
      "FirestoreWrite", std::move(done),
      [collection = std::move(collection), id = std::move(id), fields = std::move(fields)](auto& session) {
        const std::string& player = session.Player();
        if (RuleOf(collection) != Rule::Own) RefuseAccess();
        CheckOwner(id, player);
        Put(session, collection, id, fields);
        return Accepted();
      });
}

void FirestoreClient::Update(std::string collection, std::string id, DocumentFields fields,
                             OnAnswer<Accepted> done) {
  link_.Send<Accepted>(
      "FirestoreUpdate", std::move(done),
      [collection = std::move(collection), id = std::move(id), fields = std::move(fields)](auto& session) {
        auto document = ReadAsPlayer(session, collection, id);
        if (!document) RefuseWithNoRecord();
        ChangeFields(session, collection, std::move(*document), fields);
        return Accepted();
      });
}

void FirestoreClient::RunTransaction(std::string collection, std::string id, TransactionBody body,
                                     OnAnswer<Accepted> done) {
  link_.Send<Accepted>(
      "FirestoreTransaction", std::move(done),
      [collection = std::move(collection), id = std::move(id), body = std::move(body)](auto& session) {
        auto document = ReadAsPlayer(session, collection, id);
        const std::optional<DocumentFields> changes = body(document ? &*document : nullptr);
        if (changes) ChangeFields(session, collection, document.value_or(DocumentSnapshot{id, {}}), *changes);
        return Accepted();
      });
}

void FirestoreClient::Query(std::string collection, std::vector<QueryCondition> conditions,
                            OnAnswer<std::vector<DocumentSnapshot>> done) {
  link_.Send<std::vector<DocumentSnapshot>>(
      "FirestoreQuery", std::move(done),
      [collection = std::move(collection), conditions = std::move(conditions)](auto& session) {
        const std::string& player = session.Player();
        const Rule rule = RuleOf(collection);
        if (rule == Rule::Own) RefuseAccess();
        std::vector<DocumentSnapshot> documents;
        auto rows = session.Store().Query("SELECT id, fields FROM documents WHERE collection = ? ORDER BY id",
                                          collection);
        while (rows.Next()) {
          std::optional<DocumentFields> fields = FieldsFromJson(rows.Text(1));
          const bool isWanted = fields && (rule == Rule::Public || IsAddressee(*fields, player)) &&
                                std::all_of(conditions.begin(), conditions.end(),
                                            [&](const auto& condition) { return Meets(*fields, condition); });
          if (isWanted) documents.push_back({rows.Text(0), std::move(*fields)});
        }
        const auto range = std::find_if(conditions.begin(), conditions.end(), [](const auto& condition) {
          return condition.Comparison != QueryCondition::Test::Equal;
        });
        if (range != conditions.end())
          std::stable_sort(documents.begin(), documents.end(), [&](const auto& a, const auto& b) {
            return *a.Fields.Find(range->Field) < *b.Fields.Find(range->Field);
          });
        return documents;
      });
}

ListenerRegistration FirestoreClient::Listen(std::string collection, std::string id, OnSnapshot changed) {
  struct Version {
    int store = 0;
    int64_t revision = -1;  // 0 if the document doesn't exist
    bool operator==(const Version&) const = default;
  };
  struct Look {
    Version version;
    std::optional<DocumentSnapshot> document;
  };
  struct Listener {
    std::string collection, id;
    OnSnapshot changed;
    Version last;
    bool isLooking = false;
    double wait = 0;
  };
  auto listener =
      std::make_shared<Listener>(Listener{std::move(collection), std::move(id), std::move(changed)});
  auto isStopped = std::make_shared<bool>(false);

  ListenerRegistration registration;
  registration.isStopped_ = isStopped;
  link_.RunEachUpdate([this, listener, isStopped](double seconds) {
    if (*isStopped) return false;
    listener->wait -= seconds;
    if (listener->isLooking || listener->wait > 0) return true;
    listener->isLooking = true;
    listener->wait = kSecondsBetweenLooks;

    // A failed request is simply followed by the next one, so the listener continues once the service is
    // back.
    const auto seen = [listener, isStopped](const Answer<Look>& look) {
      listener->isLooking = false;
      if (*isStopped || !look.IsDone() || look.value.version == listener->last) return;
      const Version last = std::exchange(listener->last, look.value.version);
      // If the store has been replaced, the document may be older or missing. This isn't reported, because
      // nobody has changed the document.
      if (last.revision >= 0 && last.store != look.value.version.store) return;
      listener->changed(look.value.document ? &*look.value.document : nullptr);
    };
    link_.Send<Look>(
        "FirestoreListen", seen,
        [collection = listener->collection, id = listener->id, last = listener->last](auto& session) {
          Look look;
          look.version = {session.StoreNo(), 0};
          {
            auto row = session.Store().Query("SELECT revision FROM documents WHERE collection = ? AND id = ?",
                                             collection, id);
            if (row.Next()) look.version.revision = row.Whole(0);
          }
          if (look.version != last) look.document = ReadAsPlayer(session, collection, id);
          return look;
        });
    return true;
  });
  return registration;
}

}  // namespace Tessera
