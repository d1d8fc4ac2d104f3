// The screens of quests and guidance.
#pragma once

#include "core/screens/plain_screen.h"

namespace Tessera {

class QuestListUIManager : public PlainScreen {};
class RewardMissionUIManager : public PlainScreen {};
class SevenDayQuestUIManager : public PlainScreen {};
class GuideQuestUIManager : public PlainScreen {};
class OpenNoticeUIManager : public PlainScreen {};
class DialogueUIManager : public PlainScreen {};

}  // namespace Tessera
