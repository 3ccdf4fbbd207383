namespace Vantrel.Engine.Animation;

/// <summary>
/// One state of a <see cref="StatePlayer"/>, which bears the name of its timeline. A bare timeline converts to a state that plays once.
/// </summary>
public sealed record AnimationState(Timeline Timeline)
{
    public string Name => Timeline.Name;
    public bool Loops { get; init; }

    /// <summary>The state that follows this one's end.</summary>
    public string? Next { get; init; }

    /// <summary>The state is entered whenever this turns true.</summary>
    public Func<StatePlayer, bool>? When { get; init; }

    public Action<StatePlayer>? Entered { get; init; }
    public Action<StatePlayer>? Left { get; init; }

    public static implicit operator AnimationState(Timeline timeline) => new(timeline);
}
