// The two ways to report a problem. Neither stops the game: the caller goes on with a neutral value.
#pragma once

#include <functional>
#include <string>
#include <string_view>

namespace Tessera::CustomLog {

// For developers only.
void DevelopWarning(std::string_view msg);
// Something that mustn't happen; it also reaches the developers through the online services.
void ErrorStop(std::string_view msg);

// Sends the reports on; set by the event log once it can send.
inline std::function<void(const std::string& msg)> Receiver;

}  // namespace Tessera::CustomLog
