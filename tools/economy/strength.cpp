#include "economy/strength.h"

#include <algorithm>
#include <cmath>
#include <vector>

#include "battle/units/player_entity.h"
#include "battle/world_manager.h"
#include "engine/run_data.h"
#include "items/gear/equipment.h"
#include "skills/skill_damage.h"
#include "skills/skill_data_info.h"
#include "skills/skill_presets.h"
#include "stats/buffs.h"
#include "stats/formulas/growth_formulas.h"
#include "stats/formulas/monster_formulas.h"
#include "stats/player_battle_data.h"
#include "stats/sources/companion_stats.h"
#include "stats/sources/equipment_stats.h"
#include "stats/sources/growth_stats.h"
#include "stats/stat_store.h"

namespace Tessera::HeroStrength {

namespace {

// A source of strength and what it adds.
struct StrengthSource {
  std::string_view name;
  StatData stats;
  double allies = 0;  // damage by partners or skills, relative to a blow of the hero
};

// Returns the damage of one blow by each partner, relative to a blow of the hero.
double BlowsOfPartners(double ownBlow) {
  double blows = 0;
  for (const PlayerEntity* partner : WorldManager::GetInstance().PartnerPlayerEntList) {
    const BattleData& numbers = partner->BattleDataUse;
    blows +=
        std::lerp(numbers.NormalDamage, numbers.CriticalDamage, std::min(1., double(numbers.CriticalChance)));
  }
  return blows / ownBlow;
}

// Returns the damage of the equipped skills in a second, relative to a blow of the hero.
double BlowsOfSkills() {
  double blows = 0;
  for (const ActiveSkillRowData& slot : SkillPresetSystem::GetPresetList(1)) {
    if (!slot.IsUse) continue;
    const std::string& key = slot.SkillItemKey;
    blows += Calculation::CalculationSkillStatSystem::GetActiveSkillDamageStatValue(
                 key, SkillDataInfoSystem::GetSkillLevel(key)) *
             SkillAttackReplayCountSystem::GetReplayCount(key) /
             SkillDataInfoSystem::GetActiveSkillInfo(key).Cool_Time_Seconds;
  }
  return blows;
}

StatData Scaled(StatData stats, double factor) {
  StatData::VisitFields(stats, [&](std::string_view, auto& field) {
    if constexpr (!std::is_same_v<std::remove_cvref_t<decltype(field)>, bool>)
      field = std::remove_cvref_t<decltype(field)>(field * factor);
  });
  return stats;
}

// Returns the sources of the hero's strength. `bare` gets his stats without them.
std::vector<StrengthSource> SourcesOfStrength(StatData* bare) {
  std::vector<StrengthSource> sources;
  StrengthSource album{"album"}, equipment{"equipment"}, looks{"looks"};
  for (const auto& [source, record] : RunData<PlayerStatRecords>().PlayerUseStatDic) {
    if (source == StatDicEnum::PlayerDefault) *bare = record;
    if (source == StatDicEnum::AbilityGold) sources.push_back({"training", record});
    if (source == StatDicEnum::AbilityStatPoint) sources.push_back({"stat points", record});
    if (source == StatDicEnum::ClassGrade) sources.push_back({"classes", record});
    if (source == StatDicEnum::ClassCardPreset) sources.push_back({"cards", record});
    if (source == StatDicEnum::Artifact) sources.push_back({"relics", record});
    if (source == StatDicEnum::PetHave || source == StatDicEnum::PetEquip)
      sources.push_back({"pets", record});
    if (source == StatDicEnum::PetFairyEquip) sources.push_back({"fairies", record});
    if (source == StatDicEnum::PassiveSkill) sources.push_back({"skills", record, BlowsOfSkills()});
    if (source == StatDicEnum::MainBuff) sources.push_back({"blessings", record});
    if (source.starts_with("Skin")) looks.stats.Add(record);
    if (source.starts_with("Collection")) album.stats.Add(record);
    if (EquipmentTypeOf(source) != ItemTypeEnum::None && !source.starts_with("Skin"))
      equipment.stats.Add(record);
  }
  sources.push_back(looks);
  sources.push_back(album);
  sources.push_back(equipment);
  sources.push_back({"partners", {}, BlowsOfPartners(BlowOf(Sum()))});
  return sources;
}

double BlowsOf(const StatData& bare, const std::vector<StrengthSource>& sources,
               const StrengthSource* without) {
  StatData stats = bare;
  double allies = 1;
  for (const StrengthSource& source : sources) {
    if (&source == without) continue;
    stats.Add(source.stats);
    allies += source.allies;
  }
  return BlowOf(stats) * allies;
}

}  // namespace

StatData Sum() {
  return StatStatDicSumSystem::GetCalculateStatDicSum(true);
}

double BlowOf(const StatData& stats) {
  const BattleData hero = StatCalculateStatDicToBattleDataSystem::GetCalculateStatDicToBattleData(stats);
  double blow = std::lerp(hero.NormalDamage, hero.CriticalDamage, std::min(1., double(hero.CriticalChance)));
  blow = std::lerp(blow, hero.SuperCriticalDamage, std::min(1., double(hero.SuperCriticalChance)));
  blow = std::lerp(blow, hero.HyperCriticalDamage, std::min(1., double(hero.HyperCriticalChance)));
  return blow / (1 - hero.DecreaseMonsterHpPer);
}

double Power() {
  StatData bare;
  const std::vector<StrengthSource> sources = SourcesOfStrength(&bare);
  return BlowsOf(bare, sources, nullptr);
}

double BlowInMonsterHp(int stage) {
  const double blow = BlowOf(Sum());
  return blow * (1 + BlowsOfPartners(blow)) /
         Calculation::CalculationMonsterHpSystem::GetStageMonsterHp(stage, 1);
}

Shares Worths() {
  StatData bare;
  const std::vector<StrengthSource> sources = SourcesOfStrength(&bare);
  Shares worths;
  for (const StrengthSource& source : sources)
    worths.emplace_back(source.name, BlowsOf(bare, sources, nullptr) / BlowsOf(bare, sources, &source));
  return worths;
}

Shares Parts() {
  StatData bare;
  const std::vector<StrengthSource> sources = SourcesOfStrength(&bare);

  // Turns a new hero into this one in small steps. In each step, all sources grow by the same share. The part
  // of a source is the sum of what it adds to the logarithm of the blow in all steps.
  constexpr int kSteps = 200;
  constexpr double kNudge = 1e-4;
  const auto strength = [&](double way, const StrengthSource* more) {
    StatData stats = bare;
    double allies = 1;
    for (const StrengthSource& source : sources) {
      const double share = way + (&source == more ? kNudge : 0);
      stats.Add(Scaled(source.stats, share));
      allies += share * source.allies;
    }
    return std::log(BlowOf(stats) * allies);
  };
  Shares parts;
  for (const StrengthSource& source : sources) parts.emplace_back(source.name, 0);
  double whole = 0;
  for (int step = 0; step < kSteps; ++step) {
    const double way = std::pow((step + .5) / kSteps, 3);
    const double width = std::pow((step + 1.) / kSteps, 3) - std::pow(double(step) / kSteps, 3);
    const double here = strength(way, nullptr);
    for (size_t i = 0; i < sources.size(); ++i) {
      const double gain = (strength(way, &sources[i]) - here) / kNudge * width;
      parts[i].second += gain;
      whole += gain;
    }
  }
  for (auto& [name, part] : parts) part /= whole;
  return parts;
}

}  // namespace Tessera::HeroStrength
