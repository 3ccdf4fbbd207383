namespace Vantrel.Workbench;

/// <summary>
/// Shows in a terminal how far a long job is, such as "12 of 300". The cursor stays in front of it, so that whatever is printed covers it,
/// and in the end it is gone.
/// </summary>
internal sealed class Progress : IDisposable
{
    private readonly int _steps;
    private int _done;

    public Progress(int steps)
    {
        _steps = steps;
        Console.CancelKeyPress += (_, _) => Dispose();
        Show(0);
    }

    /// <summary>To be called after each step, from any thread.</summary>
    public void Advance() => Show(Interlocked.Increment(ref _done));

    public void Dispose() => Write($"\r{new string(' ', $"{_steps} of {_steps}".Length)}\r");

    private void Show(int done) => Write($"{done} of {_steps}\r");

    private static void Write(string text)
    {
        if (!Console.IsErrorRedirected)
            Console.Error.Write(text);
    }
}
