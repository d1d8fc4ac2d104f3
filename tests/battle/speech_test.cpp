#include "battle/units/speech_bubble.h"
#include "core/managers/get_data_real_time.h"
#include "engine/run_data.h"
#include "engine/scene_object.h"
#include "game/game_fixture.h"

namespace Tessera {
namespace {

class Speech : public GameTest {};

TEST_F(Speech, StaysLongEnoughToBeRead) {
  ASSERT_TRUE(game->StartToPlay());
  DialogueUIComponent& bubble = DialogueUIComponent::Equip(SceneObject::Create("Dialogue"));
  const auto secondsUntilHidden = [&] {
    double passed = 0;
    for (; bubble.Object().IsActive() && passed < 10; passed += game->kFrame) game->RunFrame(game->kFrame);
    return passed;
  };
  bubble.OnShowDialogueBySkill("Thunder Ring");
  game->Run(2);
  bubble.OnShowDialogueBySkill("Gale Dash");
  EXPECT_NEAR(secondsUntilHidden(), 3, .1) << "a new line stays for its full time";
  bubble.OnShowDialogueByTalk(std::string(100, 'a'));
  EXPECT_NEAR(secondsUntilHidden(), 4, .7);

  RunData<GetDataRealTime>().IsPowerSaveMode = true;
  bubble.OnShowDialogueBySkill("Gale Dash");
  EXPECT_FALSE(bubble.Object().IsActive());
}

}  // namespace
}  // namespace Tessera
