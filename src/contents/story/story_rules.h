// Ibby's journal: episodes that are played in order, each a talk and a fight. Only the first victory pays; a
// page that is written can be played again for what its monsters leave.
#pragma once

#include <string>
#include <string_view>
#include <vector>

namespace Tessera {

struct StoryEpisodeInfo;

namespace StoryDataInfoSystem {
// The first in the order of the story that isn't cleared; empty when all are.
std::string GetNextEpisodeKey();
// nullptr for an unknown key.
const StoryEpisodeInfo* GetEpisodeInfo(std::string_view episodeKey);
// The one being played.
const StoryEpisodeInfo* GetSelectedEpisodeInfo();
std::vector<std::string> GetEpisodeDialogueList(std::string_view talkKey);
}  // namespace StoryDataInfoSystem

namespace StoryCheckSystem {
bool IsClear(std::string_view episodeKey);
bool IsPassedPrevEpisode(std::string_view episodeKey);
}  // namespace StoryCheckSystem

namespace StoryStartSystem {
void OnStartStory(std::string_view episodeKey);
// The next one, or a word about the end.
void OnContinueStory();
}  // namespace StoryStartSystem

namespace StoryClearSystem {
// The episode being played is won. Tells whether that is new.
bool OnClear();
}  // namespace StoryClearSystem

}  // namespace Tessera
