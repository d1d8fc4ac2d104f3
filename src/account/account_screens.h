// The screens of news and names.
#pragma once

#include "core/screens/plain_screen.h"

namespace Tessera {

class NewsPopupUIManager : public PlainScreen {};
class ServerNoticeUIManager : public PlainScreen {};
class NicknameChangeUIManager : public PlainScreen {};

}  // namespace Tessera
