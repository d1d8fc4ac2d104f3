#include "battle/drops/drop_item_entity.h"

#include <cmath>

#include "battle/effects/effect_manager.h"
#include "battle/effects/object_pool_manager.h"
#include "battle/show/fight_look.h"
#include "battle/show/figures.h"
#include "battle/show/interlude.h"
#include "battle/units/player_entity.h"
#include "battle/world_manager.h"
#include "core/managers/get_data_real_time.h"
#include "core/screens/ui_manager.h"
#include "engine/clock.h"
#include "engine/random.h"
#include "engine/run_data.h"
#include "engine/scene_object.h"
#include "engine/tween.h"
#include "engine/view/renderers.h"
#include "items/item_adding.h"
#include "items/item_info.h"
#include "items/popups/item_log.h"

namespace Tessera {

namespace {

using namespace FightLook;

constexpr double kScatterSeconds = .5, kRestSeconds = 1, kFlySeconds = .25;
constexpr double kScatter = .5, kJumpHeight = 1;
constexpr double kBossScatter = 3;
constexpr double kHeroMiddle = 1.4;  // height at which items reach the hero
constexpr double kShadow = .9;

// Loot has its own random source. Otherwise a fight would take a different course when its loot isn't shown.
struct LootShow {
  Random chance;
};
Random& LootChance() {
  return RunData<LootShow>().chance;
}

// Gold and experience have pictures of their own, which are easy to recognise when small.
void SetPicture(SpriteRenderer& sprite, std::string_view itemKey) {
  constexpr double kIconSize = .75;
  sprite.Stretch = {1, 1};
  if (itemKey == "Item_Gold") {
    sprite.Picture = "Drop/Coin";
  } else if (itemKey == "Item_Exp") {
    sprite.Picture = "Drop/Exp";
  } else {
    sprite.Picture = ItemDataInfoSystem::GetItemIcon(itemKey);
    sprite.Stretch = {kIconSize, kIconSize};
  }
}

void PlayEffect(std::string_view key, Vec2 at) {
  EffectTargetPositionPlaySystem::OnStartPositionEffect(at, key, 0, false);
}

double Arc(double share) {
  return 4 * share * (1 - share);
}

// Returns a random point on a small ring, relative to the place where the hero will land.
Vec2 RingPlace() {
  const double angle = LootChance().Between(0, 2 * M_PI);
  return {kGatherRing * std::cos(angle), kGatherRing * std::sin(angle) * .6};
}

bool HeroIsSeen() {
  const PlayerEntity* hero = WorldManager::GetInstance().PlayerEnt;
  return hero && hero->Object().IsActive();
}

}  // namespace

void DropItemEntity::Equip(SceneObject& object) {
  DropItemEntity& drop = object.Add<DropItemEntity>();
  drop.itemIcon_ = &object.Add<SpriteRenderer>();
}

void DropItemEntity::OnSetUse(std::string_view itemKey, int64_t amount, Vec2 dropPosition, bool isBoss) {
  itemKey_ = itemKey;
  amount_ = amount;
  if (RunData<GetDataRealTime>().IsPowerSaveMode) return SetPlayerGetItem();
  SetPicture(*itemIcon_, itemKey);
  if (GetItemListUIManager* log = FindScreen<GetItemListUIManager>()) log->OnShowFalling(itemKey);
  itemIcon_->ShadowWidth = 0;
  Object().SetPosition(dropPosition);
  StartRoutine(Drop(isBoss), *this);
}

void DropItemEntity::SetPlayerGetItem() {
  AddToInventory();
  ObjectPoolDropItemSystem::Release(Object());
}

void DropItemEntity::AddToInventory() {
  const std::string itemKey = std::exchange(itemKey_, {});
  if (itemKey.empty()) return;  // already received; only the picture is still flying
  ItemToInventorySystem::OnAddItemToInventory(itemKey, amount_);
  if (GetItemListUIManager* log = FindScreen<GetItemListUIManager>()) log->OnShowAdd(itemKey, amount_);
}

Routine DropItemEntity::Drop(bool isBoss) {
  Scatter(isBoss);
  co_await Seconds(kScatterSeconds);
  itemIcon_->ShadowWidth = kShadow;
  PlayEffect("Drop_Land", Object().WorldPosition());
  const double end = GameClock().GameTime() + kRestSeconds;
  const auto isRested = [end] { return GameClock().GameTime() >= end; };
  co_await Until([=] { return isRested() || Interlude::LootGoal(); });
  itemIcon_->ShadowWidth = 0;
  if (RunData<GetDataRealTime>().IsBattleStart && WorldManager::GetInstance().PlayerEnt) {
    FlyTo(HeroHands(), kFlySeconds);
    co_await Seconds(kFlySeconds);
    ShowTaken();
    co_return SetPlayerGetItem();
  }

  // The fight is paused or over. The player receives the item when its time on the ground ends. Until then,
  // its picture may already move to the place where the loot gathers.
  if (const Interlude::Goal* goal = Interlude::LootGoal()) {
    const bool isUp = goal->height > 0;
    const Vec2 after = isBoss ? kGatherAfterOfBoss : kGatherAfter;
    const double left = end - GameClock().GameTime(),
                 wait = std::min(LootChance().Between(after.x, after.y), left / 2);
    const Goal way{goal->place + (isUp ? Vec2() : RingPlace()), goal->height};
    co_await Seconds(wait);
    const double seconds = std::min(kGatherSeconds, left - wait);
    FlyTo(way, seconds);
    co_await Seconds(seconds);
    if (isUp) ShowTaken();
    if (isUp) itemIcon_->Picture.clear();
  }
  co_await Until(isRested);
  AddToInventory();
  if (!itemIcon_->Picture.empty() && HeroIsSeen()) {
    FlyTo(HeroHands(), kIntoHands);
    co_await Seconds(kIntoHands);
    ShowTaken();
  }
  ObjectPoolDropItemSystem::Release(Object());
}

void DropItemEntity::ShowTaken() {
  PlayEffect("Drop_Taken", Object().WorldPosition() + Vec2{0, itemIcon_->Shift.y});
}

void DropItemEntity::Scatter(bool isBoss) {
  const double reach = isBoss ? kBossScatter : kScatter;
  const double height = isBoss ? 0 : kJumpHeight;
  const double seconds = isBoss ? LootChance().Between(.2, kScatterSeconds) : kScatterSeconds;
  const Vec2 from = Object().Position();
  const double x = LootChance().Between(-reach, reach);
  const Vec2 way{x, LootChance().Between(-reach, reach)};
  GameTweens().Start(*this, 0, 1, seconds,
                     [this, from, way, height](double share) {
                       Object().SetPosition(from + way * share);
                       itemIcon_->Shift.y = height * Arc(share);
                     },
                     {.ease = Ease::Linear});
}

DropItemEntity::Goal DropItemEntity::HeroHands() {
  return {Figure::Of(*WorldManager::GetInstance().PlayerEnt->ObjectEnt).Place(), kHeroMiddle};
}

void DropItemEntity::FlyTo(Goal goal, double seconds) {
  const auto fly = [=, this, from = Object().Position(), up = itemIcon_->Shift.y,
                    size = itemIcon_->Stretch](double share) {
    Object().SetPosition(from + (goal.place - from) * share);
    itemIcon_->Shift.y = up + (goal.height - up) * share;
    itemIcon_->Stretch = size * (1 + kCoinGrows * Arc(share));
  };
  GameTweens().Start(*this, 0, 1, seconds, fly, {.ease = Ease::InQuint});
}

}  // namespace Tessera
