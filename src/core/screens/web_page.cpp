#include "core/screens/web_page.h"

#include "core/screens/alert.h"
#include "core/text/get_word.h"
#include "engine/canvas/platform.h"

namespace Tessera {

void OpenWebPage(std::string_view addressKey) {
  if (!OpenWebAddress(GetWord::Key(addressKey))) Alert::FlowNotice::Key("Lang_Default_Page_Not_Opened");
}

}  // namespace Tessera
