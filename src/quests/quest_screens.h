// The screens of quests and guidance.
#pragma once

#include "core/screens/plain_screen.h"
#include "quests/guide/dialogue.h"
#include "quests/guide/guide_bar.h"
#include "quests/open_notice.h"
#include "quests/quest_list_screen.h"
#include "quests/seven_day_screen.h"

namespace Tessera {

class RewardMissionUIManager : public PlainScreen {
 public:
  static constexpr std::string_view kLayout = "RewardMissionUI";
};

}  // namespace Tessera
