// What the game as a whole asks the back end, and tells it.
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

  // What the back end tells every game
  ServerInfoLoadSystem ServerInfoLoadSys;
  ServerTitleNewsSystem TitleNewsSys;

  // What the game tells its makers
  ServerEventLogSystem EventLogSys;
  void OnInit();
};

}  // namespace Tessera
