#include "economy/stand_ins.h"

#include <algorithm>
#include <cmath>
#include <iterator>
#include <utility>

namespace Tessera {

namespace {

constexpr double kFirstDays = 12;

constexpr int kPartnerStage = 36, kFairyStage = 65;

StrengthSource Source(std::string_view name, std::initializer_list<std::pair<StatEnum, double>> stats,
                      double allies = 0) {
  StrengthSource source{name, {}, allies};
  for (const auto& [stat, value] : stats) source.stats.AddTo(stat, value);
  return source;
}

}  // namespace

std::vector<StrengthSource> StandIns::At(const Progress& progress) {
  return {Equipment(progress), Partners(progress), Fairies(progress)};
}

int64_t StandIns::DrawRelics(double days) {
  const double drawn = std::floor(Received(days, 15, 10, .5, 400));
  return int64_t(drawn - std::exchange(relics_, drawn));
}

double StandIns::Received(double days, double aDay, double byAds, double bought, double first) const {
  const double daily = (aDay - (watchesAds_ ? 0 : byAds)) * (1 + bought * (income_ - 1));
  return daily * days + first * std::min(1., days / kFirstDays);
}

// --- Equipment: all four slots alike

void StandIns::Draw(double pieces) {
  drawn_ += pieces;
  const double poolLevel = std::min(10., 1 + std::floor(std::sqrt(drawn_ / 40)));
  constexpr int kGrades = 6, kStars = 4;
  double weights[kGrades], sum = 0;
  for (int grade = 0; grade < kGrades; ++grade)
    sum += weights[grade] = grade < 1 + poolLevel / 2 ? std::pow(.25, grade) : 0;
  constexpr double kStarSum = 1 + .4 + .16 + .064;
  for (int grade = 0; grade < kGrades; ++grade)
    for (int star = 0; star < kStars; ++star)
      held_[size_t(grade * kStars + star + 1)] +=
          pieces * weights[grade] / sum * std::pow(.4, star) / kStarSum;
  for (int n = 1; n < kPieces; ++n) {
    const double needed = n % kStars == 0 ? 5 : 4;
    const double made = std::floor(held_[size_t(n)] / needed);
    held_[size_t(n)] -= made * needed;
    held_[size_t(n + 1)] += made;
  }
}

StrengthSource StandIns::Equipment(const Progress& progress) {
  Draw(Received(progress.days, 20, 10, .5, 600) - drawn_);
  for (int n = kPieces; n > piece_; --n) {
    if (held_[size_t(n)] < 1) continue;
    piece_ = n;
    pieceLevel_ /= 2;
  }
  const int set = (piece_ + 3) / 4;
  while (pieceLevel_ < 50 + 50 * set &&
         progress.pay("Item_Enchant_Stone", int64_t(4 * 3 * std::pow(pieceLevel_ + 1, 1.2 + .1 * set))))
    ++pieceLevel_;
  if (drawn_ < 1) return {.name = "equipment"};

  // The worn piece, and a tenth of those left behind.
  const auto value = [&](double start, double growth) {
    double left = 0;
    for (int n = 1; n < piece_; ++n) left += std::pow(growth, n - 1);
    const double gates = .25 * std::max(0, (pieceLevel_ - 1) / 50);
    return start * (std::pow(growth, piece_ - 1) * (1 + pieceLevel_ / 50.) * (2 + gates) + .2 * left);
  };
  return Source("equipment", {{StatEnum::AttackPerStat, value(.05, 1.32)},
                              {StatEnum::AttackLastPerStat, value(.01, 1.14)},
                              {StatEnum::CriticalAttackPerStat, value(.05, 1.32)},
                              {StatEnum::GetGoldLastPerStat, value(.01, 1.08)}});
}

// --- The others

StrengthSource StandIns::Partners(const Progress& progress) const {
  const double copies = progress.stage < kPartnerStage ? 0 : Received(progress.days, 12, 5, .7, 0);
  return Source("partners", {}, .5 * std::pow(copies, .3));
}

StrengthSource StandIns::Fairies(const Progress& progress) const {
  const double rubies = progress.stage < kFairyStage ? 0 : progress.rubies * income_;
  const double growth = std::pow(rubies, .35);
  return Source("fairies", {{StatEnum::AttackPerStat, .6 * growth},
                            {StatEnum::SuperCriticalAttackPerStat, .12 * growth}});
}

}  // namespace Tessera
