#include "contents/story/story_rules.h"

#include <algorithm>

#include "account/documents/get_data.h"
#include "battle/stage/progress_records.h"
#include "battle/stage/stage_records.h"
#include "battle/stage/stage_start.h"
#include "contents/content_records.h"
#include "contents/content_table.h"
#include "core/screens/alert.h"
#include "engine/run_data.h"

namespace Tessera {

namespace {

struct StoryReading {
  std::string StorySelectedEpisodeKey;
};

const auto& Episodes() {
  return ContentSTO::GetInstance().StoryEpisodeInfoDic;
}

std::vector<std::string>& Cleared() {
  return *GetData::PlayerContentData()->StoryClearEpisodeKeyList;
}

}  // namespace

// --- The table

std::string StoryDataInfoSystem::GetNextEpisodeKey() {
  const auto next = std::ranges::find_if(Episodes(), [](const auto& row) {
    return !StoryCheckSystem::IsClear(row.first) && StoryCheckSystem::IsPassedPrevEpisode(row.first);
  });
  return next == Episodes().end() ? "" : next->first;
}

const StoryEpisodeInfo* StoryDataInfoSystem::GetEpisodeInfo(std::string_view episodeKey) {
  return Episodes().Find(episodeKey);
}

const StoryEpisodeInfo* StoryDataInfoSystem::GetSelectedEpisodeInfo() {
  return GetEpisodeInfo(RunData<StoryReading>().StorySelectedEpisodeKey);
}

std::vector<std::string> StoryDataInfoSystem::GetEpisodeDialogueList(std::string_view talkKey) {
  std::vector<std::string> lines;
  for (const StoryTalkRowData& line : ContentSTO::GetInstance().StoryTalkList)
    if (line.Talk_Key == talkKey) lines.push_back(line.Dialogue_Key);
  return lines;
}

// --- Progress

bool StoryCheckSystem::IsClear(std::string_view episodeKey) {
  return std::ranges::find(Cleared(), episodeKey) != Cleared().end();
}

bool StoryCheckSystem::IsPassedPrevEpisode(std::string_view episodeKey) {
  const StoryEpisodeInfo* episode = StoryDataInfoSystem::GetEpisodeInfo(episodeKey);
  if (!episode) return false;
  const auto previous = std::ranges::find_if(
      Episodes(), [&](const auto& row) { return row.second.Sort_Index == episode->Sort_Index - 1; });
  return previous == Episodes().end() || IsClear(previous->first);
}

void StoryStartSystem::OnStartStory(std::string_view episodeKey) {
  RunData<StoryReading>().StorySelectedEpisodeKey = episodeKey;
  StageStartSystem::OnStart(StageEnum::Story);
}

void StoryStartSystem::OnContinueStory() {
  const std::string next = StoryDataInfoSystem::GetNextEpisodeKey();
  next.empty() ? Alert::FlowNotice::Key("Lang_Story_Ending") : OnStartStory(next);
}

bool StoryClearSystem::OnClear() {
  const std::string& episodeKey = RunData<StoryReading>().StorySelectedEpisodeKey;
  if (StoryCheckSystem::IsClear(episodeKey)) return false;
  Cleared().push_back(episodeKey);
  return true;
}

}  // namespace Tessera
