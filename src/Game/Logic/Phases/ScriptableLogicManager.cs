using R3;
using Vantrel.Game.Core.Channels;

namespace Vantrel.Game.Logic.Phases;

/// <summary>The logics that a scene takes from settings, in their order, and the conditions that switch them.</summary>
public sealed class ScriptableLogicManager : SettingsAsset
{
    public IReadOnlyList<ScriptableRegister> Registers { get; set; } = [];

    public IReadOnlyList<ScriptableCondition> Conditions { get; set; } = [];

    public IDisposable SubscribeCondition() => new CompositeDisposable(Conditions.Select(condition => condition.SubscribeCondition()));

    public void Register(ILogicRegister register)
    {
        foreach (var entry in Registers)
            entry.RegisterLogic(register);
    }
}

/// <summary>
/// Brings one logic into a scene. The logic is made once and lives on from scene to scene,
/// so it sets up each play in its phases and never in its constructor.
/// </summary>
public class ScriptableRegister : SettingsAsset
{
    public required ScriptableLogic ScriptableLogic { get; set; }

    public ILogic? Logic { get; private set; }

    public virtual void RegisterLogic(ILogicRegister register) => register.RegisterLogic(Logic ??= ChooseLogic().CreateLogic());

    protected virtual ScriptableLogic ChooseLogic() => ScriptableLogic;
}

/// <summary>The settings from which a logic is made.</summary>
public abstract class ScriptableLogic : SettingsAsset
{
    /// <summary>Null when something that the logic needs is missing.</summary>
    public abstract ILogic? CreateLogic();
}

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

/// <summary>A register whose condition is an <see cref="ActiveChannel"/>. Nothing in the game uses it.</summary>
public sealed class LegacyConditionalRegister : ConditionalRegister<ActiveChannel>;

/// <summary>
/// Registers the test logic in place of the usual one if the condition is on. The first registration decides for good.
/// Nothing in the game uses it.
/// </summary>
public sealed class ABScriptableRegister : ScriptableRegister
{
    public required BoolReactiveChannel Condition { get; set; }

    public required ScriptableLogic TestScriptableLogic { get; set; }

    protected override ScriptableLogic ChooseLogic() => Condition.Value ? TestScriptableLogic : ScriptableLogic;
}

/// <summary>Works out a switch from other channels, for as long as it is subscribed.</summary>
public abstract class ScriptableCondition : SettingsAsset
{
    public abstract IDisposable SubscribeCondition();
}

/// <summary>Sets a switch by whether a number lies in a range, both ends included.</summary>
public sealed class RangeIntCondition : ScriptableCondition
{
    public required IntReactiveChannel IntReactiveChannel { get; set; }

    public required BoolReactiveChannel BoolReactiveChannel { get; set; }

    /// <summary>When off, the numbers outside the range pass.</summary>
    public bool InRangePass { get; set; } = true;

    public int Min { get; set; }

    public int Max { get; set; }

    public override IDisposable SubscribeCondition() =>
        IntReactiveChannel.ReactiveProperty.Subscribe(value => BoolReactiveChannel.Value = IsConditionPass(value));

    public bool IsConditionPass(int value) => IsInRange(value) == InRangePass;

    public bool IsInRange(int value) => Min <= value && value <= Max;
}
