#version 330
noperspective in vec4 normal;
noperspective in vec4 color;
uniform vec4 toSun; // w: how much of the sun a shadow takes
uniform vec4 sun;
uniform vec4 ambient;
uniform vec4 shadowColor;
uniform vec4 tint;
out vec4 result;

#if defined(SHADE_FOR_PIXELS)
noperspective in vec3 place;
#include Shade.glsl
vec2 shade(vec3 n) { return hidden(place, n); }
#elif defined(SHADE_FOR_CORNERS)
noperspective in vec2 cornerShade;
vec2 shade(vec3 n) { return cornerShade; }
#else
vec2 shade(vec3 n) { return vec2(0.0); }
#endif

// The lamp whose reflection makes the glints. It stands well off the line of sight, or faces turned to the eye would wash out.
const vec3 lamp = vec3(-0.448, 0.569, 0.690);

void main()
{
    vec3 n = normalize(normal.xyz);
    vec3 mirrored = 2.0 * n.z * n - vec3(0.0, 0.0, 1.0);
    vec2 dark = shade(n) * vec2(toSun.w, 1.0);
    float sunlit = 1.0 - dark.x, gloss = color.a;

    // Squaring stands in for the display's gamma, at a fraction of the price.
    vec3 base = color.rgb * color.rgb;
    float open = normal.w * (1.0 - 0.78 * dark.y);

    // Light that bounces between like colours keeps dark corners saturated.
    vec3 bounced = open + (1.0 - open) * open * 0.85 * base;
    vec3 sky = ambient.rgb * mix(vec3(0.35, 0.31, 0.35), vec3(0.50, 0.52, 0.54), clamp(n.z * 0.4 + n.y * 0.35 + 0.4, 0.0, 1.0));
    sky *= mix(vec3(1.0), shadowColor.rgb, dark.x);
    float key = sunlit * clamp((dot(n, toSun.xyz) + 0.3) / 1.3, 0.0, 1.0) * mix(1.0, open, 0.4);
    vec3 light = base * (sky * bounced + sun.rgb * 0.77 * key);

    float facing = dot(mirrored, lamp), grazing = 1.0 - max(n.z, 0.0);
    float glint = smoothstep(0.80, 1.0, facing) * 0.18 + smoothstep(0.945, 0.975, facing) * 0.8 * gloss;
    float sheen = grazing * grazing * grazing * 0.22 * open * max(mirrored.z * 0.5 + 0.6, 0.0);
    light += gloss * (glint * (0.25 + 0.75 * sunlit) + sheen);

    // Light above 0.7 is compressed instead of cut off, so that bright surfaces keep their shading.
    vec3 over = max(light - 0.7, 0.0);
    light += over * 0.36 / (over + 0.36) - over;
    result = vec4(sqrt(light), 1.0) * tint.a;
}
