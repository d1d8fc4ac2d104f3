#include "account/title_data.h"

namespace Tessera {

void ServerInfoLoadSystem::OnLoadServerInfo() {
  IsComplete = true;
}
void GameConnectionSystem::OnWaitConnectionCheck() {
  IsComplete = true;
}
void MarketVersionSystem::OnWaitMarketVersionCheck() {
  IsComplete = true;
}
void ServerAppleReviewVersionSystem::OnCheckSetReviewVersionTutorialOff() {}

}  // namespace Tessera
