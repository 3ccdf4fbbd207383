using Vantrel.Game.Core;
using Vantrel.Game.Model.Commands;

namespace Vantrel.Game.Model.Inventory;

/// <summary>A command that is enabled only while its subclass allows it.</summary>
public abstract class Interception : Function
{
    private readonly Value<bool> _isAllowed;

    protected Interception() : this(new Value<bool>(true))
    {
    }

    private Interception(Value<bool> isAllowed) : base(isAllowed) => _isAllowed = isAllowed;

    public string Name { get; set; } = "";

    protected void Allow(bool isAllowed) => _isAllowed.Value = isAllowed;

    protected override void OnDispose() => Logger.Log($"{Name} Dispose");
}
