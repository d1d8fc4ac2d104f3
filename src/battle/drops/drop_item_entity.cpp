#include "battle/drops/drop_item_entity.h"

#include "battle/effects/effect_manager.h"
#include "battle/effects/object_pool_manager.h"
#include "battle/units/player_entity.h"
#include "core/managers/get_data_real_time.h"
#include "core/screens/ui_manager.h"
#include "engine/random.h"
#include "engine/tween.h"
#include "engine/view/renderers.h"
#include "items/item_adding.h"
#include "items/item_info.h"
#include "items/popups/item_log.h"
#include "mainscreen/world_manager.h"

namespace Tessera {

namespace {

constexpr double kScatterSeconds = .5, kRestSeconds = 1, kFlySeconds = .25;
constexpr double kScatter = .5, kJumpHeight = 1;
constexpr double kBossScatter = 3, kBossJumpHeight = 2.4;
constexpr double kFlyHeight = 1.5;   // of the arc, in the middle of the way
constexpr double kHeroMiddle = 1.4;  // where things reach the hero
constexpr double kShadow = .9;

// What lies about most has a picture that reads well when it is small.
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

}  // namespace

void DropItemEntity::Equip(SceneObject& object) {
  DropItemEntity& drop = object.Add<DropItemEntity>();
  drop.itemIcon_ = &object.Add<SpriteRenderer>();
}

void DropItemEntity::OnSetUse(std::string_view itemKey, int64_t amount, Vec2 dropPosition, bool isBoss) {
  itemKey_ = itemKey;
  amount_ = amount;
  if (GetDataRealTime::IsPowerSaveMode) return SetPlayerGetItem();
  SetPicture(*itemIcon_, itemKey);
  itemIcon_->ShadowWidth = 0;
  Object().SetPosition(dropPosition);
  StartRoutine(Drop(isBoss), *this);
}

void DropItemEntity::SetPlayerGetItem() {
  ItemToInventorySystem::OnAddItemToInventory(itemKey_, amount_);
  if (GetItemListUIManager* log = FindScreen<GetItemListUIManager>()) log->OnShowAdd(itemKey_, amount_);
  ObjectPoolDropItemSystem::Release(Object());
}

Routine DropItemEntity::Drop(bool isBoss) {
  Scatter(isBoss);
  co_await Seconds(kScatterSeconds);
  itemIcon_->ShadowWidth = kShadow;
  PlayEffect("Drop_Land", Object().WorldPosition());
  co_await Seconds(kRestSeconds);
  itemIcon_->ShadowWidth = 0;
  if (GetDataRealTime::IsBattleStart && WorldManager::GetInstance().PlayerEnt) {
    FlyHome();
    co_await Seconds(kFlySeconds);
    PlayEffect("Drop_Taken", Object().WorldPosition() + Vec2{0, kHeroMiddle});
  }
  SetPlayerGetItem();
}

void DropItemEntity::Scatter(bool isBoss) {
  const double reach = isBoss ? kBossScatter : kScatter;
  const double height = isBoss ? kBossJumpHeight : kJumpHeight;
  const double seconds = isBoss ? Chance().Between(.2, kScatterSeconds) : kScatterSeconds;
  const Vec2 from = Object().Position();
  const double x = Chance().Between(-reach, reach);
  const Vec2 way{x, Chance().Between(-reach, reach)};
  GameTweens().Start(*this, 0, 1, seconds,
                     [this, from, way, height](double share) {
                       Object().SetPosition(from + way * share);
                       itemIcon_->Shift.y = height * Arc(share);
                     },
                     {.ease = Ease::Linear});
}

// To where the hero is by then.
void DropItemEntity::FlyHome() {
  const Vec2 from = Object().Position();
  GameTweens().Start(*this, 0, 1, kFlySeconds,
                     [this, from](double share) {
                       const Vec2 hero = WorldManager::GetInstance().PlayerEnt->Object().WorldPosition();
                       Object().SetPosition(from + (hero - from) * share);
                       itemIcon_->Shift.y = kHeroMiddle * share + kFlyHeight * Arc(share);
                     },
                     {.ease = Ease::InQuint});
}

}  // namespace Tessera
