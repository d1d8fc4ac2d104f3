// Opens the links in a label's text when they are tapped: <link=https://larkspire.example>...</link>.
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
