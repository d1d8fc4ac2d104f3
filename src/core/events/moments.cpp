#include "core/events/moments.h"

#include "engine/log.h"

namespace Tessera {

namespace {
std::span<const MomentRow> moments;
}

void SetMoments(std::span<const MomentRow> rows) {
  moments = rows;
}

void Happened(Moment moment) {
  for (const MomentRow& row : moments)
    if (row.moment == moment) Guarded(row.what, row.action);
}

}  // namespace Tessera
