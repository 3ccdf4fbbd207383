namespace Vantrel.Game.Home.Entry.PlayButtons;

/// <summary>Whether an entry animation is wanted on this visit.</summary>
public sealed class Condition
{
    public bool NeedPlay { get; set; } = true;
}
