#include "social/ranking/stage_tiers.h"

#include "account/documents/get_data.h"
#include "account/documents/title_records.h"
#include "battle/stage/stage_table.h"
#include "core/data/setting_sto.h"
#include "core/text/get_word.h"

namespace Tessera {

namespace {

constexpr int kHighestTier = 3;

}  // namespace

int StageTierSystem::GetTierLevel(int stageLevel) {
  for (const auto& [ranking, tier] : StageSTO::GetInstance().StageTierInfoDic)
    if (tier.Stage_Min <= stageLevel && stageLevel <= tier.Stage_Max) return tier.Tier_Level;
  return 0;
}

std::string StageTierSystem::GetTierIcon(int tierLevel) {
  switch (tierLevel) {
    case 1:
      return std::string(SettingSTO::StageRankingTierIcon_B);
    case 2:
      return std::string(SettingSTO::StageRankingTierIcon_A);
    case 3:
      return std::string(SettingSTO::StageRankingTierIcon_S);
  }
  return "";
}

std::string StageTierSystem::GetRankingTierName(int tier) {
  switch (tier) {
    case 1:
      return GetWord::Key("Lang_Ranking_UI_Tier_B");
    case 2:
      return GetWord::Key("Lang_Ranking_UI_Tier_A");
    case 3:
      return GetWord::Key("Lang_Ranking_UI_Tier_S");
  }
  return "";
}

bool StageTierCheckSystem::IsNewTier(int stageLevel) {
  return StageTierSystem::GetTierLevel(stageLevel) > GetData::PlayerTitleData()->RankTier;
}

void StageTierUpgradeSystem::OnTierUpgrade(int stageLevel) {
  int& tier = GetData::PlayerTitleData()->RankTier;
  if (tier < kHighestTier) tier = StageTierSystem::GetTierLevel(stageLevel);
}

}  // namespace Tessera
