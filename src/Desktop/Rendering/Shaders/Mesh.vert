#version 330
layout(location = 0) in vec3 position;
layout(location = 1) in vec4 normalAndShade;
layout(location = 2) in vec4 colorIn;
uniform vec4 toView[4];
uniform vec4 lens;  // xy: 1 / half the size of what is seen; zw: depth to clip space
uniform vec4 tint;
uniform vec4 floorDepth;

// Lighting is reckoned on the screen: x right, y up, z towards the eye and 0 on the floor.
noperspective out vec4 normal;
noperspective out vec4 color;
noperspective out vec3 place;

// Rim light lies on a mesh that another program has drawn, and must meet exactly the same depth.
invariant gl_Position;

#ifdef SHADE_FOR_CORNERS
noperspective out vec2 cornerShade;
#include Shade.glsl
#endif

void main()
{
    mat4 matrix = mat4(toView[0], toView[1], toView[2], toView[3]);
    vec3 seen = (matrix * vec4(position, 1.0)).xyz;
    normal = vec4(mat3(matrix) * normalAndShade.xyz * vec3(1.0, 1.0, -1.0), normalAndShade.w);
    color = vec4(colorIn.rgb * tint.rgb, colorIn.a);
    place = vec3(seen.xy, floorDepth.z - seen.z);
#ifdef SHADE_FOR_CORNERS
    cornerShade = hidden(place, normalize(normal.xyz));
#endif
    gl_Position = vec4(seen.xy * lens.xy, seen.z * lens.z + lens.w, 1.0);
}
