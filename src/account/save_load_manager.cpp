#include "account/save_load_manager.h"

#include "account/documents/player_documents.h"
#include "engine/engine.h"

namespace Tessera {

SaveLoadManager::SaveLoadManager() {
  const std::filesystem::path& storage = Engine::Get().Options().storage;
  documents_ = std::make_unique<DocumentStore>(storage.empty() ? storage : storage / "documents");
}

SaveLoadManager::~SaveLoadManager() = default;

}  // namespace Tessera
