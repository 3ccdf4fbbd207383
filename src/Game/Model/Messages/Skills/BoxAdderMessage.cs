namespace Vantrel.Game.Model.Messages.Skills;

/// <summary>The slot bar has gained its extra place, from the magic tile or from the button.</summary>
public sealed record BoxAdderMessage : Message<BoxAdderMessage>
{
    public static BoxAdderMessage CreateInstance() => new();
}
