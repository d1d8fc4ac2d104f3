// Owns the systems that belong to the application rather than to a feature.
#pragma once

#include "account/auto_skill_choice.h"
#include "account/day_change.h"
#include "account/push.h"
#include "account/title/title_data.h"
#include "core/application/app.h"
#include "core/application/network_check.h"
#include "core/application/pause.h"
#include "core/application/requests_to_player.h"
#include "core/effects/tween_sequences.h"
#include "core/managers/singleton.h"
#include "mainscreen/screen_options.h"
#include "social/coupons.h"
#include "social/mailbox.h"
#include "social/nicknames.h"

namespace Tessera {

class SystemManager : public Singleton<SystemManager> {
 public:
  // --- The application

  NetworkCheckSystem NetworkCheckSys;
  AppSystem AppSys;
  TweenSequenceSystem TweenSequenceSys;

  // --- The account

  GameConnectionSystem GameConnectionSys;
  MarketVersionSystem MarketVersionSys;
  StringFilterSystem StringFilterSys;

  // --- Mails and coupons

  void OnInit();
  // Binds the systems that need them to the loaded documents, when play begins.
  void OnInitScene();
};

}  // namespace Tessera
