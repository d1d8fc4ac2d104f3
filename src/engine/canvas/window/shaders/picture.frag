#version 440

layout(location = 0) in vec4 textureTint;
layout(location = 1) in vec2 texturePlace;
layout(location = 0) out vec4 colour;

layout(binding = 1) uniform sampler2D page;

void main() {
  colour = textureTint * texture(page, texturePlace);
}
