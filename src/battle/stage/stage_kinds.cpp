#include "battle/stage/stage_kinds.h"

#include <algorithm>

#include "engine/run_data.h"

namespace Tessera {

namespace {
std::span<const StageKind> kinds;
}

void StageKind::SetAll(std::span<const StageKind> rows) {
  kinds = rows;
}

const StageKind& StageKind::Of(StageEnum type) {
  return *std::ranges::find(kinds, type, &StageKind::type);
}

const StageKind& StageKind::Played() {
  return Of(RunData<StageContainer>().PlayStageType);
}

}  // namespace Tessera
