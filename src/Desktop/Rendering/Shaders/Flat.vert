#version 330
layout(location = 0) in vec4 placeAndUv;
layout(location = 1) in vec4 tintIn;
layout(location = 2) in vec4 fillIn;
uniform vec4 view; // xy: the size of the view in pixels; z: 1 for a texture whose bottom row comes first
noperspective out vec2 uv;
noperspective out vec4 tint;
flat out vec4 fill;

void main()
{
    uv = vec2(placeAndUv.z, mix(placeAndUv.w, 1.0 - placeAndUv.w, view.z));
    tint = tintIn;
    fill = fillIn;
    gl_Position = vec4(placeAndUv.xy / view.xy * 2.0 - 1.0, 0.0, 1.0);
}
