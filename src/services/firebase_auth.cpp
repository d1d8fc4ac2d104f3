#include "services/firebase_auth.h"

#include "services/secure_text.h"
#include "services/service_link.h"

namespace Tessera {

namespace {

constexpr double kTokenSeconds = 3600;  // long, because the device may sleep during the sign-in

std::string SignIn(ServiceSession& session, const std::string& user) {
  session.Store().Run("INSERT OR REPLACE INTO devices VALUES(?, ?)", session.DeviceId(), user);
  session.userId = user;
  return user;
}

// Derives the id from the name. So a player usually gets the same id again if the services have lost all
// users.
std::string NewUser(ServiceSession& session, const std::string& provider, const std::string& name) {
  const std::string user = DerivedHex(provider + "/" + name, 14);
  const bool isTaken = session.Store().Query("SELECT 1 FROM identities WHERE user = ?", user).Next();
  return isTaken ? SecureHex(14) : user;
}

std::optional<std::string> UserOnDevice(ServiceSession& session) {
  auto device = session.Store().Query("SELECT user FROM devices WHERE device = ?", session.DeviceId());
  return device.Next() ? std::optional(device.Text(0)) : std::nullopt;
}

struct ProvenIdentity {
  std::string name;
  std::optional<std::string> user;  // empty if the identity is new
};

// Returns the identity that the credential proves. Deletes its token, which is valid for one use only.
ProvenIdentity RedeemCredential(ServiceSession& session, const AuthCredential& credential) {
  Database& store = session.Store();
  ProvenIdentity identity;
  {
    auto token = store.Query("SELECT name FROM tokens WHERE token = ? AND provider = ? AND expires > ?",
                             credential.Token, int(credential.Provider), session.now.Ticks());
    if (!token.Next())
      Refuse(ServiceErrors::kNotAuthenticated, "InvalidCredential", "The credential isn't valid (any more).");
    identity.name = token.Text(0);
  }
  store.Run("DELETE FROM tokens WHERE token = ? OR expires <= ?", credential.Token, session.now.Ticks());
  auto known = store.Query("SELECT user FROM identities WHERE provider = ? AND name = ?",
                           int(credential.Provider), identity.name);
  if (known.Next()) identity.user = known.Text(0);
  return identity;
}

void Link(ServiceSession& session, AuthProvider provider, const std::string& name, const std::string& user) {
  session.Store().Run("INSERT INTO identities VALUES(?, ?, ?)", int(provider), name, user);
}

}  // namespace

void FirebaseAuthClient::AuthenticateLocalPlayer(AuthProvider provider, OnAnswer<AuthCredential> done) {
  link_.Send<AuthCredential>("AuthenticateLocalPlayer", std::move(done), [provider](auto& session) {
    const AuthCredential credential{provider, SecureHex(24)};
    session.Store().Run("INSERT INTO tokens VALUES(?, ?, ?, ?)", credential.Token, int(provider),
                        session.Identity(), session.now.AddSeconds(kTokenSeconds).Ticks());
    return credential;
  });
}

void FirebaseAuthClient::SignInAnonymously(OnAnswer<std::string> done) {
  link_.Send<std::string>("SignInAnonymously", std::move(done), [](auto& session) {
    const std::optional<std::string> user = UserOnDevice(session);
    return SignIn(session, user ? *user : NewUser(session, "device", session.DeviceId()));
  });
}

void FirebaseAuthClient::SignInWithCredential(AuthCredential credential, OnAnswer<std::string> done) {
  link_.Send<std::string>(
      "SignInWithCredential", std::move(done), [credential = std::move(credential)](auto& session) {
        ProvenIdentity identity = RedeemCredential(session, credential);
        if (!identity.user) {
          identity.user = NewUser(session, std::to_string(int(credential.Provider)), identity.name);
          Link(session, credential.Provider, identity.name, *identity.user);
        }
        return SignIn(session, *identity.user);
      });
}

void FirebaseAuthClient::LinkWithCredential(AuthCredential credential, OnAnswer<std::string> done) {
  link_.Send<std::string>(
      "LinkWithCredential", std::move(done), [credential = std::move(credential)](auto& session) {
        if (session.userId.empty())
          Refuse(ServiceErrors::kNotAuthenticated, "NotAuthenticated", "Nobody is signed in.");
        const ProvenIdentity identity = RedeemCredential(session, credential);
        if (identity.user && *identity.user != session.userId)
          Refuse(ServiceErrors::kInvalidRequest, "CredentialAlreadyInUse", "Another user has that identity.");
        if (!identity.user) Link(session, credential.Provider, identity.name, session.userId);
        return session.userId;
      });
}

}  // namespace Tessera
