#include "account/documents/document_repair.h"

namespace Tessera {

const DocumentTables& DocumentTables::Get() {
  static const DocumentTables tables;
  return tables;
}

}  // namespace Tessera
