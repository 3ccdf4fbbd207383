#version 330
noperspective in vec4 color;
noperspective in vec2 uv;
uniform sampler2D picture;
uniform vec4 cover;
out vec4 result;

void main()
{
    result = texture(picture, uv) * vec4(color.rgb * cover.x, cover.y) * color.a;
}
