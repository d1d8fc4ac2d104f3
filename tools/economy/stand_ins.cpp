#include "economy/stand_ins.h"

#include <algorithm>
#include <cmath>
#include <iterator>
#include <utility>

namespace Tessera {

namespace {

constexpr double kFirstDays = 12;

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

static int64_t New(double total, double& before) {
  return int64_t(std::floor(total) - std::exchange(before, std::floor(total)));
}

int64_t StandIns::DrawRelics(double days) {
  return New(Received(days, 15, 10, .5, 400), relics_);
}

int64_t StandIns::DrawGear(double days) {
  return New(Received(days, 20, 10, .5, 600), gear_);
}

double StandIns::Received(double days, double aDay, double byAds, double bought, double first) const {
  const double daily = (aDay - (watchesAds_ ? 0 : byAds)) * (1 + bought * (income_ - 1));
  return daily * days + first * std::min(1., days / kFirstDays);
}

StrengthSource StandIns::Fairies(const Progress& progress) const {
  const double rubies = progress.stage < kFairyStage ? 0 : progress.rubies * income_;
  const double growth = std::pow(rubies, .35);
  return Source("fairies", {{StatEnum::AttackPerStat, .6 * growth},
                            {StatEnum::SuperCriticalAttackPerStat, .12 * growth}});
}

}  // namespace Tessera
