#version 440

layout(location = 0) in vec2 texturePlace;
layout(location = 1) in vec4 textureTint;
layout(location = 0) out vec4 colour;

layout(binding = 1) uniform sampler2D page;

void main() {
  colour = texture(page, texturePlace) * textureTint;
}
