// Shortcuts to the live documents and their parts. Each returns nullptr before the document is loaded, but
// never during play.
#pragma once

namespace Tessera {

struct BuffPlayData;
struct ClassCardPlayData;
struct CollectionPlayData;
struct ContentPlayData;
struct EventData;
struct MainStagePlayData;
struct PlayerData;
struct PlayerInventoryData;
struct PlayerTitleData;
struct PostPlayData;
struct QuestData;
struct SkillPlayData;
struct UserInfoData;

namespace GetData {

Tessera::UserInfoData* UserInfo();
Tessera::PlayerData* Player();
Tessera::PlayerTitleData* PlayerTitleData();
Tessera::MainStagePlayData* PlayerMainStageData();
Tessera::ContentPlayData* PlayerContentData();
Tessera::PlayerInventoryData* PlayerInventoryData();
Tessera::EventData* PlayerEventData();
Tessera::QuestData* PlayerQuestData();
Tessera::SkillPlayData* PlayerSkillData();
Tessera::CollectionPlayData* PlayerCollectionData();
Tessera::BuffPlayData* PlayerBuffData();
Tessera::PostPlayData* PlayerPostData();
Tessera::ClassCardPlayData* PlayerClassCard();

}  // namespace GetData

}  // namespace Tessera
