namespace Vantrel.Engine.Interface.Typography;

/// <summary>
/// Named pictures that a text draws inside its lines, where it says <c>&lt;sprite name="..."&gt;</c>. Each is as high as the font size.
/// </summary>
public sealed class SpriteSet(IReadOnlyDictionary<string, Sprite> sprites)
{
    public Sprite this[string name] => sprites.GetValueOrDefault(name)
        ?? throw new KeyNotFoundException($"The sprite set has no picture named \"{name}\".");
}
