namespace Vantrel.Game.Core.Words;

/// <summary>Regular expressions, written for lower-case text, that a nickname must not match.</summary>
public sealed class ForbiddenWordsAsset : SettingsAsset
{
    public IReadOnlyList<string> Patterns { get; set; } = [];
}
