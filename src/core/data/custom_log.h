// Reports problems to the developers. The game continues after each report.
#pragma once

#include <functional>
#include <string>
#include <string_view>

namespace Tessera::CustomLog {

// Writes a warning to the log.
void DevelopWarning(std::string_view msg);
// Writes an error to the log and sends it to the online services.
void ErrorStop(std::string_view msg);

// Sends the reports of ErrorStop to the online services. Set by ServerManager.
inline std::function<void(const std::string& msg)> Receiver;

}  // namespace Tessera::CustomLog
