namespace Vantrel.Engine.Effects;

/// <summary>The picture of a particle: a part of a texture that is made only when first drawn. It points to the right.</summary>
public sealed record ParticleShape(Lazy<Texture> Sheet, Area Uv);
