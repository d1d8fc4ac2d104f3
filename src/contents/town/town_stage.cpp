#include "contents/town/town_stage.h"

#include "battle/stage/stage_course.h"
#include "battle/stage/stage_levels.h"
#include "battle/units/player_entity.h"
#include "battle/units/unit_spawn.h"
#include "battle/world_manager.h"
#include "contents/town/townspeople.h"
#include "core/events/update_manager.h"
#include "core/screens/alert.h"
#include "core/screens/ui_manager.h"
#include "mainscreen/global_menu.h"
#include "mainscreen/main_icons.h"
#include "skills/player_skill_component.h"
#include "skills/skill_casting.h"

namespace Tessera {

namespace {

constexpr const char *kTown = "Map_Town", *kPrison = "Map_Hell";

void EnterPeacefulMode() {
  auto& whenLeft = UpdateManager::GetInstance().StageChangeEvent;
  MainIconUIManager& icons = Screen<MainIconUIManager>();
  icons.OnButtonTownMode();
  whenLeft.Add({&icons, &MainIconUIManager::OnButtonBattleFieldMode});
  PlayerTownSystem::OnStartTownControlMode();
  whenLeft.Add(PlayerTownSystem::OnStopTownControlMode);
  Screen<GlobalMenuUIManager>().OnMenuAllClose();

  // Turns off automatic skills until the stage changes. The player's saved setting stays as it is. Otherwise
  // automatic skills would stay off if the game were closed during this stage.
  PlayerEntity& hero = *WorldManager::GetInstance().PlayerEnt;
  if (!hero.PlayerSkillCom->IsUseAutoSkill) return;
  SkillAutoSkillSystem::OnSetAutoSkillNotUse(hero);
  whenLeft.Add([&hero] { SkillAutoSkillSystem::OnSetAutoSkillUse(hero); });
}

void ComeToTown(int) {
  EnterPeacefulMode();
  NpcSpawnSystem::OnSpawn(kTown);
  UpdateManager::GetInstance().StageChangeEvent.Add(NpcClearSystem::OnClear);
}

double NoEnemies(int) {
  return 0;
}

// Tells beginners how to reach the townspeople, who don't react to taps.
void ExplainWalking() {
  constexpr int kBeginnersUpToStage = 100;
  if (StageDataInfoSystem::GetMaxPlayStage() <= kBeginnersUpToStage) Alert::FlowNotice::Key("Lang_Town_Walk");
}

}  // namespace

const StageCourse StartHomeTownPlaySystem::kCourse{
    .find = [] { return std::optional(StageField{kTown}); },
    .music = "",
    .untilFirstPhase = 1,
    .beginPhase = ComeToTown,
    .untilEnemies = 1.5,
    .bringEnemies = NoEnemies,
    .beginFight = ExplainWalking,
};

const StageCourse StagePrisonPlaySystem::kCourse{
    .find = [] { return std::optional(StageField{kPrison}); },
    .music = "",
    .wall = {0, 1, .5},
    .beginPhase = [](int) { EnterPeacefulMode(); },
    .untilEnemies = 1.5,
    .bringEnemies = NoEnemies,
};

}  // namespace Tessera
