#include "stats/buff_manager.h"

#include "account/documents/get_data.h"
#include "account/documents/player_documents.h"
#include "engine/run_data.h"
#include "stats/buff_records.h"

namespace Tessera {

void ResetDailyBuffs() {
  for (BuffData& buff : *GetData::PlayerTitleData()->ItemBuffList) buff.DailyUseCount = 0;
  GetData::PlayerBuffData()->BuffHiddenDailyCount = 0;
  RunData<BuffContainer>().BuffHiddenLastClaimDateTime = {};
}

}  // namespace Tessera
