namespace Vantrel.Game.Core.Widgets;

/// <summary>Writes a text as pictures, one from the target's sprite set for each character.</summary>
public sealed class SpriteText : Component
{
    public required Text TargetText { get; set; }

    /// <summary>Names the sprite of a character.</summary>
    public Func<char, string> ParseFunc { get; set; } = DefaultParseFunc;

    public string Text
    {
        set => TargetText.Value = ConvertToSpriteText(value);
    }

    public static string ToRichText(string spriteName) => $"<sprite name=\"{spriteName}\">";

    public static string DefaultParseFunc(char character) => character.ToString();

    public string ConvertToSpriteText(string text) => string.Concat(text.Select(character => ToRichText(ParseFunc(character))));
}
