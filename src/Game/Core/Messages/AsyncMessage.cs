namespace Vantrel.Game.Core.Messages;

/// <summary>A message whose publisher can wait until every subscriber has finished its work.</summary>
public abstract record AsyncMessage
{
    public abstract Task PublishAsync();
}

/// <summary>Asks the gold collector to fly coins to the counter.</summary>
public sealed record AddPointsAsync(Distribution Distribution) : AsyncMessage
{
    public override Task PublishAsync() => AsyncBroker.Default.Publish(this);
}

/// <summary>Asks the props collector to fly an icon of the given size to the play button.</summary>
public sealed record AddPropsAsync(Distribution Distribution, Vector2 SizeDelta) : AsyncMessage
{
    public override Task PublishAsync() => AsyncBroker.Default.Publish(this);

    public override string ToString() => $"{nameof(Distribution)}: {Distribution}, {nameof(SizeDelta)}: {SizeDelta}";
}

/// <summary>A reward that is to be shown flying to its counter or button, starting at a world position.</summary>
public sealed record Distribution(string Name, int Count, Vector3 SourcePosition)
{
    /// <summary>The name that stands for gold here. In the item table, gold is called "GoldCoins" instead.</summary>
    public const string Gold = "Gold";

    public override string ToString() => $"{nameof(Name)}: {Name}, {nameof(Count)}: {Count}, {nameof(SourcePosition)}: {SourcePosition}";
}
