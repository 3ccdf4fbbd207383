using Vantrel.Game.Core.Messages;

namespace Vantrel.Game.Lives;

/// <summary>The lives or the unlimited stretch have changed and must be saved.</summary>
public sealed record PowerChange : UIMessage<PowerChange>
{
    public static PowerChange CreateInstance() => new();
}
