#version 330
noperspective in vec2 uv;
noperspective in vec4 tint;
flat in vec4 fill;
uniform sampler2D picture;
out vec4 result;

void main()
{
#if defined(NONE)
    vec4 texel = vec4(1.0);
#elif defined(EXACT)
    ivec2 size = textureSize(picture, 0);
    vec4 texel = texelFetch(picture, min(ivec2(uv * size), size - 1), 0);
#else
    vec4 texel = texture(picture, uv);
#endif
    result = vec4(mix(texel.rgb, fill.rgb * texel.a, fill.a), texel.a) * tint;
}
