// The screens of other players.
#pragma once

#include "core/screens/plain_screen.h"

namespace Tessera {

class RankingUIManager : public PlainScreen {};
class ChatUIManager : public PlainScreen {};
class PostBoxUIManager : public PlainScreen {};
class HelperPopupUIManager : public PlainScreen {};

}  // namespace Tessera
