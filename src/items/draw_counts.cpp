#include "items/draw_counts.h"

#include "account/documents/get_data.h"
#include "account/documents/player_documents.h"

namespace Tessera {

void ResetDailyDraws() {
  for (GachaCountData& draws : *GetData::PlayerTitleData()->GachaCountUseList) {
    draws.GachaDailyAdCount = 0;
    draws.LastAdDateTime = {};
  }
}

}  // namespace Tessera
