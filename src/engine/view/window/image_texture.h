// Textures for the images that a window's items show. Create and destroy them in the render thread.
#pragma once

#include <QImage>
#include <QSGTexture>
#include <memory>

namespace Tessera {

// With Common, the image shares one texture with others, so that a screen takes few draw calls. If that
// texture has no room left, the image gets its own.
enum class TextureRoom { Own, Common };
std::unique_ptr<QSGTexture> NewImageTexture(const QImage& image, TextureRoom room);

}  // namespace Tessera
