#include "companions/fairies/fairy_draws.h"

#include <algorithm>

#include "account/server_manager.h"
#include "companions/fairies/fairies.h"
#include "core/numbers/get_chance.h"
#include "core/screens/alert.h"
#include "engine/numbers.h"
#include "items/summon/draw_chances.h"
#include "items/summon/draw_save.h"

namespace Tessera {

namespace {

using enum PetFairyGachaInfoKeyEnum;

constexpr int kBetweenServerSaves = 45;  // summoned fairies

struct Pool {
  std::vector<std::string> keys;
  std::vector<double> weights;
};

Pool PoolOf(PetFairyGachaInfoKeyEnum gacha) {
  Pool pool;
  const auto add = [&pool](const std::string& key, double weight) {
    pool.keys.push_back(key);
    pool.weights.push_back(weight);
  };
  const PetFairySTO& table = PetFairySTO::GetInstance();
  if (gacha == Pet_Ruby_Gacha)
    for (const auto& [key, info] : table.PetFairyInfoDic) add(key, info.Get_Rate);
  else
    for (const PetFairyDiaGachaRateData& row : table.PetFairyDiaGachaRateList)
      add(row.Fairy_Key, row.Get_Rate);
  return pool;
}

std::vector<std::string> Pick(PetFairyGachaInfoKeyEnum gacha, int count) {
  const Pool pool = PoolOf(gacha);
  std::vector<std::string> fairies;
  for (int i = 0; i < count && !pool.keys.empty(); ++i)
    fairies.push_back(pool.keys[size_t(GetChance::WeightRandomIndex(pool.weights))]);
  return fairies;
}

}  // namespace

std::vector<std::string> PetFairyGachaSystem::GetPickGachaItemList(int count) {
  return Pick(Pet_Ruby_Gacha, count);
}

std::vector<std::string> PetFairyDiaGachaSystem::GetPickDiaGachaItemList(int count) {
  return Pick(Pet_Dia_Gacha, count);
}

Price PetFairyDrawSystem::GetPrice(PetFairyGachaInfoKeyEnum gacha, int count) {
  const PetFairyGachaInfo& info = PetFairyDataInfoSystem::GetFairyGachaInfo(EnumName(gacha));
  return {info.Gacha_Need_Item_Key, Times(info.Gacha_Need_Item_Amount, count)};
}

std::vector<std::string> PetFairyDrawSystem::OnPlayGacha(PetFairyGachaInfoKeyEnum gacha, int count) {
  const Price price = GetPrice(gacha, count);
  if (!CanPayAndNotice(price)) return {};
  if (PetFairyCheckSystem::IsInventoryMaxAfterGacha(count)) {
    Alert::FlowNotice::Key("Lang_Pet_Fairy_Alert_Inventory_Full");
    return {};
  }
  const std::vector<std::string> fairies = gacha == Pet_Ruby_Gacha
                                               ? PetFairyGachaSystem::GetPickGachaItemList(count)
                                               : PetFairyDiaGachaSystem::GetPickDiaGachaItemList(count);
  if (fairies.empty()) return {};
  Pay(price);
  PetFairyToInventorySystem::OnAddItemListToInventory(fairies);
  SaveDraw("FairyGachaSave", count, kBetweenServerSaves);
  const auto rare = std::ranges::count_if(fairies, [](const std::string& key) {
    return PetFairyDataInfoSystem::GetFairyStartTier(key) == int(FairyTierEnum::SR);
  });
  if (gacha == Pet_Ruby_Gacha && rare > 0)
    ServerManager::GetInstance().EventLogSys.OnFairyGachaSRLog(int(rare));
  return fairies;
}

std::vector<PopupItem> PetFairyDrawSystem::GetChances(PetFairyGachaInfoKeyEnum gacha) {
  const Pool pool = PoolOf(gacha);
  return ChancesOf(pool.keys, pool.weights, PetFairyDataInfoSystem::GetFairyStartTier,
                   PetFairyDataInfoSystem::GetPetFairyTierNameByTierLevel);
}

}  // namespace Tessera
