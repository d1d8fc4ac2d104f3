// Everything that talks to the back end on behalf of a feature.
#pragma once

#include "account/profile_language.h"
#include "account/server_time.h"
#include "account/title_data.h"
#include "account/title_news.h"
#include "core/managers/singleton.h"

namespace Tessera {

class ServerManager : public Singleton<ServerManager> {
 public:
  ServerInfoLoadSystem ServerInfoLoadSys;
  ServerTitleNewsSystem TitleNewsSys;
  ServerUserLanguageSetSystem UserLanguageSetSys;
  ServerServerTimeSystem ServerTimeSys;
  ServerAppleReviewVersionSystem AppleReviewVersionSys;
  bool IsDone = false;

  void OnInit();
};

}  // namespace Tessera
