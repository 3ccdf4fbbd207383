namespace Vantrel.Game.Model.Commands;

/// <summary>A condition that is evaluated when it is asked.</summary>
public interface ICondition
{
    bool Statement();
}

public sealed class NotEmptyCondition<T>(Func<IReadOnlyCollection<T>> queryAll) : ICondition
{
    public bool Statement() => queryAll().Count > 0;
}
