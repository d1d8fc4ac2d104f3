#include "items/summon/draw_chances.h"

#include <algorithm>
#include <cmath>
#include <cstdio>
#include <map>
#include <numeric>

#include "core/numbers/get_chance.h"
#include "core/text/get_word.h"
#include "engine/random.h"
#include "growth/relics/artifacts.h"
#include "items/item_info.h"
#include "items/popups/item_look.h"
#include "items/summon/draw_counts.h"

namespace Tessera {

namespace {

constexpr int kHighestGrade = 6, kStars = 4;

// What the player has paid for he gets: where the table has no piece of a grade and star, the nearest lesser
// one.
std::vector<std::string> Candidates(ItemTypeEnum type, int grade, int star) {
  for (; grade > 0; --grade, star = kStars)
    for (; star > 0; --star)
      if (auto pieces = ItemDataInfoSystem::GetEquipItemByClassAndStar(type, grade, star); !pieces.empty())
        return pieces;
  return {};
}

// Pools are named after what they give.
ItemTypeEnum TypeOf(std::string_view gachaKey) {
  return *EnumFromName<ItemTypeEnum>(EnumName(ItemGachaSystem::GetGachaType(gachaKey)));
}

struct Relics {
  std::vector<std::string> keys;
  std::vector<double> weights;
};

Relics DrawableRelics() {
  Relics relics;
  for (const auto& [key, info] : ArtifactSTO::GetInstance().Dic) {
    if (ItemArtifactSystem::IsMaxLevel(key) || info.Gacha_Rate <= 0) continue;
    relics.keys.push_back(key);
    relics.weights.push_back(info.Gacha_Rate);
  }
  return relics;
}

}  // namespace

std::vector<std::string> ItemGachaEquipSystem::GetGachaEquipItem(std::string_view gachaKey, int gachaCount) {
  std::vector<std::string> drawn;
  const ItemGachaRateData* band = ItemGachaSystem::GetCurrentGachaRateData(gachaKey);
  if (!band) return drawn;
  const ItemTypeEnum type = TypeOf(gachaKey);
  for (int i = 0; i < gachaCount; ++i) {
    const int grade = std::min(kHighestGrade, GetChance::WeightRandomIndex(band->Grade_Rates) + 1);
    const int star = GetChance::WeightRandomIndex(band->Star_Rates) + 1;
    const std::vector<std::string> pieces = Candidates(type, grade, star);
    if (!pieces.empty()) drawn.push_back(pieces[size_t(Chance().Whole(0, int(pieces.size())))]);
  }
  return drawn;
}

std::vector<std::string> ItemGachaArtifactSystem::GetGachaArtifactItem(int gachaCount) {
  const Relics relics = DrawableRelics();
  std::vector<std::string> drawn;
  for (int i = 0; i < gachaCount && !relics.keys.empty(); ++i)
    drawn.push_back(relics.keys[size_t(GetChance::WeightRandomIndex(relics.weights))]);
  return drawn;
}

bool ItemGachaArtifactSystem::IsAllMaxLevel() {
  return DrawableRelics().keys.empty();
}

std::vector<std::string> DrawFromPool(std::string_view gachaKey, int gachaCount) {
  return ItemGachaSystem::IsArtifact(gachaKey)
             ? ItemGachaArtifactSystem::GetGachaArtifactItem(gachaCount)
             : ItemGachaEquipSystem::GetGachaEquipItem(gachaKey, gachaCount);
}

std::string InPercent(double weight, const std::vector<double>& weights) {
  const double percent = 100 * weight / std::accumulate(weights.begin(), weights.end(), 0.);
  const int decimals = std::clamp(2 - int(std::floor(std::log10(percent))), 0, 4);
  char text[32];
  std::snprintf(text, sizeof text, "%.*f%%", decimals, percent);
  return text;
}

Subject ChancesOf(std::string_view gachaKey) {
  Subject chances{"Orben"};
  if (ItemGachaSystem::IsArtifact(gachaKey)) {
    const Relics relics = DrawableRelics();
    for (size_t i = 0; i < relics.keys.size(); ++i)
      chances.things.push_back(ThingOf(relics.keys[i], InPercent(relics.weights[i], relics.weights)));
    return chances;
  }
  const ItemGachaRateData* band = ItemGachaSystem::GetCurrentGachaRateData(gachaKey);
  if (!band) return chances;
  // A piece of each grade and star stands for all of them.
  const auto like = [&](int grade, int star, const std::vector<double>& weights, int row, std::string name) {
    const std::vector<std::string> pieces = Candidates(TypeOf(gachaKey), grade, star);
    ShownThing thing =
        ThingOf(pieces.empty() ? "" : pieces.front(), InPercent(weights[size_t(row)], weights));
    thing.name = std::move(name);
    return thing;
  };
  for (int i = 0; i < int(band->Grade_Rates.size()); ++i) {
    if (band->Grade_Rates[size_t(i)] <= 0) continue;
    chances.things.push_back(
        like(i + 1, 1, band->Grade_Rates, i, ItemDataInfoSystem::GetItemClassGradeTextByGradeLevel(i + 1)));
    chances.things.back().stars.clear();
  }
  for (int i = 0; i < int(band->Star_Rates.size()); ++i)
    if (band->Star_Rates[size_t(i)] > 0)
      chances.more.push_back(
          like(1, i + 1, band->Star_Rates, i, GetWord::Key("Lang_Gacha_Star_N", {std::to_string(i + 1)})));
  return chances;
}

std::vector<ShownThing> ChancesOf(const std::vector<std::string>& keys, const std::vector<double>& weights,
                                  int (*gradeOf)(std::string_view key), std::string (*nameOf)(int grade)) {
  struct Grade {
    std::string_view first;
    double weight = 0;
  };
  std::map<int, Grade> grades;
  for (size_t i = 0; i < keys.size(); ++i) {
    Grade& grade = grades[gradeOf(keys[i])];
    if (grade.first.empty()) grade.first = keys[i];
    grade.weight += weights[i];
  }
  std::vector<ShownThing> chances;
  for (const auto& [number, grade] : grades) {
    chances.push_back(ThingOf(grade.first, InPercent(grade.weight, weights)));
    chances.back().name = nameOf(number);
  }
  return chances;
}

}  // namespace Tessera
