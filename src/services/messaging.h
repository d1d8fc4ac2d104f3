// Push topics and analytics. The game only sends these and never reads them back.
#pragma once

#include <cstdint>
#include <string>

#include "engine/ordered_map.h"
#include "services/answer.h"

namespace Tessera {

class ServiceLink;

class CloudMessagingClient {
 public:
  explicit CloudMessagingClient(ServiceLink& link) : link_(link) {}
  void SetTokenRegistrationOnInit(bool) {}  // this device needs no token
  void Subscribe(std::string topic, OnAnswer<Accepted> done = {});
  void Unsubscribe(std::string topic, OnAnswer<Accepted> done = {});

 private:
  ServiceLink& link_;
};

class AnalyticsClient {
 public:
  static constexpr const char* kEventLevelUp = "level_up";
  static constexpr const char* kEventTutorialBegin = "tutorial_begin";
  static constexpr const char* kEventTutorialComplete = "tutorial_complete";
  static constexpr const char* kParameterLevel = "level";

  explicit AnalyticsClient(ServiceLink& link) : link_(link) {}
  void LogEvent(std::string name, OrderedMap<std::string, int64_t> parameters = {});

 private:
  ServiceLink& link_;
};

// The running game's clients.
CloudMessagingClient& CloudMessaging();
AnalyticsClient& Analytics();

}  // namespace Tessera
