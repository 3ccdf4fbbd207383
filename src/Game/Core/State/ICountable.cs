/*
 * Exposes a count as a read-only value, which callers can read but not set here.
 */
namespace Vantrel.Game.Core.State;

public interface ICountable
{
    ReadOnlyValue<int> Count { get; }
}
