#version 330
in vec2 uv;
in vec4 tint;
flat in vec4 fill;
uniform sampler2D picture;
out vec4 result;

void main()
{
    vec4 texel = texture(picture, uv);
    result = vec4(mix(texel.rgb, fill.rgb * texel.a, fill.a), texel.a) * tint;
}
