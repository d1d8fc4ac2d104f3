// Textures for the images that a window's items show. They are made and end in the thread that draws.
#pragma once

#include <QImage>
#include <QSGTexture>
#include <memory>

namespace Tessera {

// The many small ones lie in one texture together, so that a screen takes few draw calls.
enum class TextureRoom { Own, Common };
std::unique_ptr<QSGTexture> NewImageTexture(const QImage& image, TextureRoom room);

}  // namespace Tessera
