using R3;
using Vantrel.Game.Core.Channels;
using Vantrel.Game.Core.Channels.Commands;
using Vantrel.Game.Logic.Phases;

namespace Vantrel.Game.Logic.Registers;

/// <summary>Enables and disables its logic as a channel turns on and off, even while no scene uses the logic.</summary>
public abstract class ConditionalRegister<TChannel> : ScriptableRegister where TChannel : ReactiveChannel<bool>
{
    private readonly SerialSlot _subscription = new();

    public required TChannel Condition { get; set; }

    public override void RegisterLogic(ILogicRegister register)
    {
        base.RegisterLogic(register);
        _subscription.Current ??= Condition.ReactiveProperty.Subscribe(isOn => Logic?.Enable = isOn);
    }

    protected override void OnDisable() => _subscription.Clear();
}

public sealed class ConditionalRegister : ConditionalRegister<BoolReactiveChannel>;
