namespace Vantrel.Game.Core;

/// <summary>Something that can be put back into its first state.</summary>
public interface IResettable
{
    void Reset();
}
