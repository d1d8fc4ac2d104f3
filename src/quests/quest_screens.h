// The screens of quests and guidance.
#pragma once

#include "core/screens/plain_screen.h"
#include "quests/quest_list_screen.h"
#include "quests/seven_day_screen.h"

namespace Tessera {

class RewardMissionUIManager : public PlainScreen {
 public:
  static constexpr std::string_view kLayout = "RewardMissionUI";
};
class GuideQuestUIManager : public PlainScreen {
 public:
  static constexpr std::string_view kLayout = "GuideQuestUI";
};
class OpenNoticeUIManager : public PlainScreen {
 public:
  static constexpr std::string_view kLayout = "OpenNoticeUI";
};
class DialogueUIManager : public PlainScreen {
 public:
  static constexpr std::string_view kLayout = "DialogueUI";
};

}  // namespace Tessera
