namespace Vantrel.Game.Model.Storage;

/// <summary>A saved record together with the right to save it.</summary>
public interface IStorable<out T>
{
    T Data { get; }

    void Commit();
}

public sealed class Storable<T>(IStorage<T> storage, Func<T> getData) : IStorable<T>
{
    public T Data => getData();

    public void Commit() => storage.Save();
}
