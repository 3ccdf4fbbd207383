namespace Vantrel.Game.Model.Storage;

public interface IStorage<out T>
{
    /// <summary>The name of the file in the data directory.</summary>
    string Key { get; }

    T Load();
    void Save();
}
