#include "account/title_news.h"

namespace Tessera {

void ServerTitleNewsSystem::OnLoadWaitNews() {
  IsComplete = true;
}

}  // namespace Tessera
