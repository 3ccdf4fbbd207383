/*
 * Holds one observable flag that starts as true, so the controls work until something locks them.
 */
namespace Vantrel.Game.Home.Celebrations.Closing;

public sealed class CongratulationInteractivePresentation : IDisposable
{
    public Value<bool> OtherInteractable { get; } = new(true);

    public void Dispose() => OtherInteractable.Dispose();
}
