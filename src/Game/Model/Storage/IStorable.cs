namespace Vantrel.Game.Model.Storage;

/// <summary>A saved record together with the right to save it.</summary>
public interface IStorable<out T>
{
    T Data { get; }

    void Commit();
}
