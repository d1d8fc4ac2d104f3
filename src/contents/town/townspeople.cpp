#include "contents/town/townspeople.h"

#include <algorithm>

#include "battle/stage/stage_start.h"
#include "battle/units/player_entity.h"
#include "battle/world_manager.h"
#include "contents/dungeon/dungeon_screen.h"
#include "contents/general_boss/general_boss_screen.h"
#include "contents/tower/tower_screen.h"
#include "contents/town/npc_entity.h"
#include "contents/town/npc_interaction.h"
#include "contents/town/npc_table.h"
#include "core/data/custom_log.h"
#include "core/data/find_or_report.h"
#include "core/screens/ui_manager.h"
#include "engine/run_data.h"
#include "engine/scene_object.h"
#include "growth/collection/collection_screen.h"
#include "mainscreen/global_menu.h"
#include "quests/new_icons.h"
#include "quests/quest_list_screen.h"
#include "shop/shop_screen.h"
#include "social/mail/mailbox_screen.h"
#include "social/ranking/ranking_screen.h"

namespace Tessera {

namespace {

constexpr double kSight = 1.9, kOutOfSight = 2.4;  // units from the hero, to begin and end a meeting
constexpr double kSwitchMargin = .7;
constexpr double kLook = .2;  // seconds between two checks of whom the hero meets

struct Meeting {
  Handle<NpcEntity> whom;
  RoutineHandle watch;
};

double DistanceToHero(const NpcEntity& npc) {
  const PlayerEntity& hero = *WorldManager::GetInstance().PlayerEnt;
  return (npc.Object().WorldPosition() - hero.Object().WorldPosition()).Length();
}

void Meet(NpcEntity* npc) {
  Meeting& meeting = RunData<Meeting>();
  if (NpcEntity* before = meeting.whom.Get()) before->OnStopEyeContact();
  meeting.whom = npc;
  if (!npc) return Screen<NpcInteractionUIManager>().OnCloseUI();
  npc->OnStartEyeContact();
  Screen<NpcInteractionUIManager>().OnOpenUI(npc->NpcKey);
}

// Returns the person whom the hero meets now, or nullptr if nobody is near. `met` is the previous result. The
// hero stays with `met` until `met` is too far away or somebody else is clearly nearer.
NpcEntity* PersonToMeet(NpcEntity* met) {
  const std::vector<NpcEntity*>& people = WorldManager::GetInstance().NpcEntList;
  const auto nearest = std::ranges::min_element(people, {}, [](auto* npc) { return DistanceToHero(*npc); });
  if (nearest == people.end()) return nullptr;
  const double distance = DistanceToHero(**nearest);
  if (met && DistanceToHero(*met) < std::min(kOutOfSight, distance + kSwitchMargin)) return met;
  return distance < kSight ? *nearest : nullptr;
}

Routine WatchHero() {
  for (;;) {
    NpcEntity* met = RunData<Meeting>().whom.Get();
    if (NpcEntity* now = PersonToMeet(met); now != met) Meet(now);
    co_await Seconds(kLook);
  }
}

struct Help {
  NpcCommandEnum type;
  void (*give)();
  std::string_view openKey = {};                    // unlock key; empty if the service is never locked
  NewIconObjectEnum dot = NewIconObjectEnum::None;  // red dot of the button that leads to the same screen
};

constexpr Help kServices[] = {
    {NpcCommandEnum::Content_General_Boss, Opens<GeneralBossUIManager>, "Content_General_Boss"},
    {NpcCommandEnum::Content_Dungeon, Opens<ContentDungeonUIManager>, "Content_Dungeon"},
    {NpcCommandEnum::Content_Infinite_Tower, Opens<ContentTowerUIManager>, "Content_Infinite_Tower"},
    {NpcCommandEnum::Menu_Shop, Opens<ShopInventoryUIManager>, "", NewIconObjectEnum::MainIconShop},
    {NpcCommandEnum::Menu_Ranking, Opens<RankingUIManager>, "Menu_Ranking"},
    {NpcCommandEnum::Menu_Post, Opens<PostBoxUIManager>, "", NewIconObjectEnum::MainIconPostBox},
    {NpcCommandEnum::Menu_Quest, Opens<QuestListUIManager>, "", NewIconObjectEnum::MainIconQuest},
    {NpcCommandEnum::Menu_Collection,
     [] { Screen<GlobalMenuUIManager>().OnMenu(CollectionUIManager::kLayout); }, "Content_Collection",
     NewIconObjectEnum::GlobalMenu_Collection},
    {NpcCommandEnum::Stage_Main, [] { StageStartSystem::OnStart(StageEnum::MainWorld); }},
    {NpcCommandEnum::Content_Treasure, [] {}},
    {NpcCommandEnum::Talk, [] {}},
};

const Help* ServiceOf(const NpcCommandRowData& row) {
  const auto* help = std::ranges::find(kServices, row.Command_Type, &Help::type);
  return help == std::end(kServices) ? nullptr : help;
}

}  // namespace

// --- The tables

const NpcInfo* NpcDataInfoSystem::GetNpcInfo(std::string_view npcKey) {
  return FindOrReport(NpcSTO::GetInstance().NpcInfoDic, npcKey, "GetNpcInfo Key Fault : ");
}

std::vector<const NpcActPatternRowData*> NpcDataInfoSystem::GetActPatternList(std::string_view npcKey) {
  std::vector<const NpcActPatternRowData*> steps;
  const NpcInfo* info = GetNpcInfo(npcKey);
  for (const NpcActPatternRowData& step : NpcSTO::GetInstance().NpcActPatternList)
    if (info && !info->Pattern_Key.empty() && step.Pattern_Key == info->Pattern_Key) steps.push_back(&step);
  return steps;
}

// --- Spawning and removing

void NpcSpawnSystem::OnSpawn(std::string_view mapKey) {
  NpcClearSystem::OnClear();
  const auto* places = NpcSTO::GetInstance().NpcMapPlaceDic.Find(mapKey);
  if (!places) return CustomLog::ErrorStop("GetNpcList Key Fault : " + std::string(mapKey));
  for (const NpcMapPlaceRowData& place : *places)
    if (NpcEntity* npc = NpcEntity::Create(place)) {
      WorldManager::GetInstance().NpcEntList.push_back(npc);
      npc->OnStartAct();
    }
  RestartRoutine(RunData<Meeting>().watch, WatchHero());
}

void NpcClearSystem::OnClear() {
  RunData<Meeting>().watch.Stop();
  Meet(nullptr);
  for (NpcEntity* npc : std::exchange(WorldManager::GetInstance().NpcEntList, {})) npc->OnRelease();
}

// --- Services

std::vector<const NpcCommandRowData*> NpcCommandSystem::GetCommandList(std::string_view npcKey) {
  std::vector<const NpcCommandRowData*> commands;
  const NpcInfo* info = NpcDataInfoSystem::GetNpcInfo(npcKey);
  for (const NpcCommandRowData& command : NpcSTO::GetInstance().NpcCommandList)
    if (info && command.Command_Key == info->Command_Key) commands.push_back(&command);
  return commands;
}

std::string_view NpcCommandSystem::GetOpenKey(const NpcCommandRowData& row) {
  const Help* help = ServiceOf(row);
  return help ? help->openKey : "";
}

void NpcCommandSystem::OnStartCommand(const NpcCommandRowData& row) {
  const Help* help = ServiceOf(row);
  if (!help) return CustomLog::ErrorStop("OnStartCommand Fault Key : " + row.Command_Key);
  help->give();
  AlarmManager::GetInstance().NewIconAreaSys.OnStartTouchAction(help->dot);
}

}  // namespace Tessera
