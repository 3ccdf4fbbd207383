#version 330
noperspective in vec2 uv;
noperspective in vec4 tint;
flat in vec4 fill;
uniform sampler2D picture;
out vec4 result;

void main()
{
#if defined(NONE)
    result = vec4(mix(vec3(1.0), fill.rgb, fill.a), 1.0) * tint;
#elif defined(EXACT)
    result = texelFetch(picture, ivec2(uv * textureSize(picture, 0)), 0);
#else
    vec4 texel = texture(picture, uv);
    result = vec4(mix(texel.rgb, fill.rgb * texel.a, fill.a), texel.a) * tint;
#endif
}
