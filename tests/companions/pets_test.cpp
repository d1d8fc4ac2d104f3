// Tests pets: their growth, their slots, how they follow the hero, and the reward list of the food roulette.
#include "companions/pets/pets.h"

#include "battle/units/player_entity.h"
#include "battle/world_manager.h"
#include "companions/pets/pet_world.h"
#include "engine/scene_object.h"
#include "engine/view/renderers.h"
#include "game/game_fixture.h"
#include "items/item_adding.h"

namespace Tessera {
namespace {

constexpr const char *kFirst = "Item_Pet_01", *kSecond = "Item_Pet_02", *kThird = "Item_Pet_03";

class PetsTest : public GameTest {
 protected:
  PetsTest() {
    EXPECT_TRUE(game->StartToPlay());
    game->Run(1);
  }
  ItemInventoryData& AddPet(const char* key) {
    ItemToInventorySystem::OnAddItemToInventory(key, 1);
    return *PetDataInfoSystem::GetPetInventoryData(key);
  }
};

TEST_F(PetsTest, EachClassLeadsToTheNext) {
  ItemInventoryData& pet = AddPet(kFirst);
  const struct {
    int level, classLevel;
    bool isLevelOpen, isClassOpen, isFull;
  } cases[] = {{1, 1, true, false, false},
               {25, 1, false, true, false},
               {25, 2, true, false, false},
               {75, 3, false, true, false},
               {100, 4, false, true, true}};
  for (const auto& [level, classLevel, isLevelOpen, isClassOpen, isFull] : cases) {
    pet.Level = level;
    pet.ClassLevel = classLevel;
    SCOPED_TRACE(level);
    EXPECT_EQ(PetCheckSystem::IsNextStepLevelUpgradeTrue(kFirst), isLevelOpen);
    EXPECT_EQ(PetCheckSystem::IsNextStepClassUpgradeTrue(kFirst), isClassOpen);
    EXPECT_EQ(PetCheckSystem::IsFullMaxLevel(kFirst) && PetCheckSystem::IsMaxClassLevel(kFirst), isFull);
  }
  EXPECT_EQ(PetDataInfoSystem::GetPetProfileIcon(kFirst), "Pet/Item_Pet_01/Class_3/Icon");
  EXPECT_EQ(PetDataInfoSystem::GetCurrentUpgradeInfo(kSecond)->Class_Level, 1)
      << "the player doesn't have this pet";
}

TEST_F(PetsTest, TheNextPetTakesAFreedSlot) {
  PetEquipClearSystem::OnSlotAllClear();
  for (const char* key : {kFirst, kSecond}) {
    AddPet(key);
    PetEquipSystem::OnEquipToSlotData(key);
  }
  PetEquipSystem::OnUnEquipToSlotData(kFirst);
  EXPECT_EQ(PetDataInfoSystem::GetEquipPetKeyInArray(1), kSecond);
  PetEquipSystem::OnEquipToSlotData(kThird);
  EXPECT_EQ(PetDataInfoSystem::GetEquipPetKeyInArray(0), kThird);
}

TEST_F(PetsTest, EquippedPetsFollowTheHero) {
  PetEquipClearSystem::OnSlotAllClear();
  for (const char* key : {kFirst, kSecond}) {
    AddPet(key);
    PetEquipSystem::OnEquipToSlotData(key);
  }
  PetEquipSystem::OnEquipToSlotData(kThird);  // the player doesn't have this pet
  PetSpawnSystem::OnFirstPetSettingStart();
  const auto& inWorld = WorldManager::GetInstance().PetEntDic;
  PlayerEntity& hero = *WorldManager::GetInstance().PlayerEnt;
  EXPECT_EQ(inWorld.size(), 2u);
  EXPECT_EQ(PetDataInfoSystem::GetEquipPetKeyInArray(2), "");
  PetSpawnSystem::OnPetCreateAndStart(hero, kFirst);
  EXPECT_EQ(inWorld.size(), 2u) << "there is only one pet of each kind";

  game->Run(20);
  for (const auto& [id, pet] : inWorld)
    EXPECT_LT(Distance(pet->Object().WorldPosition(), hero.Object().WorldPosition()), 6) << pet->PetKey;
  PetDataInfoSystem::GetPetInventoryData(kFirst)->ClassLevel = 3;
  PetSpawnSystem::OnSetPetClass(hero, kFirst);
  EXPECT_EQ(inWorld.begin()->second->PetBodyTransform->Get<SpriteRenderer>()->Picture,
            "Pet/Item_Pet_01/Class_3");
  for (const char* key : {kFirst, kFirst, kThird}) PetSpawnSystem::OnPetRelease(hero, key);
  EXPECT_EQ(inWorld.size(), 1u);
}

TEST_F(PetsTest, PetsLookWhereTheyWalk) {
  AddPet(kFirst);
  PlayerEntity& hero = *WorldManager::GetInstance().PlayerEnt;
  PetSpawnSystem::OnPetCreateAndStart(hero, kFirst);
  const PetEntity& pet = *WorldManager::GetInstance().PetEntDic.begin()->second;
  for (const double side : {-1, 1}) {
    pet.Object().SetWorldPosition(hero.Object().WorldPosition() + Vec2{50 * side, 0});
    game->Run(5);
    EXPECT_EQ(pet.PetBodyTransform->Scale().x, -side) << "it walks back to the hero";
  }
}

TEST_F(PetsTest, AMovingPetShowsItsSecondPicture) {
  PetInfo& info = *const_cast<PetSTO&>(PetSTO::GetInstance()).PetInfoDic.Find(kFirst);
  const std::string second = "Pet/Item_Pet_02/Class_1",
                    before = std::exchange(info.Class_1_Animation_Move_Address, second);
  AddPet(kFirst);
  PetSpawnSystem::OnPetCreateAndStart(*WorldManager::GetInstance().PlayerEnt, kFirst);
  const SceneObject& body = *WorldManager::GetInstance().PetEntDic.begin()->second->PetBodyTransform;
  const auto isSeen = [&](const std::string& picture) {
    const auto *own = body.Get<SpriteRenderer>(), *other = body.Children()[0]->Get<SpriteRenderer>();
    return own->Tint.alpha + other->Tint.alpha == 1 &&
           (own->Tint.alpha == 1 ? own : other)->Picture == picture;
  };
  for (const std::string& picture : {info.Class_1_Animation_Idle_Address, second, before})
    EXPECT_TRUE(game->RunUntil([&] { return isSeen(picture); }, 30)) << picture;
  info.Class_1_Animation_Move_Address = before;
}

TEST_F(PetsTest, BlanksFillTheRewardListButTheLastRewardStaysLast) {
  ItemList rewards{{.ItemKey = "Item_Fame", .Amount = 3}, {.ItemKey = "Item_Leaves", .Amount = 1}};
  PetFoodPlaySystem::OnRewardListInsertBlank(rewards, 30);
  EXPECT_EQ(rewards.size(), 30u);
  EXPECT_EQ(rewards.back().ItemKey, "Item_Leaves");
  rewards.clear();
  PetFoodPlaySystem::OnRewardListInsertBlank(rewards, 30);
  EXPECT_EQ(rewards.size(), 30u);
}

TEST_F(PetsTest, EachPetCanBeMadeOnlyOnce) {
  EXPECT_FALSE(PetCheckSystem::IsOnceThenHave(kFirst));
  AddPet(kFirst);
  EXPECT_TRUE(PetCheckSystem::IsOnceThenHave(kFirst));
  EXPECT_TRUE(PetCheckSystem::IsOnceThenHave("Nobody"));
}

}  // namespace
}  // namespace Tessera
