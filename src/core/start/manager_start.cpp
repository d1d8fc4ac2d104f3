#include "core/start/manager_start.h"

#include "account/save_load_manager.h"
#include "account/server_manager.h"
#include "account/user_manager.h"
#include "battle/monsters/monster_manager.h"
#include "battle/stage/stage_manager.h"
#include "battle/units/player_manager.h"
#include "companions/partner_manager.h"
#include "companions/pet_fairy_manager.h"
#include "companions/pet_summon_manager.h"
#include "companions/skin_manager.h"
#include "contents/content_manager.h"
#include "core/effects/effect_manager.h"
#include "core/effects/object_pool_manager.h"
#include "core/events/update_manager.h"
#include "core/sound/sound_manager.h"
#include "core/time/timer_manager.h"
#include "events/event_manager.h"
#include "growth/ability_manager.h"
#include "growth/collection_manager.h"
#include "items/equipment_manager.h"
#include "items/item_box_manager.h"
#include "items/item_manager.h"
#include "mainscreen/map_manager.h"
#include "mainscreen/world_manager.h"
#include "quests/alarm_manager.h"
#include "quests/guide_quest_manager.h"
#include "quests/open_manager.h"
#include "quests/quest_manager.h"
#include "shop/ad_manager.h"
#include "shop/purchase_manager.h"
#include "shop/shop_manager.h"
#include "skills/skill_manager.h"
#include "social/helper_manager.h"
#include "social/post_manager.h"
#include "social/ranking_manager.h"
#include "stats/buff_manager.h"
#include "stats/calculation_manager.h"
#include "stats/stat_manager.h"

namespace Tessera {

namespace {

template <class Manager>
constexpr ManagerStart Start(std::string_view name, double gauge = 0) {
  return {name, [] { Manager::GetInstance().OnInit(); },
          [] {
            Manager& manager = Manager::GetInstance();
            if constexpr (requires { manager.IsDone; })
              return manager.IsDone;
            else
              return manager.isDone;
          },
          gauge};
}

#define MANAGER(Name, ...) Start<Name>(#Name __VA_OPT__(, ) __VA_ARGS__)

constexpr ManagerStart kManagers[] = {
    MANAGER(SaveLoadManager, .2), MANAGER(UserManager),        MANAGER(UpdateManager),
    MANAGER(ItemManager),         MANAGER(WorldManager),       MANAGER(PlayerManager),
    MANAGER(MonsterManager),      MANAGER(StageManager),       MANAGER(EffectManager),
    MANAGER(QuestManager),        MANAGER(SoundManager, .3),   MANAGER(GuideQuestManager),
    MANAGER(SkillManager),        MANAGER(StatManager),        MANAGER(AbilityManager),
    MANAGER(BuffManager),         MANAGER(ServerManager),      MANAGER(ContentManager),
    MANAGER(EventManager),        MANAGER(CalculationManager), MANAGER(ObjectPoolManager, .4),
    MANAGER(TimerManager),        MANAGER(SkinManager),        MANAGER(AdManager),
    MANAGER(ItemBoxManager),      MANAGER(MapManager),         MANAGER(CollectionManager, .5),
    MANAGER(PurchaseManager),     MANAGER(RankingManager),     MANAGER(AlarmManager),
    MANAGER(OpenManager),         MANAGER(PetFairyManager),    MANAGER(HelperManager),
    MANAGER(EquipmentManager),    MANAGER(PostManager),        MANAGER(ShopManager),
    MANAGER(PartnerManager),      MANAGER(PetSummonManager),
};
#undef MANAGER

}  // namespace

std::span<const ManagerStart> FeatureManagers() {
  return kManagers;
}

}  // namespace Tessera
