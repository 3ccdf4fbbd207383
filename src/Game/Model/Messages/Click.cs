using Vantrel.Game.Model.Entities.Roles;

namespace Vantrel.Game.Model.Messages;

/// <summary>An item was tapped in a running play.</summary>
public sealed record Click(IClickable Clickable) : Message<Click>
{
    public static Click CreateInstance(IClickable clickable) => new(clickable);
}
