namespace Vantrel.Game.Core.Records;

/// <summary>One value inside a stored record.</summary>
public interface IStorableSlice<TValue>
{
    TValue Data { get; }

    void Commit(TValue data);
}
