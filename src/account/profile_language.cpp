#include "account/profile_language.h"

namespace Tessera {

void ServerUserLanguageSetSystem::OnSetProfileLanguage() {}

}  // namespace Tessera
