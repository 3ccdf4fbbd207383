#version 330
noperspective in vec4 normal;
uniform vec4 tint;
out vec4 result;

void main()
{
    float grazing = 1.0 - abs(normalize(normal.xyz).z);
    result = vec4(tint.rgb, 1.0) * tint.a * (0.06 + 0.84 * smoothstep(0.25, 0.75, grazing));
}
