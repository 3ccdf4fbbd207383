using Vantrel.Game.Boosters.Opening;

namespace Vantrel.Game.Boosters.Hats;

/// <summary>Changes nothing: the balls join the game only when they have landed.</summary>
public sealed class MagicHatFunctionManagerB : IFunctionManager
{
    public void Execute()
    {
    }

    public void Dispose()
    {
    }
}
