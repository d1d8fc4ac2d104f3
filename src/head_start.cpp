#include "head_start.h"

#include <algorithm>
#include <cstdlib>

#include "account/documents/get_data.h"
#include "battle/stage/progress_records.h"
#include "core/managers/data_manager.h"
#include "social/mail/mail_list.h"

namespace Tessera {

void HeadStart::Step() {
  if (isDone_) return;
  // The stage has to be set before play begins: the main screen reads it to find out which features are
  // unlocked.
  if (auto* stages = stage_ > 0 ? GetData::PlayerMainStageData() : nullptr) {
    stages->PlayStageLevel = stage_;
    stages->StageLevel = std::max(stages->StageLevel, stage_);
  }
  if (!DataManager::GetInstance().IsPlaySceneLoadDone) return;
  isDone_ = true;
  for (const std::string& gift : gifts_) {
    const size_t sign = gift.find('=');
    const int64_t amount = sign == gift.npos ? 1 : std::atoll(gift.c_str() + sign + 1);
    GiveSentItems({{.ItemKey = gift.substr(0, sign), .Amount = amount}});
  }
}

}  // namespace Tessera
