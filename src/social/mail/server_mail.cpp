#include "social/mail/server_mail.h"

#include <algorithm>
#include <memory>

#include "account/documents/get_data.h"
#include "account/documents/title_records.h"
#include "account/documents/user_info_records.h"
#include "account/save_load_manager.h"
#include "account/server_manager.h"
#include "account/server_names.h"
#include "core/data/custom_log.h"
#include "core/managers/data_manager.h"
#include "engine/routine.h"
#include "engine/run_data.h"
#include "services/firestore.h"
#include "social/mail/local_mailbox.h"
#include "social/mail/post_records.h"

namespace Tessera {

namespace {

constexpr double kSecondsUntilNextTry = 60;

using Documents = std::optional<Answer<std::vector<DocumentSnapshot>>>;
using Test = QueryCondition::Test;

struct ServerMail {
  int newestNo = 0;
  RoutineHandle fetching, receiving;
};

std::string TextOf(const FieldValue& value) {
  const auto* text = std::get_if<std::string>(&value);
  return text ? *text : "";
}

void AddPostboxData(const DocumentFields& fields) {
  for (const auto& [name, value] : fields)
    if (name != "No" && name != "Json") CustomLog::ErrorStop("Fault Post " + name);
  const FieldValue* json = fields.Find("Json");
  const std::string text = json ? TextOf(*json) : "";
  PostboxPostRowData mail;
  std::string error;
  if (!FromJson(text, mail, &error)) return CustomLog::ErrorStop("AddPostboxData Critical Fault" + text);
  MailList& mails = PostboxSystem::GetPostList();
  if (!FindMail(mails, mail.No)) AddMail(mails, std::move(mail));
}

// Adds the new mails and LastPostNo to the document in the same frame, so that every save contains both or
// neither.
Routine FetchNewPosts() {
  while (true) {
    const int startNo = GetData::PlayerTitleData()->LastPostNo, endNo = RunData<ServerMail>().newestNo;
    if (startNo >= endNo) co_return;
    const auto answer = std::make_shared<Documents>();
    Firestore().Query("PostBoxPost@" + std::to_string(DataManager::GetInstance().UseServerNo),
                      {{"No", Test::Greater, int64_t(startNo)}, {"No", Test::LessOrEqual, int64_t(endNo)}},
                      [answer](const auto& given) { *answer = given; });
    co_await Until([&answer] { return answer->has_value(); });
    if ((*answer)->IsFailed()) {
      co_await Seconds(kSecondsUntilNextTry);
      continue;
    }
    for (const DocumentSnapshot& document : (*answer)->value) AddPostboxData(document.Fields);
    GetData::PlayerTitleData()->LastPostNo = endNo;
    SaveLoadManager::GetInstance().ClientSaveSys.OnPlayDataSaveNow();
  }
}

void OnNewPostChange(const DocumentSnapshot* snapshot) {
  const FieldValue* lastNo = snapshot ? snapshot->Fields.Find("LastNo") : nullptr;
  if (!lastNo) return;
  const auto* number = std::get_if<int64_t>(lastNo);
  ServerMail& mail = RunData<ServerMail>();
  mail.newestNo =
      int(std::clamp<int64_t>(number ? *number : ParseWholeNumber(TextOf(*lastNo)), 0, INT32_MAX));
  if (!mail.fetching.IsRunning()) GameRoutines().Start(mail.fetching, FetchNewPosts());
}

}  // namespace

void FirestorePostboxSystem::OnSetListen() {
  RemoveOldMails(PostboxSystem::GetPostList());
  Firestore().Listen("PostBoxMeta", ServerCallNameSystem::GetPostBoxMetaInfoDocument(), OnNewPostChange);
}

// --- Mails to everybody

MailList& PostboxSystem::GetPostList() {
  return *GetData::PlayerTitleData()->PostboxUseList;
}

std::vector<const PostboxPostRowData*> PostboxSystem::GetPostListByCheckEndDate() {
  return OpenMails(GetPostList());
}

std::optional<ItemList> PostboxSystem::ClaimToClear(int postNo) {
  const PostboxPostRowData* mail = FindMail(GetPostList(), postNo);
  if (!mail) {
    CustomLog::ErrorStop("Empty Post");
    return ItemList();
  }
  ItemList items = ItemsIn(*mail);
  if (!AreKnown(items)) return std::nullopt;
  RemoveMail(GetPostList(), postNo);
  GiveSentItems(items);
  ServerManager::GetInstance().EventLogSys.OnPostBoxGetItemLog(postNo);
  return items;
}

// --- Mails to one player

namespace {

void SetParseAndSendPost(const DocumentFields& fields) {
  ItemList items;
  for (const auto& [name, value] : fields) {
    const std::string text = TextOf(value);
    const size_t comma = text.find(',');
    if (!name.starts_with("Item") || comma == std::string::npos || comma != text.rfind(',')) continue;
    const auto amount = ParseWholeNumber(std::string_view(text).substr(comma + 1));
    if (amount != 0) items.push_back({.ItemKey = text.substr(0, comma), .Amount = amount});
  }
  const FieldValue* title = fields.Find("Title");
  const std::string titleText = title ? TextOf(*title) : "";
  PostboxLocalSystem::OnAddPrivateItemToPost(titleText, items);
  ServerManager::GetInstance().EventLogSys.OnSendPrivatePost(titleText);
}

// Adds new mails to the player's document. The document also keeps the ids of these mails while the back end
// still lists them, so that no mail is added twice.
void Receive(const std::vector<DocumentSnapshot>& documents) {
  std::vector<std::string>& received = GetData::PlayerPostData()->PrivatePostReceivedList;
  std::erase_if(received, [&](const std::string& id) {
    return std::ranges::find(documents, id, &DocumentSnapshot::Id) == documents.end();
  });
  for (const DocumentSnapshot& document : documents) {
    if (std::ranges::find(received, document.Id) != received.end()) continue;
    received.push_back(document.Id);
    SetParseAndSendPost(document.Fields);
  }
  SaveLoadManager::GetInstance().ClientSaveSys.OnPlayDataSaveNow();
}

// Marks mails as received only after the server has saved the progress that contains them. Otherwise they
// could be lost with the device.
Routine ReceivePrivatePosts() {
  const auto answer = std::make_shared<Documents>();
  while (true) {
    answer->reset();
    Firestore().Query("PostBoxPrivate",
                      {{"Server", Test::Equal, int64_t(DataManager::GetInstance().UseServerNo)},
                       {"User", Test::Equal, GetData::UserInfo()->PlayfabId},
                       {"Get", Test::Equal, false}},
                      [answer](const auto& given) { *answer = given; });
    co_await Until([&answer] { return answer->has_value(); });
    if (!(*answer)->IsFailed()) break;
    co_await Seconds(kSecondsUntilNextTry);
  }
  if ((*answer)->value.empty()) co_return;
  Receive((*answer)->value);

  ServerPlayerDataSaveSystem& server = SaveLoadManager::GetInstance().ServerPlayerDataSaveSys;
  server.Save("ForceSave");
  co_await Until([&server] { return !server.IsRunning(); });
  if (!server.IsComplete) co_return;  // the mails are marked as received at the next start
  for (const DocumentSnapshot& document : (*answer)->value) {
    DocumentFields mark;
    mark["Get"] = true;
    Firestore().Update("PostBoxPrivate", document.Id, mark);
  }
}

}  // namespace

void ServerPrivatePostboxSystem::OnStartRead() {
  RoutineHandle& receiving = RunData<ServerMail>().receiving;
  if (!receiving.IsRunning()) GameRoutines().Start(receiving, ReceivePrivatePosts());
}

}  // namespace Tessera
