#include "battle/stage/beginner_helpers.h"

#include <sstream>

#include "battle/units/player_entity.h"
#include "battle/units/unit_labels.h"
#include "battle/units/unit_spawn.h"
#include "core/events/update_manager.h"
#include "core/text/get_word.h"
#include "engine/random.h"

namespace Tessera {

namespace {

constexpr int kHelpers = 5;
constexpr double kSize = .62;

std::vector<std::string> HelperNames() {
  std::vector<std::string> names;
  std::istringstream text(GetWord::Key("Lang_Stage_Beginner_Helpers_Names"));
  for (std::string name; std::getline(text, name, '/');) names.push_back(name);
  names.resize(kHelpers, "Guider");
  return names;
}

std::string TwoDigits(std::string_view prefix, int number) {
  return std::string(prefix) + char('0' + number / 10) + char('0' + number % 10);
}

}  // namespace

void StageBeginnerHelperSystem::OnSetFiveHelpers(int stageLevel) {
  using Skills = std::vector<ActiveSkillRowData>;
  ActiveSkillRowData dash;
  dash.SkillItemKey = "Item_Skill_Active_01";
  dash.IsUse = true;
  const std::vector<std::string> names = HelperNames();
  for (int i = 1; i <= kHelpers; ++i) {
    const bool isLeader = i == 1;
    const std::string skin = isLeader ? "Item_Skin_Guide_01" : TwoDigits("Item_Skin_Player_Class_", i);
    const std::string weapon = TwoDigits("Item_Weapon_", isLeader ? 5 : Chance().Whole(5, 20));
    PlayerEntity& helper = SpawnFighter({.size = kSize,
                                         .numbers = GetBattleData(stageLevel),
                                         .skills = isLeader ? Skills{dash} : Skills{},
                                         .skin = skin,
                                         .weapon = weapon,
                                         .name = names[size_t(i - 1)]});
    UpdateManager::GetInstance().StageFirstClearEvent.Add({Handle(helper), &PlayerEntity::OnRelease});
  }
}

BattleData StageBeginnerHelperSystem::GetBattleData(int stageLevel) {
  const auto perLevel = [&](double lowest, double highest) {
    return Chance().Between(lowest, highest) * stageLevel;
  };
  BattleData numbers;
  numbers.NormalDamage = perLevel(200, 250);
  numbers.CriticalDamage = perLevel(250, 300);
  numbers.CriticalChance = .1;
  numbers.SuperCriticalDamage = perLevel(300, 350);
  numbers.SuperCriticalChance = .01;
  numbers.AttackSpeed = 1;
  numbers.MoveSpeed = float(Chance().Between(3, 5));
  numbers.AttackDelay = .1f;
  numbers.AttackRange = 3;
  numbers.FullHp = Chance().Whole(1'000'000, 99'999'999);
  return numbers;
}

}  // namespace Tessera
