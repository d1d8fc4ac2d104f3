#include "battle/units/speech_bubble.h"
#include "core/managers/get_data_real_time.h"
#include "engine/run_data.h"
#include "engine/scene_object.h"
#include "game/game_fixture.h"

namespace Tessera {
namespace {

class Speech : public GameTest {};

TEST_F(Speech, LastsAsLongAsTheLineTakes) {
  ASSERT_TRUE(game->StartToPlay());
  DialogueUIComponent& bubble = DialogueUIComponent::Equip(SceneObject::Create("Dialogue"));
  const auto seconds = [&] {
    double passed = 0;
    for (; bubble.Object().IsActive() && passed < 10; passed += game->kFrame) game->RunFrame(game->kFrame);
    return passed;
  };
  bubble.OnShowDialogueBySkill("Thunder Ring");
  game->Run(2);
  bubble.OnShowDialogueBySkill("Gale Dash");
  EXPECT_NEAR(seconds(), 3, .1) << "a new line has its whole time";
  bubble.OnShowDialogueByTalk(std::string(100, 'a'));
  EXPECT_NEAR(seconds(), 4, .7);

  RunData<GetDataRealTime>().IsPowerSaveMode = true;
  bubble.OnShowDialogueBySkill("Gale Dash");
  EXPECT_FALSE(bubble.Object().IsActive());
}

}  // namespace
}  // namespace Tessera
