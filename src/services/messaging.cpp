#include "services/messaging.h"

#include "engine/json.h"
#include "services/service_link.h"

namespace Tessera {

void CloudMessagingClient::Subscribe(std::string topic, OnAnswer<Accepted> done) {
  link_.Send<Accepted>("Subscribe", std::move(done), [topic = std::move(topic)](auto& session) {
    session.Store().Run("INSERT OR IGNORE INTO topics VALUES(?, ?)", session.DeviceId(), topic);
    return Accepted();
  });
}

void CloudMessagingClient::Unsubscribe(std::string topic, OnAnswer<Accepted> done) {
  link_.Send<Accepted>("Unsubscribe", std::move(done), [topic = std::move(topic)](auto& session) {
    session.Store().Run("DELETE FROM topics WHERE device = ? AND topic = ?", session.DeviceId(), topic);
    return Accepted();
  });
}

void AnalyticsClient::LogEvent(std::string name, OrderedMap<std::string, int64_t> parameters) {
  link_.Send<Accepted>("LogEvent", {}, [name = std::move(name), body = ToJson(parameters)](auto& session) {
    session.Store().Run("INSERT INTO analytics(device, name, parameters, time) VALUES(?, ?, ?, ?)",
                        session.DeviceId(), name, body, session.now.Ticks());
    return Accepted();
  });
}

}  // namespace Tessera
