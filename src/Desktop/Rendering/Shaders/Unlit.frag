#version 330
noperspective in vec4 color;
uniform vec4 tint;
out vec4 result;

void main()
{
    result = vec4(color.rgb, 1.0) * color.a * tint.a;
}
