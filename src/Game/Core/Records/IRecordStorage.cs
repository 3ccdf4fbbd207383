namespace Vantrel.Game.Core.Records;

/// <summary>One record under one key.</summary>
public interface IRecordStorage<T>
{
    string Key { get; }

    /// <summary>Reads the record anew; a missing or damaged one gives a fresh record.</summary>
    T Load();

    void Clear();

    void Save(T data);
}
