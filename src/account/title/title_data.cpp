#include "account/title/title_data.h"

#include <charconv>

#include "account/app.h"
#include "core/data/custom_log.h"
#include "core/managers/data_manager.h"
#include "core/screens/alert.h"
#include "core/text/get_word.h"
#include "engine/canvas/platform.h"
#include "engine/json.h"
#include "engine/run_data.h"
#include "services/playfab.h"
#include "services/server_records.h"

namespace Tessera {

namespace {

float AppVersionNumber() {
  float version = 0;
  const std::string_view text = AppSystem::kVersion;
  std::from_chars(text.data(), text.data() + text.size(), version);
  return version;
}

const ServerInfoContainer& ServerInfo() {
  return RunData<ServerInfoContainer>();
}

}  // namespace

void ServerInfoLoadSystem::OnLoadServerInfo() {
  IsComplete = IsFailed = false;
  const bool isApple = DataManager::GetInstance().CurrentMarket == BuildMarketEnum::AppStore;
  const std::string key = isApple ? "ServerInfo_Apple" : "ServerInfo";
  PlayFab().GetTitleData({key}, [this, key](const Answer<OrderedMap<std::string, std::string>>& answer) {
    const std::string* text = answer.IsDone() ? answer.value.Find(key) : nullptr;
    ServerInfoContainer info;
    std::string error = answer.error.Report;
    IsComplete = text && FromJson(*text, info, &error);
    IsFailed = !IsComplete;
    if (IsFailed) return CustomLog::ErrorStop("Server Connection Error " + key + " " + error);
    RunData<ServerInfoContainer>() = std::move(info);
  });
}

void GameConnectionSystem::OnWaitConnectionCheck() {
  IsComplete = ServerInfo().Connection;
  if (IsComplete) return;
  Alert::NoticePopup::OpenFatal(
      GetWord::Key("Lang_Default_Notice"),
      {GetWord::Key("Lang_Server_Select_System_Not_Open"), {Speaker::Bix}},
      [] { RunData<AppSystem>().OnGameQuit(); }, GetWord::Key("Lang_Default_UI_Enter_Button"));
}

void MarketVersionSystem::OnWaitMarketVersionCheck() {
  IsComplete = ServerInfo().AppVersion <= AppVersionNumber();
  if (IsComplete) return;
  Alert::NoticePopup::OpenFatal(
      GetWord::Key("Lang_App_Version_Is_Low_Title"),
      {GetWord::Key("Lang_App_Version_Is_Low_Desc"), {Speaker::Guide_Laughing}},
      [] { ServerMarketMoveSystem::OnGoToMarket(); }, GetWord::Key("Lang_Default_UI_Enter_Button"));
}

void ServerMarketMoveSystem::OnGoToMarket() {
  const BuildMarketEnum market = DataManager::GetInstance().CurrentMarket;
  OpenWebAddress(GetWord::Key(market == BuildMarketEnum::AppStore   ? "URL_IOS_Market"
                              : market == BuildMarketEnum::OneStore ? "URL_Onestore_Market"
                                                                    : "URL_Google_Market"));
  RunData<AppSystem>().OnGameQuit();
}

void ServerAppleReviewVersionSystem::OnCheckSetReviewVersionTutorialOff() {
  const auto hundredths = [](float version) { return int(version * 100); };
  if (hundredths(AppVersionNumber()) == hundredths(ServerInfo().AppleReviewVersion))
    DataManager::GetInstance().IsTutorialPass = true;
}

}  // namespace Tessera
