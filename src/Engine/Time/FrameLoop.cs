namespace Vantrel.Engine.Time;

/// <summary>How the engine's systems join the frame, each at its step.</summary>
public static class FrameLoop
{
    private static readonly HostLocal<GameEvent[]> _steps = new(() => [.. Enum.GetValues<FrameStep>().Select(_ => new GameEvent())]);

    /// <summary>Runs the action at that step of every frame, until the result is disposed or the host ends.</summary>
    public static IDisposable Add(FrameStep step, Action action) => _steps.Value[(int)step].AddListener(action);

    internal static void Run(FrameStep step) => _steps.Value[(int)step].Invoke();
}
