// On a label whose text may hold links to pages: <link=https://larkspire.example>...</link>.
#pragma once

#include "engine/canvas/platform.h"
#include "engine/canvas/widgets.h"
#include "engine/scene_object.h"

namespace Tessera {

class TextHyperLink : public Component {
 public:
  void OnAwake() override {
    if (Text* text = Object().Get<Text>())
      text->OnLink.Add([](const std::string& address) { OpenWebAddress(address); });
  }
};

}  // namespace Tessera
