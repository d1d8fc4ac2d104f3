// The screens of idle rewards.
#pragma once

#include "core/screens/plain_screen.h"

namespace Tessera {

class QuickIdleRewardUIManager : public PlainScreen {};

}  // namespace Tessera
