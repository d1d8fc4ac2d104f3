#include "battle/drops/monster_drops.h"

#include "battle/drops/drop_item_entity.h"
#include "battle/effects/object_pool_manager.h"
#include "battle/monsters/monster_entity.h"
#include "battle/show/figures.h"
#include "battle/stage/stage_levels.h"
#include "core/managers/get_data_real_time.h"
#include "engine/numbers.h"
#include "engine/run_data.h"
#include "engine/scene.h"
#include "items/item_adding.h"
#include "items/item_packs.h"
#include "stats/formulas/stage_rewards.h"

namespace Tessera {

namespace {

constexpr size_t kDropsAFrame = 30;

// A boss of the main stage drops its gold and experience in many pieces.
constexpr std::string_view kBossPack = "Item_Package_Boss_Reward_Share";
constexpr int kGoldPieces = 20, kExpPieces = 10;
constexpr int64_t kGoldFactor = 10, kExpFactor = 2;
constexpr int64_t kSmallestShare = 10;  // amounts up to this are ignored

ItemInventoryData Piece(std::string_view itemKey, int64_t amount) {
  ItemInventoryData piece;
  piece.ItemKey = itemKey;
  piece.Amount = amount;
  return piece;
}

std::vector<ItemInventoryData> RewardOfOne(std::string_view packKey, int stageLevel) {
  const StageInfo* stage = StageDataInfoSystem::GetStageInfo(stageLevel);
  if (!stage) return {};
  return Calculation::CalculationStageRewardItemSystem::GetStageOneMonsterRewardList(*stage, packKey,
                                                                                     stageLevel);
}

}  // namespace

void MonsterDropItemListSystem::OnSetStageDropReward(MonsterEntity& monster, std::string_view rewardPackKey,
                                                     int stageLevel) {
  monster.DropItemList = RewardOfOne(rewardPackKey, stageLevel);
}

void MonsterDropItemListSystem::OnSetStageBossReward(MonsterEntity& monster, int stageLevel) {
  int64_t gold = 0, exp = 0;
  for (const ItemInventoryData& share : RewardOfOne(kBossPack, stageLevel)) {
    if (share.Amount <= kSmallestShare) continue;
    if (share.ItemKey == "Item_Gold") gold = Times(share.Amount, kGoldFactor);
    if (share.ItemKey == "Item_Exp") exp = Times(share.Amount, kExpFactor);
  }
  monster.DropItemList.assign(kGoldPieces, Piece("Item_Gold", gold));
  monster.DropItemList.insert(monster.DropItemList.end(), kExpPieces, Piece("Item_Exp", exp));
}

void MonsterDropItemListSystem::OnSetStoryReward(MonsterEntity& monster, std::string_view packKey) {
  monster.DropItemList = ItemPackSystem::GetItemPackList(packKey);
}

void ItemDropMonoUpdateSystem::OnStageDrop(const MonsterEntity& monster) {
  const Vec2 at = Figure::Of(*monster.ObjectEnt).Place();
  for (const ItemInventoryData& item : monster.DropItemList)
    RunData<GetDataRealTime>().DropItemQueue.push_back({item.ItemKey, item.Amount, at, monster.IsBoss});
}

void ItemDropMonoUpdateSystem::OnUpdate(double) {
  std::deque<GetDataRealTime::DropItem>& queue = RunData<GetDataRealTime>().DropItemQueue;
  for (size_t left = std::min(queue.size(), kDropsAFrame); left > 0; --left) {
    const GetDataRealTime::DropItem drop = std::move(queue.front());
    queue.pop_front();
    if (DropItemEntity* item = ObjectPoolDropItemSystem::Get())
      item->OnSetUse(drop.ItemKey, drop.Amount, drop.Position, drop.IsBoss);
  }
}

void ItemDropMonoUpdateSystem::OnGetAll() {
  for (const GetDataRealTime::DropItem& drop : std::exchange(RunData<GetDataRealTime>().DropItemQueue, {}))
    ItemToInventorySystem::OnAddItemToInventory(drop.ItemKey, drop.Amount);
  const std::vector<SceneObject*> objects = GameScene().Roots();
  for (SceneObject* object : objects)
    if (DropItemEntity* item = object->IsActive() ? object->Get<DropItemEntity>() : nullptr)
      item->SetPlayerGetItem();
}

}  // namespace Tessera
