#include "engine/routine.h"

#include <gtest/gtest.h>

#include "engine/engine.h"

namespace Tessera {
namespace {

TEST(Routine, FirstStepRunsInsideTheStartCall) {
  Engine engine({});
  bool ran = false;
  StartRoutine([](bool& ran) -> Routine {
    ran = true;
    co_await NextFrame();
  }(ran));
  EXPECT_TRUE(ran);
}

}  // namespace
}  // namespace Tessera
