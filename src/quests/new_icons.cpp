#include "quests/new_icons.h"

#include <algorithm>
#include <utility>

#include "account/documents/get_data.h"
#include "account/documents/player_documents.h"
#include "core/data/custom_log.h"
#include "core/numbers/get_date_time.h"
#include "core/screens/ui_manager.h"
#include "engine/scene_object.h"
#include "quests/first_fights.h"

namespace Tessera {

namespace {

bool IsSo(const NewIcon::Question& question) {
  return question && question();
}

// What calls somebody new, gifts before chances, and among them in this order. The rest waits for the first
// wall.
constexpr NewIconObjectEnum kFirstCalls[] = {
    NewIconObjectEnum::GlobalMenu_Ability,     NewIconObjectEnum::GlobalMenu_Skill,
    NewIconObjectEnum::GlobalMenu_Equipment,   NewIconObjectEnum::MainIconPostBox,
    NewIconObjectEnum::MainIconSevenDayQuest,  NewIconObjectEnum::MainIconNovice,
    NewIconObjectEnum::MainIconAttendancePass, NewIconObjectEnum::MainIconQuest};

// How much the player has seen behind each dot. On another day, whichever, he looks anew.
OrderedMap<std::string, int>& SeenToday() {
  SeenDotsData& seen = GetData::Player()->SeenDots;
  if (std::string today = GetDateTime::GetServerToday(); seen.Day != today) seen = {.Day = std::move(today)};
  return seen.ChancesDic;
}

// The others are only seen where the player has gone.
bool IsAroundFight(NewIconObjectEnum value) {
  const std::string_view name = EnumName(value);
  return name.starts_with("MainIcon") ||
         (name.starts_with("GlobalMenu_") && std::ranges::count(name, '_') == 1);
}

}  // namespace

void AlarmNewIconAreaSystem::OnAddNewObject(SceneObject& carrier, NewIcon row) {
  Entry& entry = entries_[row.dot];
  if (entry.slot)
    return CustomLog::ErrorStop("OnAddNewObject Duplicate Key " + std::string(EnumName(row.dot)));
  auto& slot = SlotUISystem::GetSlotToContent<NewIconSlotUIEntity>(carrier);
  slot.SetActive(false);
  entry = {.row = std::move(row), .slot = &slot};
}

template <class Do>
void AlarmNewIconAreaSystem::OnWayTo(NewIconObjectEnum dot, Do act) {
  for (Entry* entry = entries_.Find(dot); entry; entry = entries_.Find(entry->row.way)) act(*entry);
}

void AlarmNewIconAreaSystem::OnLook() {
  for (auto& [dot, entry] : entries_) {
    entry.chances = 0;
    entry.calls = Shown::Nothing;
  }
  for (auto& [dot, entry] : entries_) {
    if (!entry.slot) continue;
    const Shown gift = IsSo(entry.row.gift) ? Shown::Gift : Shown::Nothing;
    const bool hasChance = IsSo(entry.row.chance);
    OnWayTo(dot, [&](Entry& each) {
      each.calls = std::max(each.calls, gift);
      each.chances += hasChance;
    });
  }
  auto& seen = SeenToday();
  for (auto& [dot, entry] : entries_)
    if (entry.slot) OnCheckSeen(entry, seen);
  const bool isInTurn = FirstFights::IsWallAhead();
  const NewIconObjectEnum first = isInTurn ? GetFirstCall() : NewIconObjectEnum::None;
  for (auto& [dot, entry] : entries_)
    if (entry.slot)
      Show(entry, isInTurn && dot != first && IsAroundFight(dot) ? Shown::Nothing : entry.calls);
}

void AlarmNewIconAreaSystem::OnCheckSeen(Entry& entry, OrderedMap<std::string, int>& seen) {
  const bool isThere = IsSo(entry.row.isThere);
  const std::string_view name = EnumName(entry.row.dot);
  const int* known = seen.Find(name);
  const int now = isThere ? entry.chances : known ? std::clamp(*known, 0, entry.chances) : 0;
  if (now > 0)
    seen[name] = now;
  else if (known)
    seen.Remove(name);
  if (isThere)
    entry.calls = Shown::Nothing;
  else if (entry.chances > now)
    entry.calls = std::max(entry.calls, Shown::Chance);
}

NewIconObjectEnum AlarmNewIconAreaSystem::GetFirstCall() const {
  if (FirstFights::AreOn()) return NewIconObjectEnum::None;
  for (const Shown loudness : {Shown::Gift, Shown::Chance})
    for (const NewIconObjectEnum dot : kFirstCalls)
      if (const Entry* entry = entries_.Find(dot); entry && entry->slot && entry->calls == loudness)
        return dot;
  return NewIconObjectEnum::None;
}

void AlarmNewIconAreaSystem::Show(Entry& entry, Shown shown) {
  if (std::exchange(entry.shown, shown) == shown) return;
  using enum NewIconSlotUIEntity::GetObjectEnum;
  entry.slot->GetObjectUIDic[Get_Gift].SetActive(shown == Shown::Gift);
  entry.slot->GetObjectUIDic[Get_Chance].SetActive(shown == Shown::Chance);
  entry.slot->SetActive(shown != Shown::Nothing);
}

void AlarmNewIconAreaSystem::OnNews(NewIconObjectEnum dot) {
  OnWayTo(dot, [](Entry& entry) { SeenToday().Remove(EnumName(entry.row.dot)); });
}

AlarmNewIconAreaSystem::Shown AlarmNewIconAreaSystem::WhatShows(NewIconObjectEnum dot) const {
  const Entry* entry = entries_.Find(dot);
  return entry && entry->slot ? entry->shown : Shown::Nothing;
}

void AlarmNewIconAreaSystem::OnStartLook() {
  RestartRoutine(follow_, Follow());
}

Routine AlarmNewIconAreaSystem::Follow() {
  constexpr double kAtWork = .3, kInFight = 2;  // from one look to the next
  const auto isAtWork = [] { return UIManager::GetInstance().AndroidBackButtonCloseSys.IsHaveStack(); };
  for (;;) {
    OnLook();
    if (isAtWork()) {
      co_await Seconds(kAtWork);
    } else {
      co_await UntilOrTimeout(isAtWork, kInFight);
    }
  }
}

NewIcon::Question WhileShown(const SceneObject& page) {
  return [page = Handle<const SceneObject>(&page)] { return page && page->IsActive(); };
}

void ButtonExtension::OnAddNewIconArea(Button& button, NewIcon row) {
  AlarmManager::GetInstance().NewIconAreaSys.OnAddNewObject(button.Object(), std::move(row));
}

}  // namespace Tessera
