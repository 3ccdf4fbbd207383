namespace Vantrel.Game.Home.Entry;

/// <summary>Whether an entry animation is wanted on this visit.</summary>
public sealed class Condition
{
    public bool NeedPlay { get; set; } = true;
}

public interface IPlayButtonEnterGateway
{
    Condition GetCondition();

    void SaveCondition(Condition condition);
}

public sealed class PlayButtonEnterGateway : IPlayButtonEnterGateway
{
    private Condition _condition = new();

    public Condition GetCondition() => _condition;

    public void SaveCondition(Condition condition) => _condition = condition;
}
