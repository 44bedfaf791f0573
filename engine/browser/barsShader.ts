/**
 * Draws a picture that goes on past its edges as a blurred, darkened mirror image. The vertex
 * stage passes place, depth and edge through; the fragment stage takes from the place how far it
 * lies outside 0 to 1, in units of uSize. That distance drives blur and night: at 20 the radius is
 * 8, so the four looks lie 4 aside and read mipmap level log2(5), about 2.3; from 35 on the radius
 * stays 14. Opacity multiplies the colour too, so the result has premultiplied alpha.
 */
export const vertex = `
in vec2 aPosition;
in vec2 aUV;
in float aDepth;
in vec2 aEdge;
out vec2 vPlace;
out float vDepth;
out vec2 vEdge;
uniform mat3 uProjectionMatrix;
uniform mat3 uWorldTransformMatrix;
uniform mat3 uTransformMatrix;

void main() {
  vPlace = aUV;
  vDepth = aDepth;
  vEdge = aEdge;
  vec3 position = uProjectionMatrix * uWorldTransformMatrix * uTransformMatrix * vec3(aPosition, 1.0);
  gl_Position = vec4(position.xy, 0.0, 1.0);
}`;

/** Beyond its own edges the picture shows its mirror image, which blurs and darkens with the distance. */
export const fragment = `precision highp float;
in vec2 vPlace;
in float vDepth;
/* How much of the stage's edge the picture fills, and how deep into the bar it begins to show. */
in vec2 vEdge;
uniform sampler2D uTexture;
uniform vec2 uSize;
uniform vec4 uVeil;
uniform vec4 uTint;

/* What is left of red, green and blue in the dark. */
const vec3 NIGHT = vec3(0.08, 0.15, 0.28);

vec3 mirrored(vec2 place, float blur) {
  return texture(uTexture, 1.0 - abs(mod(place, 2.0) - 1.0), blur).rgb;
}

/** The picture's smaller copies blur it for nothing; four looks hide their steps. */
vec3 blurred(float radius) {
  vec2 aside = 0.5 * radius / uSize;
  float blur = log2(1.0 + 0.5 * radius);
  vec3 sum = mirrored(vPlace + aside, blur) + mirrored(vPlace - aside, blur);
  aside.x = -aside.x;
  return (sum + mirrored(vPlace + aside, blur) + mirrored(vPlace - aside, blur)) / 4.0;
}

void main() {
  vec2 outside = max(abs(vPlace - 0.5) - 0.5, 0.0) * uSize;
  float beyond = max(outside.x, outside.y);
  vec3 color = beyond > 0.0 ? blurred(min(0.4 * beyond, 14.0)) : mirrored(vPlace, 0.0);
  color = color * uTint.rgb * (1.0 - uVeil.a) + uVeil.rgb;
  float night = 0.85 * smoothstep(0.0, 160.0, beyond);
  float opacity = uTint.a * vEdge.x * smoothstep(0.0, vEdge.y, vDepth);
  finalColor = vec4(color * mix(vec3(1.0), NIGHT, night), 1.0) * opacity;
}`;
