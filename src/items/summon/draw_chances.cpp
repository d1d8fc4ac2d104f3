#include "items/summon/draw_chances.h"

#include <algorithm>
#include <cmath>
#include <cstdio>
#include <map>
#include <numeric>

#include "core/data/custom_log.h"
#include "core/numbers/get_chance.h"
#include "core/text/get_word.h"
#include "engine/random.h"
#include "growth/relics/artifacts.h"
#include "items/item_holdings.h"
#include "items/item_info.h"
#include "items/popups/item_look.h"
#include "items/summon/draw_counts.h"

namespace Tessera {

namespace {

constexpr int kHighestGrade = 6, kStars = 4;

// Returns the pieces of a grade and star. If the table has none, returns those of the next lower star or
// grade. Otherwise the player would pay and get nothing.
std::vector<std::string> Candidates(ItemTypeEnum type, int grade, int star) {
  for (; grade > 0; --grade, star = kStars)
    for (; star > 0; --star)
      if (auto pieces = ItemDataInfoSystem::GetEquipItemByClassAndStar(type, grade, star); !pieces.empty())
        return pieces;
  return {};
}

int GetClassGradeEquipGacha(const ItemGachaRateData& band) {
  const int grade = GetChance::WeightRandomIndex(band.Grade_Rates) + 1;
  if (grade > kHighestGrade) CustomLog::ErrorStop("GetClassGradeEquipGacha Grade 7 must not come");
  return std::min(grade, kHighestGrade);
}

// Each pool is named after the type of its items.
ItemTypeEnum TypeOf(std::string_view gachaKey) {
  return *EnumFromName<ItemTypeEnum>(EnumName(ItemGachaSystem::GetGachaType(gachaKey)));
}

std::string NameOfStar(int star) {
  return GetWord::Key("Lang_Gacha_Star_N", {std::to_string(star)});
}

struct Relics {
  std::vector<std::string> keys;
  std::vector<double> weights;
};

Relics DrawableRelics() {
  Relics relics;
  for (const auto& [key, info] : ArtifactSTO::GetInstance().Dic) {
    // A relic without an inventory entry would be paid for and lost.
    if (!ItemGetInventorySystem::GetItemInventoryData(key) || ItemArtifactSystem::IsMaxLevel(key) ||
        info.Gacha_Rate <= 0)
      continue;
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
    const int grade = GetClassGradeEquipGacha(*band);
    const int star = GetChance::WeightRandomIndex(band->Star_Rates) + 1;
    const std::vector<std::string> pieces = Candidates(type, grade, star);
    if (!pieces.empty()) drawn.push_back(pieces[size_t(Chance().Whole(0, int(pieces.size())))]);
  }
  return drawn;
}

bool ItemGachaEquipSystem::IsDrawable(std::string_view itemKey) {
  return ItemDataInfoSystem::GetItemClassGrade(itemKey) <= kHighestGrade;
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
  const int decimals = percent > 0 ? std::clamp(2 - int(std::floor(std::log10(percent))), 0, 4) : 0;
  char text[32];
  std::snprintf(text, sizeof text, "%.*f%%", decimals, percent);
  return text;
}

std::vector<PopupItem> ChancesOf(const std::vector<std::string>& keys, const std::vector<double>& weights,
                                 int (*gradeOf)(std::string_view key), std::string (*nameOf)(int grade)) {
  struct Grade {
    std::string_view first;  // key of the item that represents the grade
    double weight = 0;
  };
  std::map<int, Grade> grades;
  for (size_t i = 0; i < keys.size(); ++i) {
    if (weights[i] <= 0) continue;
    Grade& grade = grades.try_emplace(gradeOf(keys[i]), Grade{keys[i]}).first->second;
    grade.weight += weights[i];
  }
  std::vector<PopupItem> chances;
  for (const auto& [number, grade] : grades) {
    chances.push_back(ThingOf(grade.first, InPercent(grade.weight, weights)));
    chances.back().name = nameOf(number);
  }
  return chances;
}

Subject ChancesOf(std::string_view gachaKey) {
  Subject chances{Speaker::Orben};
  if (ItemGachaSystem::IsArtifact(gachaKey)) {
    const Relics relics = DrawableRelics();
    for (size_t i = 0; i < relics.keys.size(); ++i)
      chances.things.push_back(ThingOf(relics.keys[i], InPercent(relics.weights[i], relics.weights)));
  } else if (const ItemGachaRateData* band = ItemGachaSystem::GetCurrentGachaRateData(gachaKey)) {
    const ItemTypeEnum type = TypeOf(gachaKey);
    std::vector<std::string> grades, stars;
    for (int i = 0; i < int(band->Grade_Rates.size()); ++i)
      grades.push_back(Candidates(type, std::min(kHighestGrade, i + 1), 1).front());
    for (int i = 0; i < int(band->Star_Rates.size()); ++i)
      stars.push_back(Candidates(type, 1, i + 1).front());
    chances.things = ChancesOf(grades, band->Grade_Rates, ItemDataInfoSystem::GetItemClassGrade,
                               ItemDataInfoSystem::GetItemClassGradeTextByGradeLevel);
    for (PopupItem& grade : chances.things) grade.stars.clear();
    chances.more = ChancesOf(stars, band->Star_Rates, ItemDataInfoSystem::GetStarGrade, NameOfStar);
  }
  return chances;
}

}  // namespace Tessera
