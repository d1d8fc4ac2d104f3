// Requests and reports to the back end that belong to no single feature.
#pragma once

#include "account/profile_language.h"
#include "account/reports/event_log.h"
#include "account/title/server_time.h"
#include "account/title/title_data.h"
#include "core/managers/singleton.h"

namespace Tessera {

class ServerManager : public Singleton<ServerManager> {
 public:
  ServerServerTimeSystem ServerTimeSys;
  ServerUserLanguageSetSystem UserLanguageSetSys;

  // Data about the game itself, not about the player.
  ServerInfoLoadSystem ServerInfoLoadSys;
  ServerTitleNewsSystem TitleNewsSys;

  // The player's event log. OnInit makes CustomLog send its errors there.
  ServerEventLogSystem EventLogSys;
  void OnInit();
};

}  // namespace Tessera
