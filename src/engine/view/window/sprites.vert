#version 440

layout(location = 0) in vec4 position;
layout(location = 1) in vec2 texturePlace;
layout(location = 2) in vec4 colour;
layout(location = 3) in vec4 effect;

layout(location = 0) out vec2 place;
layout(location = 1) out vec4 tint;
layout(location = 2) out float white;

layout(std140, binding = 0) uniform Frame {
  mat4 matrix;
  float opacity;
};

out gl_PerVertex { vec4 gl_Position; };

void main() {
  place = texturePlace;
  tint = colour * opacity;
  white = effect.r;
  gl_Position = matrix * position;
}
