#version 440

// Colours are premultiplied. A tint whose alpha is 0 adds light.
layout(location = 0) in vec2 place;
layout(location = 1) in vec4 tint;
layout(location = 2) in float white;

layout(location = 0) out vec4 result;

layout(binding = 1) uniform sampler2D atlas;

void main() {
  vec4 colour = texture(atlas, place);
  // Dark contours stay while the rest turns white, so a figure that was hit keeps its face.
  float light = dot(colour.rgb, vec3(.3, .5, .2));
  colour.rgb = mix(colour.rgb, vec3(colour.a), white * smoothstep(.12, .34, light));
  result = colour * tint;
}
