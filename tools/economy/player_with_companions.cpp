#include <algorithm>
#include <functional>
#include <utility>
#include <vector>

#include "companions/fairies/fairy_draws.h"
#include "companions/fairies/fairy_growth.h"
#include "companions/partners/partner_draws.h"
#include "companions/partners/partner_tab.h"
#include "companions/partners/partners.h"
#include "companions/pets/pet_screen.h"
#include "companions/pets/pets.h"
#include "core/data/setting_sto.h"
#include "core/screens/ui_manager.h"
#include "economy/player_tools.h"
#include "economy/simulated_player.h"
#include "growth/abilities/ability_screen.h"
#include "items/item_holdings.h"
#include "items/item_packs.h"

namespace Tessera {

namespace {

constexpr std::string_view kTreat = "Item_Pet_Enchant";

}  // namespace

// Summons partners for advertisements, for all soul stones, and two a day for diamonds (more if he buys
// diamonds).
void EconomyPlayer::SummonPartners() {
  constexpr std::string_view kSouls = "Pet_Summon_Partner_Soul_Stone", kDiamonds = "Pet_Summon_Partner_Dia";
  if (!IsOpen("Partner")) return;
  for (const std::string_view way : {kSouls, kDiamonds})
    if (manner_.watchesAds && !PetSummonCheckSystem::IsAdGachaDailyLimitOverTrue(way) &&
        !PetSummonCheckSystem::IsAdGachaDelayRemain(way))
      PetSummonDrawSystem::OnAdDraw(way);
  const auto summon = [this](std::string_view way) {
    const PetSummonInfo& info = *PetSummonInfoSystem::GetPetSummonInfo(way);
    if (Held(info.Gacha_Need_Item_Key) < info.Gacha_Need_Item_Amount) return false;
    spent_[info.Gacha_Need_Item_Key] += double(info.Gacha_Need_Item_Amount);
    return !PetSummonDrawSystem::OnPaidDraw(way, 1).empty();
  };
  while (summon(kSouls)) {
  }
  while (partnersForDiamonds_ < 2 * manner_.income * Days() && summon(kDiamonds)) ++partnersForDiamonds_;
  PartnerMergeOrLevelUpSystem::OnRaiseAllPartners();
  TakeStrongestPartners();
}

void EconomyPlayer::TakeStrongestPartners() {
  std::vector<std::pair<double, std::string>> held;
  for (const auto& [key, partner] : *InventoryOf(ItemTypeEnum::Partner)) {
    const PartnerInfo& info = *PartnerInfoSystem::GetPartnerInfo(key);
    held.emplace_back(info.Player_Damage_Start_Per + info.Player_Damage_Upgrade_Per * partner.Level, key);
  }
  std::ranges::sort(held, std::greater());
  PartnerUIManager& page = *Screen<AbilityInventoryUIManager>().PartnerUIMgr;
  const auto press = [&](size_t from, size_t to, std::string_view button) {
    for (size_t i = from; i < std::min(to, held.size()); ++i) {
      page.OnSetPartnerSelect(held[i].second);
      page.ButtonUIDic[button].Click();
    }
  };
  constexpr size_t kMaxEquipped = 3;
  press(kMaxEquipped, held.size(), "Button_Un_Equip");
  press(0, kMaxEquipped, "Button_Equip");
}

// Summons as many fairies as the rubies pay for, and one a day for diamonds (more if he buys diamonds). Keeps
// all fairies of the best three kinds, because promotions use up copies, and dismantles the others.
void EconomyPlayer::KeepFairies() {
  using enum PetFairyGachaInfoKeyEnum;
  constexpr size_t kMaxEquipped = 3;
  if (!IsOpen("Menu_Pet_Fairy")) return;
  const auto call = [this](PetFairyGachaInfoKeyEnum gacha) {
    const Price price = PetFairyDrawSystem::GetPrice(gacha, 1);
    if (Held(price.ItemKey) < price.Amount || PetFairyDrawSystem::OnPlayGacha(gacha, 1).empty()) return false;
    spent_[std::string(price.ItemKey)] += double(price.Amount);
    return true;
  };
  while (call(Pet_Ruby_Gacha)) {
  }
  while (fairiesForDiamonds_ < manner_.income * Days() && call(Pet_Dia_Gacha)) ++fairiesForDiamonds_;

  std::vector<const ItemInventoryData*> best;
  std::vector<int> leaving;
  for (const ItemInventoryData* fairy :
       PetFairySortSystem::GetSortDefaultByTierEnchantLevel(PetFairyDataInfoSystem::GetFairyList())) {
    if (std::ranges::find(best, fairy->ItemKey, &ItemInventoryData::ItemKey) != best.end()) continue;
    if (best.size() < kMaxEquipped)
      best.push_back(fairy);
    else
      leaving.push_back(fairy->ItemId);
  }
  for (const ItemInventoryData* fairy : PetFairyDataInfoSystem::GetFairyList())
    if (fairy->IsEquip && std::ranges::find(best, fairy) == best.end())
      PetFairyEquipSystem::OnFairyUnEquip(fairy->ItemId);
  for (const ItemInventoryData* fairy : best) {
    if (!fairy->IsEquip) PetFairyEquipSystem::OnFairyEquip(fairy->ItemId);
    const FairyList helpers = PetFairyPromoteSystem.GetMaterialList(fairy->ItemId);
    if (helpers.size() >= FairyMerge::kNeed)
      PetFairyPromoteSystem.OnUpgrade(
          fairy->ItemId, std::vector{helpers[0]->ItemId, helpers[1]->ItemId, helpers[2]->ItemId});
  }
  PetFairyDismantleResultSystem::OnDismantle(leaving);
  const auto canGrow = [](const ItemInventoryData* fairy) {
    return !PetFairyCheckSystem::IsMaxLevel(fairy->ItemId) &&
           ItemGetInventorySystem::IsEnoughItemList(
               PetFairyLevelUpSystem::GetLevelUpNeedItemList(fairy->ItemId));
  };
  for (bool isGrown = true; isGrown;) {
    isGrown = false;
    for (const ItemInventoryData* fairy : best)
      if (canGrow(fairy)) isGrown |= PetFairyLevelUpSystem::OnUpgradeLevel(fairy->ItemId);
  }
}

// Buys every pet that he can pay for. If he has few treats, spends a tenth of the stones on them, and a tenth
// of the mithril that the gear doesn't need. Spends a third of the dice on leaves for the roulette.
void EconomyPlayer::KeepPets() {
  constexpr int kPlays = 30;  // turns of the roulette for each press
  constexpr int64_t kMithrilForGear = 800, kEnoughTreats = 100;
  if (Stage() < SettingSTO::PetExchangeStageLevelCondition) return;
  PetUIManager& place = Screen<PetUIManager>();
  for (const auto& [key, recipe] : PetSTO::GetInstance().PetMakerInfoDic) {
    if (PetCheckSystem::IsOnceThenHave(key)) continue;
    if (recipe.Make_Item_Key == kTreat && Held(kTreat) >= kEnoughTreats) continue;
    const ItemList price = ItemPackSystem::GetItemPackList(recipe.Recipe_Pack_Key);
    const int64_t share = recipe.Make_Item_Key == "Item_Leaves" ? 3 : 10;
    const int64_t kept = price[0].ItemKey == kMithril ? kMithrilForGear : 0;
    int64_t times = recipe.Is_Once ? 1 : (Held(price[0].ItemKey) - kept) / share / price[0].Amount;
    for (; times > 0 && ItemGetInventorySystem::IsEnoughItemList(price); --times) {
      for (const ItemInventoryData& item : price) spent_[item.ItemKey] += double(item.Amount);
      place.exchangeContentUISys.OnPetExchangeMakeButtonClick(key);
    }
  }
  while (Held("Item_Leaves") >= kPlays) place.ButtonUIDic["Button_Food_Play_30"].Click();
  CountDiamonds("pets");

  const auto food = [] { return Held(kTreat) + Held("Item_Fame"); };
  for (const auto& [key, pet] : *InventoryOf(ItemTypeEnum::Pet)) {
    place.PetSlotDic[key]->ButtonUIDic["Button_Select"].Click();
    for (int64_t before = -1; before != food();) {
      before = food();
      place.ButtonUIDic["Button_Equip_Level_Upgrade"].Click();
      place.ButtonUIDic["Button_Equip_Grade_Upgrade"].Click();
    }
    place.ButtonUIDic["Button_Equip"].Click();
  }
}

}  // namespace Tessera
