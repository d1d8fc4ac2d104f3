#include "stats/stat_data.h"

#include <array>
#include <variant>

namespace Tessera {

namespace {

using Field = std::variant<double StatData::*, float StatData::*>;

// The fields of the stats before StatEnum::None, in the order of StatEnum.
constexpr std::array<Field, size_t(StatEnum::None)> kFields = {
    &StatData::AttackStat,
    &StatData::AttackPerStat,
    &StatData::CriticalAttackPerStat,
    &StatData::CriticalChancePerStat,
    &StatData::SuperCriticalAttackPerStat,
    &StatData::SuperCriticalChancePerStat,
    &StatData::AttackLastPerStat,
    &StatData::HyperCriticalChancePerStat,
    &StatData::HyperCriticalAttackPerStat,
    &StatData::SkillDamagePerStat,
    &StatData::HpStat,
    &StatData::HpPerStat,
    &StatData::IncreaseDungeonClear01,
    &StatData::IncreaseDungeonClear02,
    &StatData::IncreaseDungeonClear03,
    &StatData::IncreaseDungeonClear04,
    &StatData::IncreaseDungeonClear05,
    &StatData::IncreaseDungeonClear06,
    &StatData::AttackSpeedStat,
    &StatData::AttackSpeedPerStat,
    &StatData::MoveSpeedStat,
    &StatData::MoveSpeedPerStat,
    &StatData::AttackRangeStat,
    &StatData::GetSkillStoneChanceStat,
    &StatData::GetSkillStoneChancePerStat,
    &StatData::GetTreasureChanceStat,
    &StatData::GetTreasureChancePerStat,
    &StatData::GetMonsterDropItemChanceStat,
    &StatData::GetMonsterDropItemChancePerStat,
    &StatData::GetEnchantStoneChanceStat,
    &StatData::GetEnchantStoneChancePerStat,
    &StatData::GetGoldPerStat,
    &StatData::GetGoldLastPerStat,
    &StatData::GetExpPerStat,
    &StatData::GetExpLastPerStat,
    &StatData::DecreaseAllSkillCoolTimePerStat,
    &StatData::DecreaseMonsterHpPerStat,
    &StatData::DecreaseStageKillCountPerStat,
    &StatData::DecreaseBossHpPerStat,
};
static_assert(kFields.back() != Field(), "each stat before None has its field");

// Calls `change` with the stat's field and the value, converted to the field's type. Returns false if the
// stat has no field.
template <class Change>
bool ChangeField(StatData& record, StatEnum stat, double value, Change change) {
  if (size_t(stat) >= kFields.size()) return false;
  std::visit([&]<class Number>(Number StatData::*field) { change(record.*field, Number(value)); },
             kFields[size_t(stat)]);
  return true;
}

}  // namespace

bool StatData::AddTo(StatEnum stat, double value) {
  return ChangeField(*this, stat, value, [](auto& field, auto number) { field += number; });
}

bool StatData::Set(StatEnum stat, double value) {
  return ChangeField(*this, stat, value, [](auto& field, auto number) { field = number; });
}

void StatData::Add(const StatData& other) {
  for (const Field& which : kFields) std::visit([&](auto field) { this->*field += other.*field; }, which);
}

}  // namespace Tessera
