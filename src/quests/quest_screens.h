// The screens of quests and guidance.
#pragma once

#include "core/screens/plain_screen.h"

namespace Tessera {

class QuestListUIManager : public PlainScreen {
 public:
  static constexpr std::string_view kLayout = "QuestListUI";
};
class RewardMissionUIManager : public PlainScreen {
 public:
  static constexpr std::string_view kLayout = "RewardMissionUI";
};
class SevenDayQuestUIManager : public PlainScreen {
 public:
  static constexpr std::string_view kLayout = "SevenDayQuestUI";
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
