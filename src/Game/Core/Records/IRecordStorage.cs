namespace Vantrel.Game.Core.Records;

/// <summary>One record under one key.</summary>
public interface IRecordStorage<T>
{
    string Key { get; }

    /// <summary>Reads the record anew; one that is missing, damaged or unreadable gives a fresh record.</summary>
    T Load();

    /// <summary>The latest load got no record from a file that is there, so what it gave only stands in and is not to be saved.</summary>
    bool LastLoadFailed { get; }

    void Clear();

    void Save(T data);
}
