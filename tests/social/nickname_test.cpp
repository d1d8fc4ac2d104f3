#include "account/documents/get_data.h"
#include "account/documents/user_info_records.h"
#include "battle/units/player_entity.h"
#include "battle/world_manager.h"
#include "core/data/setting_sto.h"
#include "core/screens/message_popups.h"
#include "core/screens/ui_manager.h"
#include "core/text/get_word.h"
#include "engine/scene_object.h"
#include "engine/view/renderers.h"
#include "game/game_fixture.h"
#include "items/item_adding.h"
#include "items/item_holdings.h"
#include "mainscreen/player_info.h"
#include "mainscreen/top_info.h"
#include "social/nickname_screen.h"

namespace Tessera {
namespace {

class Renaming : public GameTest {};

TEST_F(Renaming, IsChargedOnceAndOnlyIfItSucceeds) {
  ASSERT_TRUE(game->StartToPlay());
  const auto held = [] {
    return ItemGetInventorySystem::GetItemAmount(SettingSTO::NickanmeChangeNeedItemKey);
  };
  const auto& account = *GetData::UserInfo();
  const int changes = account.NicknameChangeCount;
  NicknameChangeUIManager& window = Screen<NicknameChangeUIManager>();
  const auto rename = [&](const std::string& name) {
    window.OnOpenUI(false);
    window.NicknameInputField->Set(name);
    for (int tap = 0; tap < 2; ++tap)
      window.ButtonUIDic[NicknameChangeUIManager::ButtonEnum::Enter_Button].Tap();
    window.NicknameInputField->Set("typed meanwhile");
    game->Run(1);
  };
  Screen<PlayerInfoUIManager>().OnOpenUI();
  rename("Finch");
  EXPECT_NE(account.DisplayNickname, "Finch") << "the player can't pay for the change";
  window.ButtonUIDic[NicknameChangeUIManager::ButtonEnum::Close_Button].Click();
  EXPECT_FALSE(Screen<PlayerInfoUIManager>().IsOpenUI()) << "both windows close";

  ItemToInventorySystem::OnAddItemToInventory(SettingSTO::NickanmeChangeNeedItemKey,
                                              3 * SettingSTO::NickanmeChangeNeedAmount);
  const int64_t before = held();
  SetTrouble("UpdateUserTitleDisplayName", SimulatedFault::Fail);
  rename("Finch");
  EXPECT_EQ(held(), before);
  EXPECT_TRUE(window.IsOpenUI());

  ClearTroubles();
  rename("Finch");
  EXPECT_EQ(account.DisplayNickname, "Finch");
  EXPECT_EQ(Screen<TopInfoUIManager>().TextLegacyUIDic["Set_Nickname"].Get(), "Finch");
  EXPECT_EQ(WorldManager::GetInstance().PlayerEnt->Object().GetInChildren<LabelRenderer>()->Text, "Finch");
  EXPECT_EQ(account.NicknameChangeCount, changes + 1);
  EXPECT_EQ(held(), before - SettingSTO::NickanmeChangeNeedAmount);
}

TEST_F(Renaming, ExplainsWhyANameIsRejected) {
  ASSERT_TRUE(game->StartToPlay());
  ItemToInventorySystem::OnAddItemToInventory(SettingSTO::NickanmeChangeNeedItemKey,
                                              SettingSTO::NickanmeChangeNeedAmount);
  NicknameChangeUIManager& window = Screen<NicknameChangeUIManager>();
  window.OnOpenUI(false);
  const auto refusal = [&](const char* name) {
    window.NicknameInputField->Set(name);
    window.ButtonUIDic[NicknameChangeUIManager::ButtonEnum::Enter_Button].Tap();
    return Screen<FlowNoticeUIManager>().TextUIDic["Set_Notice"].Get();
  };
  const std::string space = GetWord::Key("Lang_Nickname_Change_UI_Alert_Space");
  for (const char* name : {"Tom Cat", "Wren ", "勇者　一号"})
    EXPECT_TRUE(refusal(name).ends_with(space)) << name;
  EXPECT_FALSE(refusal("Zoë").ends_with(space));
  EXPECT_EQ(refusal("가나다라마바사아자차카타파"), GetWord::Key("Lang_Nickname_Change_UI_Placeholder"))
      << "a name that is too long must be rejected, not cut off";
}

}  // namespace
}  // namespace Tessera
