#include <gtest/gtest.h>

#include "core/screens/ui_manager.h"
#include "engine/engine.h"
#include "items/item_screens.h"
#include "skills/skill_screens.h"
#include "social/social_screens.h"

namespace Tessera {
namespace {

class Screens : public testing::Test {
 protected:
  Screens() { screens.OnInit(); }
  Engine engine{{}};
  UIManager& screens = UIManager::GetInstance();
  UIAndroidBackButtonCloseSystem& backKey = screens.AndroidBackButtonCloseSys;
};

TEST_F(Screens, TheBackKeyClosesTheLastOpenedFirst) {
  screens.RankingUIMgr->OnOpenUI();
  screens.ChatUIMgr->OnOpenUI();
  screens.RankingUIMgr->OnOpenUI();
  backKey.OnUseStack();
  EXPECT_FALSE(screens.RankingUIMgr->IsOpenUI());
  EXPECT_TRUE(screens.ChatUIMgr->IsOpenUI());
  EXPECT_EQ(backKey.Stack().size(), 1u) << "both entries of the ranking are gone";

  screens.PostBoxUIMgr->OnOpenUI();
  screens.ChatUIMgr->OnCloseUI();
  screens.ChatUIMgr->OnCloseUI();
  EXPECT_EQ(backKey.Stack().size(), 1u) << "closing a screen leaves those above it";
  EXPECT_TRUE(screens.PostBoxUIMgr->IsOpenUI());
}

}  // namespace
}  // namespace Tessera
