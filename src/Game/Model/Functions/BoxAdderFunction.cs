namespace Vantrel.Game.Model.Functions;

/// <summary>The extra slot. It only tells its subscribers, who grow the slot bar.</summary>
public sealed class BoxAdderFunction : Function
{
    protected override void Run() { }
}
