#include "economy/stand_ins.h"

#include <cmath>
#include <utility>

namespace Tessera {

namespace {

constexpr int kFairyStage = 65;

StrengthSource Source(std::string_view name, std::initializer_list<std::pair<StatEnum, double>> stats) {
  StrengthSource source{name};
  for (const auto& [stat, value] : stats) source.stats.AddTo(stat, value);
  return source;
}

}  // namespace

std::vector<StrengthSource> StandIns::At(const Progress& progress) const {
  return {Fairies(progress)};
}

int64_t StandIns::DiamondsDue(const Progress& progress) {
  constexpr double kFairiesADay = 300;
  const double passed = progress.days - std::exchange(paidUntil_, progress.days);
  if (progress.stage >= kFairyStage) due_ += kFairiesADay * passed;
  const double whole = std::floor(due_);
  due_ -= whole;
  return int64_t(whole);
}

StrengthSource StandIns::Fairies(const Progress& progress) const {
  const double rubies = progress.stage < kFairyStage ? 0 : progress.rubies * income_;
  const double growth = std::pow(rubies, .35);
  return Source("fairies", {{StatEnum::AttackPerStat, .6 * growth},
                            {StatEnum::SuperCriticalAttackPerStat, .12 * growth}});
}

}  // namespace Tessera
