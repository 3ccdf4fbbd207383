using System.Collections.Specialized;
using Vantrel.Game.Core.Routing;

namespace Vantrel.Game.Screens.Chests;

/// <summary>How a won level has moved one chest: from a value to another, on a bar that runs from start to end.</summary>
public readonly record struct ChestStep(int Start, int End, int From, int To)
{
    public int Length => Math.Abs(End - Start);

    /// <summary>False when the chest's range is empty or ends at 0, since drawing its bar would then divide by zero.</summary>
    public bool HasBar => Length != 0 && End != 0;

    public bool IsReached => To >= End;

    /// <summary>Missing values count as 0.</summary>
    public static ChestStep Read(NameValueCollection query, string chestName) => new(
        Start: query.GetInt(chestName + "Start"),
        End: query.GetInt(chestName + "End"),
        From: query.GetInt(chestName + "From"),
        To: query.GetInt(chestName + "To"));

    public float Share(int points) => (float)points / Length;
}
