uniform sampler2D sunMap;
uniform sampler2D skyMap;
uniform vec4 maps;  // xy: 1 / the size that the maps span; zw: how far a shadow falls for each unit of height
uniform vec4 limits; // x: the greatest height; y: clearance from the surface; z: depth of the half shadow

// x: how much of the sun is hidden; y: how deep the point lies among its neighbours.
vec2 hidden(vec3 place, vec3 n)
{
    // The floor casts no shadow and needs no clearance. Its half shadow is shorter too, or flat toys would lie on it like stickers.
    float raised = clamp(place.z / limits.y, 0.0, 1.0);
    vec3 outside = place + n * limits.y * raised;
    float height = clamp(outside.z, 0.0, limits.x);
    float caster = texture(sunMap, outside.xy * maps.xy + maps.zw * height + 0.5).r;
    float around = texture(skyMap, place.xy * maps.xy + 0.5).r;
    return vec2(smoothstep(0.0, limits.z * mix(0.75, 1.0, raised), caster - height), clamp((around - max(place.z, 0.0)) * 0.85, 0.0, 1.0));
}
