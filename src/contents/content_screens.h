// The screens of contents.
#pragma once

#include <string_view>

#include "contents/content_inventory.h"
#include "contents/dungeon/dungeon_screen.h"
#include "core/screens/plain_screen.h"

namespace Tessera {

class ContentArenaUIManager : public PlainScreen {
 public:
  static constexpr std::string_view kLayout = "ContentArenaUI";
};
class ArenaBattleUIManager : public PlainScreen {
 public:
  static constexpr std::string_view kLayout = "ArenaBattleUI";
};
class WorldBossUIManager : public PlainScreen {
 public:
  static constexpr std::string_view kLayout = "WorldBossUI";
};
class SpinKingUIManager : public PlainScreen {
 public:
  static constexpr std::string_view kLayout = "SpinKingUI";
};
class ContentTowerUIManager : public PlainScreen {
 public:
  static constexpr std::string_view kLayout = "ContentTowerUI";
};
class GeneralBossUIManager : public PlainScreen {
 public:
  static constexpr std::string_view kLayout = "ContentGeneralBossUI";
};
class ContentWantedUIManager : public PlainScreen {
 public:
  static constexpr std::string_view kLayout = "ContentWantedUI";
  void OnOpenWindowAreaUI() {}
};
class ContentStoryUIManager : public PlainScreen {
 public:
  static constexpr std::string_view kLayout = "ContentStoryUI";
  void OnOpenEpisodeWindowUI() {}
};

}  // namespace Tessera
