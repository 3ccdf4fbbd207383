/*
 * Joins a storage and a getter, which runs anew at each read of Data.
 */
namespace Vantrel.Game.Model.Storage;

public sealed class Storable<T>(IStorage<T> storage, Func<T> getData) : IStorable<T>
{
    public T Data => getData();

    public void Commit() => storage.Save();
}
