#include "account/documents/get_data.h"

#include "account/documents/player_documents.h"
#include "engine/run_data.h"

namespace Tessera::GetData {

namespace {

template <class T>
T* PartOfPlayer(std::optional<T> PlayerData::*part) {
  Tessera::PlayerData* player = Player();
  return player && player->*part ? &*(player->*part) : nullptr;
}

}  // namespace

Tessera::UserInfoData* UserInfo() {
  return RunData<LoadedDocuments>().UserInfoUseData.get();
}
Tessera::PlayerData* Player() {
  return RunData<LoadedDocuments>().PlayerUseData.get();
}
Tessera::PlayerTitleData* PlayerTitleData() {
  return PartOfPlayer(&PlayerData::PlayerTitleUseData);
}
Tessera::MainStagePlayData* PlayerMainStageData() {
  return PartOfPlayer(&PlayerData::MainStagePlayUseData);
}
Tessera::ContentPlayData* PlayerContentData() {
  return PartOfPlayer(&PlayerData::ContentPlayUseData);
}
Tessera::PlayerInventoryData* PlayerInventoryData() {
  return PartOfPlayer(&PlayerData::PlayerInventoryUseData);
}
Tessera::EventData* PlayerEventData() {
  return PartOfPlayer(&PlayerData::EventUseData);
}
Tessera::QuestData* PlayerQuestData() {
  return PartOfPlayer(&PlayerData::QuestUseData);
}
Tessera::SkillPlayData* PlayerSkillData() {
  return PartOfPlayer(&PlayerData::SkillPlayUseData);
}
Tessera::CollectionPlayData* PlayerCollectionData() {
  return PartOfPlayer(&PlayerData::CollectionPlayUseData);
}
Tessera::BuffPlayData* PlayerBuffData() {
  return PartOfPlayer(&PlayerData::BuffPlayUseData);
}
Tessera::PostPlayData* PlayerPostData() {
  return PartOfPlayer(&PlayerData::PostPlayPlayUseData);
}
Tessera::ClassCardPlayData* PlayerClassCard() {
  return PartOfPlayer(&PlayerData::ClassCardPlayUseData);
}

}  // namespace Tessera::GetData
