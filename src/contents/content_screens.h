// The screens of contents.
#pragma once

#include <string_view>

#include "core/screens/plain_screen.h"

namespace Tessera {

class ContentInventoryUIManager : public PlainScreen {};
class ContentArenaUIManager : public PlainScreen {};
class ArenaBattleUIManager : public PlainScreen {};
class WorldBossUIManager : public PlainScreen {};
class ContentDungeonUIManager : public PlainScreen {
 public:
  void OnOpenWindowDungeonUI(std::string_view) {}
};
class SpinKingUIManager : public PlainScreen {};
class ContentTowerUIManager : public PlainScreen {};
class GeneralBossUIManager : public PlainScreen {};
class ContentWantedUIManager : public PlainScreen {
 public:
  void OnOpenWindowAreaUI() {}
};
class ContentStoryUIManager : public PlainScreen {
 public:
  void OnOpenEpisodeWindowUI() {}
};

}  // namespace Tessera
