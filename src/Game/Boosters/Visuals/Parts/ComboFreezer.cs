using Vantrel.Game.Core.Channels;

namespace Vantrel.Game.Boosters.Visuals.Parts;

/// <summary>Holds the combo still for as long as any frost lives.</summary>
public sealed class ComboFreezer : Component
{
    private static readonly HostLocal<int> _living = new(() => 0);

    public required BoolReactiveChannel ComboFrozenChannel { get; set; }

    protected override void OnEnable() => ComboFrozenChannel.Value = ++_living.Value > 0;

    protected override void OnDisable() => ComboFrozenChannel.Value = --_living.Value > 0;
}
