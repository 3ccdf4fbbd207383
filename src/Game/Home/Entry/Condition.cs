namespace Vantrel.Game.Home.Entry;

/// <summary>Whether an entry animation is wanted on this visit.</summary>
public sealed class Condition
{
    public bool NeedPlay { get; set; } = true;
}
