#version 440

layout(location = 0) in vec2 position;
layout(location = 1) in vec2 place;
layout(location = 2) in vec4 tint;
// The tint comes first, so that its four components fill a register of their own. Software rendering mixes up the
// components of a register that two variables share.
layout(location = 0) out vec4 textureTint;
layout(location = 1) out vec2 texturePlace;

layout(std140, binding = 0) uniform Frame {
  mat4 matrix;
  float opacity;
};

void main() {
  textureTint = tint * opacity;
  texturePlace = place;
  gl_Position = matrix * vec4(position, 0.0, 1.0);
}
