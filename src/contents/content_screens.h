// The screens of contents.
#pragma once

#include "core/screens/plain_screen.h"

namespace Tessera {

class ContentInventoryUIManager : public PlainScreen {};
class ContentArenaUIManager : public PlainScreen {};
class ArenaBattleUIManager : public PlainScreen {};
class WorldBossUIManager : public PlainScreen {};
class ContentDungeonUIManager : public PlainScreen {};
class SpinKingUIManager : public PlainScreen {};
class ContentTowerUIManager : public PlainScreen {};
class GeneralBossUIManager : public PlainScreen {};
class ContentWantedUIManager : public PlainScreen {};
class ContentStoryUIManager : public PlainScreen {};

}  // namespace Tessera
