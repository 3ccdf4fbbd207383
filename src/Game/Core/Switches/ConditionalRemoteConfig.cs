using Vantrel.Game.Core.Channels.Variables;

namespace Vantrel.Game.Core.Switches;

/// <summary>A configuration that ignores every value while its condition is false.</summary>
public sealed class ConditionalRemoteConfig : ScriptableRemoteConfig
{
    public required BoolReference Conditional { get; set; }

    public override void ReadValue(string value)
    {
        if (Conditional.Value)
            base.ReadValue(value);
    }
}
