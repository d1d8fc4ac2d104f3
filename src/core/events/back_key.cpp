#include "core/events/back_key.h"

namespace Tessera {

void UpdateAndroidBackKeyCheckSystem::OnUpdate(double) {}

}  // namespace Tessera
