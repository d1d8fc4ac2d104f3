// The story in Ibby's journal: episodes that are played in order, each a dialogue followed by a fight. Only
// the first victory pays a reward. Cleared episodes can be replayed for what their monsters drop.
#pragma once

#include <string>
#include <string_view>
#include <vector>

namespace Tessera {

struct StoryEpisodeInfo;

namespace StoryDataInfoSystem {
// The key of the next episode to play. Empty if all are cleared.
std::string GetNextEpisodeKey();
// Returns nullptr if the key is unknown.
const StoryEpisodeInfo* GetEpisodeInfo(std::string_view episodeKey);
// The episode that was started last, or nullptr if none was started in this run of the game.
const StoryEpisodeInfo* GetSelectedEpisodeInfo();
std::vector<std::string> GetEpisodeDialogueList(std::string_view talkKey);
}  // namespace StoryDataInfoSystem

namespace StoryCheckSystem {
bool IsClear(std::string_view episodeKey);
bool IsPassedPrevEpisode(std::string_view episodeKey);
}  // namespace StoryCheckSystem

namespace StoryStartSystem {
void OnStartStory(std::string_view episodeKey);
// Starts the next episode, or shows a notice if all are cleared.
void OnContinueStory();
}  // namespace StoryStartSystem

namespace StoryClearSystem {
// Marks the episode being played as cleared. Returns false if it already was.
bool OnClear();
}  // namespace StoryClearSystem

}  // namespace Tessera
